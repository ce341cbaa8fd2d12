import { useStore } from "react-redux";
import { daysFor, isHeldBy } from "#/domain/shifts/actions";
import { isAnswer, isSessionOver, isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { usePolling } from "#/ui/hooks/usePolling";
import { tellOfGig } from "../modals/tellOfGig";

const ASK_EVERY_MS = 10_000;

/**
 * The answer to an acceptance or a cancellation can get lost, and nobody may have a gig without knowing
 * it. Once the servers can be reached again, the worker hears how it ended, wherever they are.
 */
export function useDoubtfulGigs() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();

  async function settle(gigId: number) {
    const before = getState().entities.gigs[gigId];
    const answer = await dispatch(WorkerActions.getGig(gigId));
    const { doubtfulGigs, entities, me } = getState();
    const wish = doubtfulGigs[gigId];
    // Meanwhile the worker may have tried again, and know it. An ended session says nothing about the gig.
    if (!wish || !isAnswer(answer) || isSessionOver(answer)) return;
    dispatch(WorkerActions.setDoubt({ gigId, wish: null }));

    const gig = entities.gigs[gigId] ?? before;
    if (!gig) return;
    const isOurs = isSuccess(answer) && isHeldBy(gig, me.id);
    const days = wish === "accept" && isOurs ? daysFor(gig, me.id) : [gig];
    const text = {
      accept: isOurs ? strings.you_have_accepted_this_gig : strings.you_dont_have_this_gig,
      unaccept: isOurs ? strings.you_still_have_this_gig : strings.you_have_canceled_this_gig,
    };
    const isAsWanted = isOurs === (wish === "accept");
    const title = isAsWanted ? strings.confirmed : strings.whoops;
    tellOfGig({ title, text: text[wish], gig, days });
    // The other days of a set belong to the worker too.
    if (isOurs) dispatch(WorkerActions.findGigs());
  }

  usePolling(
    () => Promise.all(Object.keys(getState().doubtfulGigs).map((id) => settle(Number(id)))),
    ASK_EVERY_MS,
  );
}
