import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import {
  CORVANE_HOME_GIG_ONBOARDING,
  CORVANE_SIGN_UP_ORDERED_STEPS as steps,
} from "#/domain/constants/signUp";
import { navigateTo } from "#/navigation/navigation";
import { useBackKey } from "#/navigation/useBackKey";
import { useScreen } from "#/navigation/useScreen";
import { useSharedState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { PageTitle } from "#/ui/display/PageTitle";
import { StepCounter } from "#/ui/display/StepCounter";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";

type Props = PropsWithChildren<{
  title?: string;
  subtitle?: string;
  /** On the button at the foot. Without it there is no button. */
  nextText?: string;
  showSteps?: boolean;
  /** Without the arrow, the phone's back key does nothing either. */
  showBack?: boolean;
  isLoading?: boolean;
  isDisabled?: boolean;
  /** In place of opening the next step. */
  onNext?: () => void;
  /** In place of going back to where the sign-up began. */
  onBack?: () => void;
  /** The content is a list, which scrolls by itself. */
  isList?: boolean;
}>;

const stay = () => {};

/** The frame of every step of the short sign-up. */
export function CorvaneOnboardingStep({
  title,
  subtitle,
  nextText,
  showSteps = false,
  showBack = false,
  isLoading,
  isDisabled,
  onNext,
  onBack,
  isList = false,
  children,
}: Props) {
  const { params, goBack } = useScreen("AccountCreation");
  const { currentStep = 0, fromScene } = params;
  const { screenAfterComplete = CORVANE_HOME_GIG_ONBOARDING } = params;
  const isKeyboardUp = useSharedState(({ util }) => util.keyboardHeight > 0);

  function goToNextStep() {
    const next = currentStep + 1;
    navigateTo(steps[next] ?? screenAfterComplete, { screenAfterComplete, currentStep: next });
  }

  const leave = () => (fromScene ? navigateTo(fromScene) : goBack());
  const back = onBack ?? leave;
  useBackKey(showBack ? back : stay);

  return (
    <View style={styles.fill}>
      <PresentedNavigationBar
        showBack={showBack}
        onPressLeft={back}
        rightView={
          showSteps ? (
            <StepCounter isInBar currentStep={currentStep + 1} totalSteps={steps.length} />
          ) : null
        }
        style={{ borderBottomWidth: 0 }}
      />
      {isList ? (
        children
      ) : (
        <ScrollViewContainer keyboardDismissMode="on-drag">
          {title ? <PageTitle title={title} subtitle={subtitle} /> : null}
          {children}
        </ScrollViewContainer>
      )}
      {nextText ? (
        <ActionButtonView
          title={nextText}
          isLoading={isLoading}
          isDisabled={isDisabled}
          onPress={onNext ?? goToNextStep}
          style={!isKeyboardUp && styles.button}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  button: { marginHorizontal: 10, marginBottom: 10, borderRadius: 4 },
});
