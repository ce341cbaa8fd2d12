import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { Caption } from "../typography/Typography";

type Props = {
  /** The first is 1. */
  currentStep: number;
  totalSteps: number;
  /** Its corner of the navigation bar is narrower than the text. */
  isInBar?: boolean;
};

export const StepCounter = ({ currentStep, totalSteps, isInBar }: Props) => (
  <Caption
    color={colors.chalkboard}
    style={isInBar && styles.inBar}
  >{`${strings.step} ${currentStep}/${totalSteps}`}</Caption>
);

const styles = StyleSheet.create({
  inBar: { position: "absolute", right: 20, width: 100, textAlign: "right" },
});
