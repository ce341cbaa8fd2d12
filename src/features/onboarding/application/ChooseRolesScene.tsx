/*
 * Puts the role picker into the common frame as step 2 of 4. The picker brings its own button, so
 * the frame gets none, and the work history opens only when the picker calls onSaved.
 */
import { useEffect } from "react";
import { gigOnboardingAnalytics } from "#/analytics/gigOnboardingAnalytics";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { strings } from "#/strings/tableA";
import { SignUpGigPreferenceView } from "../roles/SignUpGigPreferenceView";
import { ApplicationStep } from "./ApplicationStep";

/** The second step of the application in the gigs tab. */
export function ChooseRolesScene() {
  const { goBack } = useScreen("ChooseRoles");
  // The empty list ties the event to opening the scene, not to each render.
  useEffect(() => gigOnboardingAnalytics.roles(), []);
  return (
    <ApplicationStep
      step={2}
      title={strings.gig_onboarding_choose_roles_scene_header}
      subtitle={strings.gig_onboarding_choose_roles_scene_subtext}
      instructions={strings.gig_onboarding_choose_roles_scene_instructions}
      onBack={goBack}
    >
      <SignUpGigPreferenceView
        shouldAlwaysShowButton
        buttonText={strings.next_additional_work_experience.toUpperCase()}
        onSaved={() => navigate("WorkHistory")}
      />
    </ApplicationStep>
  );
}
