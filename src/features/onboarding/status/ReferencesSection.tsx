/*
 * Lists the references with a tag for each and, for those who haven't answered, buttons to text
 * them or to edit them. The references and the state of their loading come from useApplication,
 * the log of sent reminders from useReminder. A sent reminder changes that log, which in turn
 * switches off the button of that reference. Adding and editing are left to the page through
 * callbacks.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { UserReference } from "#/domain/records/user";
import { wasReminded } from "#/domain/signUp/applicationStatus";
import { strings } from "#/strings/tableA";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useNow } from "#/ui/hooks/useNow";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";
import { Tag } from "#/ui/lists/Tag";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText1, Header2 } from "#/ui/typography/Typography";
import type { Application } from "./useApplication";
import { useReminder } from "./useReminder";

type Props = {
  application: Pick<Application, "references" | "answers">;
  addReference: () => void;
  editReference: (reference: UserReference) => void;
  /**
   * Called once a message is known to be sent, before the log is updated. The sign-up page leaves
   * it out.
   */
  onReminded?: (reference: UserReference) => void;
};

/** Who vouches for the worker, and who of them still has to answer. */
export function ReferencesSection({ application, addReference, editReference, onReminded }: Props) {
  const { references, answers } = application;
  const now = useNow("minute");
  const { log, remind } = useReminder(onReminded);
  // Loading and failure take over the section only when there is nothing to list. References
  // already in the store stay visible even if a later load fails. An empty list after a successful
  // load goes on to the prompt and the button to add one.
  if (references.length === 0 && (answers.isFirst || answers.error)) {
    // The error is checked first, so that a failed first load offers another try instead of an
    // endless spinner.
    return answers.error ? <TryAgain {...answers} /> : activityIndicator("large");
  }
  // The check of the length matters because every() is true for an empty list, which would hide
  // the prompt from a worker without references. With two references and one survey received this
  // is false and the prompt stays; with both received it goes.
  const isAnswered = references.length > 0 && references.every((one) => one.surveyReceived);
  return (
    <View>
      <ProfileSectionHeaderNetwork title={strings.references} />
      {isAnswered ? null : (
        <BodyText1
          bold
          numberOfLines={5}
          style={[styles.reminder, references.length === 0 && { paddingBottom: 20 }]}
        >
          {strings.send_a_reminder_to_your_references}
        </BodyText1>
      )}
      {references.map((reference) => {
        // Worked out again on each render from the log and the time, and kept nowhere. It both
        // disables the button and changes its text.
        const isReminded = wasReminded(log, reference.id, now);
        return (
          <View key={reference.id} style={styles.reference}>
            <View style={styles.row}>
              <Header2 numberOfLines={oneLine()}>{reference.name}</Header2>
              {reference.surveyReceived ? (
                <Tag extraPadding basil copy={strings.reference_complete} />
              ) : (
                <Tag extraPadding mango copy={strings.reference_in_review} />
              )}
            </View>
            {reference.surveyReceived ? null : (
              <View style={styles.row}>
                <KelvoRoundRectButton
                  keyword="message"
                  text={isReminded ? strings.message_sent : strings.send_a_message}
                  disabled={isReminded}
                  onPress={() => remind(reference)}
                  style={styles.button}
                />
                <KelvoRoundRectButton
                  keyword="edit"
                  text={strings.edit_references}
                  onPress={() => editReference(reference)}
                  style={styles.button}
                />
              </View>
            )}
          </View>
        );
      })}
      <View style={styles.add}>
        <KelvoRoundRectButton
          keyword="reference"
          text={strings.add_a_reference}
          onPress={addReference}
        />
      </View>
    </View>
  );
}

/**
 * Two buttons of 48% and the gap of 8 fit side by side from a row width of 200 on. On a screen 360
 * wide the padding leaves 320, of which they take 2 × 153.6 + 8 = 315.2. In a narrower row the
 * second one wraps.
 */
const styles = StyleSheet.create({
  reminder: { paddingHorizontal: 20, paddingTop: 20 },
  reference: { gap: 12, padding: 20 },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
  },
  button: { width: "48%", marginHorizontal: 0 },
  add: { paddingVertical: 20, borderTopWidth: 1, borderTopColor: colors.separator },
});
