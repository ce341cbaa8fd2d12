import { createAction, createReducer } from "@reduxjs/toolkit";
import { strings } from "#/strings/tableA";
import { type ApiAction, type ApiResult, isSuccess } from "../../api/call";
import { carryOut, inDoubt, type Lookup } from "../../carryOut";
import type { Thunk } from "../../dispatch";
import { getStored } from "../../session";

type Wish = "accept" | "unaccept";

type Doubts = Record<
  number,
  {
    wish: Wish;
    /** The answer may still come. Only after a restart nobody waits for it. */
    isUnderWay: boolean;
  }
>;

export const DoubtActions = {
  setDoubt: createAction<{ gigId: number; wish: Wish | null; isUnderWay?: boolean }>(
    "SET_GIG_DOUBT",
  ),
};

/**
 * Gigs of which nobody knows whether the worker has them, with what the worker wanted. The home goes on
 * asking, and tells them.
 */
export const doubtfulGigs = createReducer<Doubts>({}, (on) =>
  on.addCase(DoubtActions.setDoubt, (gigs, { payload: { gigId, wish, isUnderWay = false } }) => {
    if (wish) gigs[gigId] = { wish, isUnderWay };
    else delete gigs[gigId];
  }),
);

/** As they are kept on the phone. Somebody else may use it by now. */
export type StoredDoubts = { userId: number; gigs: Doubts };

/** Brings back what this worker hadn't heard yet when the app or the session ended. */
export const recallDoubts =
  (): Thunk<Promise<void>, { me: { id: number | null }; doubtfulGigs: Doubts }> =>
  async (dispatch, getState) => {
    const stored = await getStored<StoredDoubts>("doubtfulGigs");
    const { me, doubtfulGigs: known } = getState();
    if (!stored || stored.userId !== me.id) return;
    for (const [id, { wish }] of Object.entries(stored.gigs)) {
      const gigId = Number(id);
      if (!known[gigId]) dispatch(DoubtActions.setDoubt({ gigId, wish }));
    }
  };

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
    dispatch(DoubtActions.setDoubt({ gigId, wish, isUnderWay: true }));
    let isSo: boolean | undefined;
    const look: Lookup = async () => {
      isSo = await dispatch(hasHappened);
      return isSo;
    };
    const outcome = await dispatch(carryOut(request, look));
    // The worker hears of it when they sign in again.
    if (!isSuccess(outcome) && outcome.isOutlived) return outcome;
    const isKnown = isSuccess(outcome) || isSo !== undefined;
    dispatch(DoubtActions.setDoubt({ gigId, wish: isKnown ? null : wish }));
    if (isKnown) return outcome;
    // Not even a refusal tells: they may have the gig already.
    return { ...inDoubt(), error: strings.gig_in_doubt };
  };
