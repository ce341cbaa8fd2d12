import { useState } from "react";
import { useStore } from "react-redux";
import { daysFor, isHeldBy } from "#/domain/shifts/actions";
import { at } from "#/domain/time/instant";
import { isAnswer, isSessionOver, isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { recallDoubts } from "#/state/worker/gigs/doubts";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";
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
    const doubt = doubtfulGigs[gigId];
    // Meanwhile the worker may have tried again, and know it. An ended session says nothing about the gig.
    if (!doubt || doubt.isUnderWay || !isAnswer(answer) || isSessionOver(answer)) return;
    const { wish } = doubt;
    dispatch(WorkerActions.setDoubt({ gigId, wish: null }));

    const gig = entities.gigs[gigId] ?? before;
    // After days without the app that is no news any more.
    if (gig && at(gig.endsAt) < Date.now()) return;
    const isOurs = isSuccess(answer) && gig !== undefined && isHeldBy(gig, me.id);
    const text = {
      accept: isOurs ? strings.you_have_accepted_this_gig : strings.you_dont_have_this_gig,
      unaccept: isOurs ? strings.you_still_have_this_gig : strings.you_have_canceled_this_gig,
    };
    const isAsWanted = isOurs === (wish === "accept");
    const title = isAsWanted ? strings.confirmed : strings.whoops;
    // After a restart nobody knows what a gig was that the servers no longer show.
    if (!gig) return openNext({ title, subTitle: text[wish], negativeText: strings.ok });
    const days = wish === "accept" && isOurs ? daysFor(gig, me.id) : [gig];
    tellOfGig({ title, text: text[wish], gig, days });
    // The other days of a set belong to the worker too.
    if (isOurs) dispatch(WorkerActions.findGigs());
  }

  const [recalled] = useState(() => dispatch(recallDoubts()));
  usePolling(async () => {
    await recalled;
    const open = Object.entries(getState().doubtfulGigs).filter(
      ([, { isUnderWay }]) => !isUnderWay,
    );
    await Promise.all(open.map(([id]) => settle(Number(id))));
  }, ASK_EVERY_MS);
}
