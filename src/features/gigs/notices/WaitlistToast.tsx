/*
 * Shows that the worker is on the waitlist, with a button to undo it, and changes to a second
 * toast once they have left. Closing either one goes through the store.
 */
import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { useAct } from "#/ui/hooks/useAct";
import { CommonToast } from "#/ui/notices/CommonToast";

/** The worker has joined a waitlist, and can think better of it. */
export function WaitlistToast({ gigId }: { gigId: number }) {
  const dispatch = useAppDispatch();
  // Belongs to one gig. `OffersToast` uses the gig id as key, so another gig starts again with
  // false.
  const [hasLeft, setHasLeft] = useState(false);
  const close = () => dispatch(WorkerActions.closeToast());
  const undo = useAct(
    () => dispatch(WorkerActions.removeFromWaitlist(gigId)),
    () => {
      KelvoAnalytics.track("waitlist", { action: "remove", shiftId: gigId });
      setHasLeft(true);
    },
  );
  // The different keys make React mount a new toast instead of carrying over the state of the
  // first.
  return hasLeft ? (
    <CommonToast key="left" title={strings.removed_from_waitlist} onClose={close} />
  ) : (
    <CommonToast
      key="joined"
      check
      title={strings.added_to_waitlist}
      actionTitle={strings.undo}
      isBusy={undo.isBusy}
      onNext={() => undo.run()}
      onClose={close}
    />
  );
}
