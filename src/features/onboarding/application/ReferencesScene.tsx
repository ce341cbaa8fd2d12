/*
 * Shows the references a worker has given and lets the application be finished once they suffice.
 * useReferences supplies both the list and the state of its loading, and areReferencesReady
 * decides from that list whether the button at the foot can be pressed. Pressing it stores the new
 * application status and then leaves for GigsEntry. Adding a reference happens on another screen,
 * AddReferences.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { gigOnboardingAnalytics } from "#/analytics/gigOnboardingAnalytics";
import { areReferencesReady } from "#/domain/signUp/applicationStatus";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { storage } from "#/platform/storage/storage";
import { strings } from "#/strings/tableA";
import { EmptyStateImages } from "#/ui/artwork/emptyStates";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText1 } from "#/ui/typography/Typography";
import { ReferenceRow } from "../references/ReferenceRow";
import { useReferences } from "../references/useReferences";
import { ApplicationStep } from "./ApplicationStep";

const Picture = EmptyStateImages.gigOnboardingEmpty;

/** The last step of the application in the gigs tab: who vouches for the worker. */
export function ReferencesScene() {
  const { goBack } = useScreen("References");
  const { load, references } = useReferences();
  useEffect(() => gigOnboardingAnalytics.referenceSummary(), []);

  // The status is written before the screen changes, and navigate waits for the write. If storing
  // fails, navigate isn't reached and the worker stays on this step.
  async function finish() {
    await storage.set("applicationStatus", "inReview");
    navigate("GigsEntry", { isApplicationComplete: true });
  }

  // Spinner and TryAgain appear only while the list is empty. With one reference already there, a
  // failed load leaves its row in place and shows no TryAgain. The button for adding a reference
  // doesn't depend on loading, so it is there in each of these states.
  return (
    <ApplicationStep
      step={4}
      title={strings.gig_onboarding_add_references_scene_header}
      subtitle={strings.gig_onboarding_references_modal_subtext}
      onBack={goBack}
      button={
        <ActionButtonView
          title={strings.next_all_done.toUpperCase()}
          isDisabled={!areReferencesReady(references)}
          onPress={finish}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={{ alignItems: "center" }}>
          <Picture />
        </View>
        <BodyText1 bold style={styles.text}>
          {strings.gig_onboarding_add_references_scene_instructions}
        </BodyText1>
        <BodyText1 style={styles.text}>
          {strings.gig_onboarding_references_modal_description}
        </BodyText1>
        {load.error && references.length === 0 ? <TryAgain {...load} /> : null}
        {load.isFirst && references.length === 0 ? activityIndicator("large") : null}
        {references.map((reference) => (
          <ReferenceRow key={reference.id} reference={reference} />
        ))}
        <KelvoRoundRectButton
          keyword="reference"
          text={strings.add_a_reference}
          onPress={() => navigate("AddReferences", {})}
        />
      </ScrollView>
    </ApplicationStep>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 20 },
  text: { marginHorizontal: 20, textAlign: "center" },
});
