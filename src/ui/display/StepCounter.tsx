import { strings } from "#/strings/tableB";
import { Palette } from "../typography/Palette";
import { Caption } from "../typography/Typography";

type Props = {
  /** The first is 1. */
  currentStep: number;
  totalSteps: number;
};

export const StepCounter = ({ currentStep, totalSteps }: Props) => (
  <Caption color={Palette.Chalkboard}>{`${strings.step} ${currentStep}/${totalSteps}`}</Caption>
);
