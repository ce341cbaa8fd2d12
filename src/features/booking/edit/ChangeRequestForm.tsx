/*
 * Sends a written message about a shift and leaves the shift itself as it is. Pressing the button
 * fetches the shift again, stops if nobody holds it by then, and otherwise sends the notes. The
 * outcome is shown in a dialog, and `onDone` is handed on for what follows a success. The text and
 * the button also follow the `gig` prop, so they change when a newer record arrives while somebody
 * is writing.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { Shift } from "#/domain/records/shift";
import { isHeldBy } from "#/domain/shifts/actions";
import { askAside } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { whyUnsent } from "#/state/whyUnsent";
import { openNext } from "#/ui/dialogs/dialogs";
import { useAct } from "#/ui/hooks/useAct";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { FieldScrollView } from "#/ui/keyboard/FieldScrollView";
import { BodyText1 } from "#/ui/typography/Typography";
import { outcome } from "../fields/outcome";
import { TextCell } from "../fields/TextCell";

const view = "editShift";
/**
 * Goes along with the request as its last argument, next to the notes.
 */
const notify = { notify: ["operations", "worker"] };

type Props = {
  gig: Shift;
  /** What was written already. */
  draft: string;
  /** The Pro who holds the shift. */
  firstName: string;
  onDone: () => void;
};

/** Asks for a change of a shift that a Pro has accepted. Only the message is sent. */
export function ChangeRequestForm({ gig, draft, firstName, onDone }: Props) {
  const dispatch = useAppDispatch();
  // The draft is just the first value. A later change of the prop doesn't replace what was typed.
  const [notes, setNotes] = useState(draft);
  const { isBusy, run } = useAct(
    async () => {
      const { organizationId, id } = gig;
      // The record on the screen may be old, and the Pro may have left since. If this fetch brings
      // nothing, the request is sent all the same: a failed check shouldn't hold back the message.
      const fresh = await askAside(() => dispatch(BusinessActions.getGig(organizationId, id)));
      if (fresh && !isHeldBy(fresh, null)) {
        openNext(outcome(view, "error", "No Pro holds this shift any more."));
        // Ends the action before the tracking and the request, so neither happens for a shift that
        // nobody holds.
        return null;
      }
      KelvoAnalytics.track("requestShiftUpdate", { shiftId: id, view });
      return dispatch(BusinessActions.requestGigUpdate(organizationId, id, { notes }, notify));
    },
    { news: () => outcome(view, "success", "Thanks! We got your note."), goOn: onDone },
    (_, failure) =>
      openNext(
        outcome(view, "error", whyUnsent(failure, "Something went wrong. Please try again.")),
      ),
  );
  // Judged by the shown record, this picks the explanation and disables the button. The check in
  // `run` covers what changed after that record was loaded.
  const isHeld = isHeldBy(gig, null);
  // One element, used three times in the sentence below.
  const name = <BodyText1 bold>{firstName}</BodyText1>;
  return (
    <>
      <FieldScrollView isInert={isBusy} contentContainerStyle={styles.form}>
        <TextCell
          title="REQUEST FOR SHIFT UPDATE"
          text={notes}
          placeholder="Your message"
          onChange={setNotes}
        />
        {isHeld ? (
          <BodyText1>
            This shift has already been accepted by {name}. If you change the details, {name} will
            need to reaccept the offer. If {name} is unable to accommodate the new details, the
            shift may be subject to a cancellation fee and go unfilled until another Pro accepts the
            shift.
          </BodyText1>
        ) : gig.status === "CANCELED" ? (
          <BodyText1>This shift has been canceled.</BodyText1>
        ) : (
          <BodyText1>
            No Pro holds this shift any more, so there is nobody to ask. Go back to change it
            yourself.
          </BodyText1>
        )}
      </FieldScrollView>
      <ActionButtonView
        fixed
        title="SUBMIT REQUEST"
        isDisabled={!isHeld || !notes.trim()}
        isLoading={isBusy}
        onPress={run}
      />
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 24, padding: 20 } });
