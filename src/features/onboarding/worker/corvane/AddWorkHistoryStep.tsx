/*
 * Introduces the work history step with a title that holds the first name, a picture and a short
 * text. It collects nothing itself: the button opens the MemberExperience form. Opening the screen
 * is reported when it mounts, not at later renders.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { MEMBER_EXPERIENCE_CONTEXT } from "#/domain/constants/signUp";
import { navigate } from "#/navigation/navigation";
import { tell } from "#/platform/services/tell";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { BodyText1 } from "#/ui/typography/Typography";
import { WorkplacePicture } from "../../pictures";
import { CorvaneOnboardingStep } from "./CorvaneOnboardingStep";

/**
 * Tells the form that it was opened from this sign-up. Renamed so that it can be passed as the
 * param of the same name.
 */
const { CORVANE_ONBOARDING: memberExperienceContext } = MEMBER_EXPERIENCE_CONTEXT;

/** The second step leads to the form for the first job, which leads on to the third. */
export function AddWorkHistoryStep() {
  const firstName = useWorkerState(({ me }) => me.firstName);
  useEffect(() => {
    memberOnboardingAnalytics.addWorkHistory();
    tell("uxcam screen", { name: "WorkHistory" });
  }, []);
  // `onNext` takes the place of the frame's own move to the next step, so `currentStep` is neither
  // raised nor handed on here.
  return (
    <CorvaneOnboardingStep
      showSteps
      title={strings.add_work_history_title(firstName)}
      nextText={strings.add_work_history_cta}
      onNext={() => navigate("MemberExperience", { memberExperienceContext })}
    >
      <View style={styles.content}>
        <WorkplacePicture />
        <BodyText1 bold style={styles.text}>
          {strings.add_work_history_step_2}
        </BodyText1>
        <BodyText1 style={styles.text}>{strings.add_work_history_description}</BodyText1>
      </View>
    </CorvaneOnboardingStep>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 12, paddingVertical: 40, paddingHorizontal: 30 },
  text: { textAlign: "center" },
});
