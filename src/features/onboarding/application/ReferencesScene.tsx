import { useEffect } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { gigOnboardingAnalytics } from "#/analytics/gigOnboardingAnalytics";
import { colors } from "#/domain/constants/colors";
import type { UserReference } from "#/domain/records/user";
import { areReferencesReady } from "#/domain/signUp/applicationStatus";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { storage } from "#/platform/storage/storage";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { ClosePicture } from "#/ui/artwork/ClosePicture";
import { EmptyStateImages } from "#/ui/artwork/emptyStates";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useLoad } from "#/ui/hooks/useLoad";
import { PendingIcon } from "#/ui/icons/status";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText1, Caption } from "#/ui/typography/Typography";
import { ApplicationStep } from "./ApplicationStep";

const Picture = EmptyStateImages.gigOnboardingEmpty;

/** The last step of the application in the gigs tab: who vouches for the worker. */
export function ReferencesScene() {
  const { goBack } = useScreen("References");
  const dispatch = useAppDispatch();
  const table = useWorkerState(({ entities }) => entities.references);
  const references = Object.values(table).filter(({ active }) => active !== false);
  const load = useLoad(() => dispatch(WorkerActions.getReference()));
  useEffect(() => gigOnboardingAnalytics.referenceSummary(), []);

  async function finish() {
    await storage.set("applicationStatus", "inReview");
    navigate("GigsEntry", { isApplicationComplete: true });
  }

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

function ReferenceRow({ reference: { id, name } }: { reference: UserReference }) {
  const dispatch = useAppDispatch();
  const remove = useAct(
    () => {
      const isGone = whether(
        WorkerActions.getReference(),
        ({ entities }) => !entities.references?.[id]?.active,
      );
      return dispatch(carryOut(WorkerActions.updateReference(id, { active: false }), isGone));
    },
    () => dispatch(WorkerActions.getReference()),
  );
  return (
    <View style={styles.row}>
      <BodyText1 dark numberOfLines={1} style={{ flex: 1 }}>
        {name}
      </BodyText1>
      <PendingIcon />
      <Caption color={colors.mango}>{strings.pending}</Caption>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${stringsB.delete} ${name}`}
        hitSlop={12}
        disabled={remove.isBusy}
        onPress={remove.run}
        style={{ opacity: remove.isBusy ? 0.2 : 1 }}
      >
        <ClosePicture />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 20 },
  text: { marginHorizontal: 20, textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, marginHorizontal: 20 },
});
