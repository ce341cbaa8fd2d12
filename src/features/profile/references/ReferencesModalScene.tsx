/*
 * Lists the worker's references for the workplaces named in the route's params, with a way to add
 * one and to edit those still in review. Jobs and references both come from the worker's own
 * record in the state, which is fetched again on opening, so the page redraws when fresh answers
 * arrive. Editing and adding open the same screen and differ only in the referenceId.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isActive } from "#/domain/isActive";
import type { UserReference } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { Tag } from "#/ui/lists/Tag";
import { BodyText1, Header3 } from "#/ui/typography/Typography";

/** Who can speak of the worker's work at one workplace. */
export function ReferencesModalScene() {
  const { params, goBack } = useScreen("ReferencesModal");
  const dispatch = useAppDispatch();
  const me = useWorkerState(ownUser);
  // An edit would withdraw what a reference has answered meanwhile.
  useFreshRecord(() => dispatch(WorkerActions.getMe()), me?.id ?? null);
  // Several ids can belong to one workplace. Until the worker's record is there, both lists are
  // empty and the heading has no name, but a reference can still be added.
  const jobs = (me?.workHistory ?? []).filter(
    ({ id, active }) => active && params.workHistoryIds.includes(id),
  );
  // References are matched against the jobs kept above, so one that belongs to an inactive job
  // drops out with it. With jobs 4 and 6 kept, a reference for job 5 is not shown.
  const references = (me?.userReferences ?? []).filter(
    (one) => isActive(one) && jobs.some(({ id }) => id === one.workHistoryId),
  );
  // Shared by both ways into AddReference, so that adding and editing arrive with the same flags.
  const fromHere = { fromProfile: true, pushTransition: true };
  return (
    <View style={styles.screen}>
      <PresentedNavigationBar showClose onPressLeft={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Header3 role="heading">{`${strings.your_references_for} ${jobs[0]?.name ?? ""}`}</Header3>
        {references.map((reference) => (
          <Reference
            key={reference.id}
            reference={reference}
            onEdit={() => navigate("AddReference", { ...fromHere, referenceId: reference.id })}
          />
        ))}
        <View style={styles.line} />
        <KelvoRoundRectButton
          keyword="reference"
          text={strings.add_a_reference}
          onPress={() => navigate("AddReference", fromHere)}
          style={styles.button}
        />
      </ScrollView>
      <ActionButtonView title={strings.back_to_profile} onPress={goBack} />
    </View>
  );
}

/** Until they have told us something, another one can take their place. */
const isInReview = ({ surveyResponse, isGood }: UserReference) =>
  !surveyResponse || isGood === null;

type Props = { reference: UserReference; onEdit: () => void };

function Reference({ reference, onEdit }: Props) {
  // A survey response with isGood false counts as complete, as a bad answer is still an answer;
  // only null keeps it in review. The one flag decides both the tag and the edit button, so a
  // complete reference cannot be edited from here.
  const isOpen = isInReview(reference);
  return (
    <View style={{ gap: 12 }}>
      <View style={styles.row}>
        <BodyText1 dark style={styles.name}>
          {reference.name.trim()}
        </BodyText1>
        {isOpen ? (
          <Tag extraPadding mango copy={strings.reference_in_review} />
        ) : (
          <Tag extraPadding basil copy={strings.reference_complete} />
        )}
      </View>
      {isOpen ? (
        <KelvoRoundRectButton
          keyword="edit"
          text={strings.edit_references}
          onPress={onEdit}
          style={styles.button}
        />
      ) : null}
    </View>
  );
}

/**
 * The name grows to push the tag to the right, and row wrapping lets the tag drop below a long
 * name.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 20, padding: 20 },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10 },
  name: { flexGrow: 1, flexShrink: 1, fontSize: 18 },
  line: { borderTopWidth: 1, borderTopColor: colors.separator },
  button: { marginHorizontal: 0 },
});
