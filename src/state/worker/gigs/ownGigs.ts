import { createSelector } from "@reduxjs/toolkit";
import { daysToAccept, isAccepted } from "#/domain/shifts/actions";
import { getCurrentGigsAndInterviews } from "#/domain/shifts/lists";
import { isCanceled } from "#/domain/shifts/traits";
import { at } from "#/domain/time/instant";
import { type ApiResult, isSuccess, nothingToAsk } from "../../api/call";
import { askAside, askTwice } from "../../askAside";
import { atMost, WARNING_MAY_TAKE_MS } from "../../atMost";
import type { Thunk } from "../../dispatch";
import type { WorkerAppState } from "../reducer";
import { GigActions } from "./gigs";

/** Everything that the worker holds or has worked, the earliest first. */
export const ownGigs = createSelector(
  [
    ({ gigs }: WorkerAppState) => gigs.ids,
    ({ entities }: WorkerAppState) => entities.gigs,
    ({ me }: WorkerAppState) => me.id,
  ],
  (ids, gigs, userId) =>
    ids
      .flatMap((id) => gigs[id] ?? [])
      .filter((gig) => !isCanceled(gig) && isAccepted(gig, userId))
      .sort((one, other) => at(one.startsAt) - at(other.startsAt)),
);

/** Those that lie ahead or go on now. */
export const upcomingGigs = createSelector([ownGigs], (gigs) => getCurrentGigsAndInterviews(gigs));

/** And those that the worker asked for without an answer: they may be theirs by now. */
export const claimedGigs = createSelector(
  [
    upcomingGigs,
    ({ doubtfulGigs }: WorkerAppState) => doubtfulGigs,
    ({ entities }: WorkerAppState) => entities.gigs,
  ],
  (upcoming, doubts, gigs) => [
    ...upcoming,
    ...Object.entries(doubts).flatMap(([id, { wish }]) => {
      const gig = gigs[Number(id)];
      return gig && wish === "accept" ? daysToAccept(gig) : [];
    }),
  ],
);

/** What is no longer among them may have been canceled by the business, or be over: it is read by itself. */
export const findCurrentGigs =
  (): Thunk<Promise<ApiResult>, WorkerAppState> => async (dispatch, getState) => {
    const result = await dispatch(GigActions.findGigs());
    if (!isSuccess(result)) return result;
    const current = result.response.result as number[];
    const missing = upcomingGigs(getState()).filter(({ id }) => !current.includes(id));
    await Promise.all(missing.map(({ id }) => askAside(() => dispatch(GigActions.getGig(id)))));
    return result;
  };

/**
 * Reads them again, since one may just have been accepted or moved. Without an answer the last one counts. If
 * none has ever come, nobody knows what clashes with them, and this fails.
 */
export const findOwnGigs =
  (): Thunk<Promise<ApiResult>, WorkerAppState> => async (dispatch, getState) => {
    const { isComplete } = getState().gigs;
    const asked = askTwice(() => dispatch(findCurrentGigs()));
    if (!isComplete) return asked;
    await atMost(WARNING_MAY_TAKE_MS, asked);
    return nothingToAsk;
  };
