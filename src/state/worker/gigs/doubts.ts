import { createAction, createReducer } from "@reduxjs/toolkit";
import { strings } from "#/strings/tableA";
import { type ApiAction, type ApiResult, isSuccess } from "../../api/call";
import { carryOut, inDoubt, type Lookup } from "../../carryOut";
import type { Thunk } from "../../dispatch";

type Wish = "accept" | "unaccept";

export const DoubtActions = {
  setDoubt: createAction<{ gigId: number; wish: Wish | null }>("SET_GIG_DOUBT"),
};

/**
 * Gigs of which nobody knows whether the worker has them, with what the worker wanted. The home goes on
 * asking, and tells them.
 */
export const doubtfulGigs = createReducer<Record<number, Wish>>({}, (on) =>
  on.addCase(DoubtActions.setDoubt, (gigs, { payload: { gigId, wish } }) => {
    if (wish) gigs[gigId] = wish;
    else delete gigs[gigId];
  }),
);

/** `carryOut` for what decides whether the worker is expected at a gig. */
export const carryOutFor =
  <Response, Payload>(
    gigId: number,
    wish: Wish,
    request: ApiAction<Response, Payload>,
    hasHappened: Lookup,
  ): Thunk<Promise<ApiResult<Response | undefined, Payload | undefined>>> =>
  async (dispatch) => {
    // Whoever tries again hears from this try how it ended.
    dispatch(DoubtActions.setDoubt({ gigId, wish: null }));
    let isSo: boolean | undefined;
    const look: Lookup = async () => {
      isSo = await dispatch(hasHappened);
      return isSo;
    };
    const outcome = await dispatch(carryOut(request, look));
    if (isSuccess(outcome) || outcome.isOutlived || isSo !== undefined) return outcome;
    dispatch(DoubtActions.setDoubt({ gigId, wish }));
    // Not even a refusal tells: they may have the gig already.
    return { ...inDoubt(), error: strings.gig_in_doubt };
  };
