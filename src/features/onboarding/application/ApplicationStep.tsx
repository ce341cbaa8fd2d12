/*
 * Gives the steps of the application one common frame: a bar with a back button and the step
 * counter, then the title, optional instructions, the content and a button. It keeps no state, so
 * each scene passes in its own number, texts and way back. The content takes the height that is
 * left, which keeps the button at the foot.
 */
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { PageTitle } from "#/ui/display/PageTitle";
import { StepCounter } from "#/ui/display/StepCounter";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = PropsWithChildren<{
  /** From 1 to 4. */
  step: number;
  title: string;
  subtitle: string;
  /**
   * Without it, or with an empty one, the text isn't rendered and its top margin of 20 goes too.
   */
  instructions?: string;
  onBack: () => void;
  /** The button at the foot. */
  button?: ReactNode;
}>;

/** A step on the way from a member to somebody who works gigs. */
export const ApplicationStep = ({
  step,
  title,
  subtitle,
  instructions,
  onBack,
  button,
  children,
}: Props) => (
  <View style={styles.screen}>
    <PresentedNavigationBar
      showBack
      onPressLeft={onBack}
      rightView={<StepCounter isInBar currentStep={step} totalSteps={4} />}
      style={{ borderBottomWidth: 0 }}
    />
    <PageTitle title={title} subtitle={subtitle} />
    {instructions ? (
      <BodyText1 bold style={styles.instructions}>
        {instructions}
      </BodyText1>
    ) : null}
    <View style={{ flex: 1 }}>{children}</View>
    {button}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  instructions: { marginTop: 20, marginHorizontal: 20, textAlign: "center" },
});
