import { createAction, createReducer } from "@reduxjs/toolkit";
import type { Shift, ShiftRating } from "#/domain/records/shift";
import { type About, answersAbout, rowsOf } from "../../answers";
import { type ApiResult, type Call, isRefusal, isSuccess } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { replace } from "../../merge";
import type { Id } from "../../schemas/normalize";

export const RatingActions = {
  /** After a review the Pro may have to be blocked. That is a request of its own, which can fail. */
  setBlocked: createAction("SET_BLOCKED", (shift: Shift, result: ApiResult) => ({
    payload: {
      shift,
      isBlocked: isSuccess(result),
      isRefused: !isSuccess(result) && isRefusal(result),
    },
  })),

  getPendingShiftRatings: request(
    "GET_PENDING_SHIFT_RATINGS",
    (orgId: number): Call<Shift[]> => ({
      endpoint: path`organizations/${orgId}/shift_ratings/pending`,
      query: { expand: ["acceptedShiftOffer.user.worker"] },
    }),
  ),

  createShiftRating: request(
    "CREATE_SHIFT_RATING",
    (
      orgId: number,
      shiftId: number,
      body: { recommends: boolean; comments: string },
    ): Call<ShiftRating, About> => ({
      endpoint: path`organizations/${orgId}/shifts/${shiftId}/ratings`,
      method: "POST",
      headers: json,
      body,
      payload: { about: shiftId },
    }),
  ),

  getShiftRating: request(
    "GET_SHIFT_RATING",
    (orgId: number, shiftId: number): Call<ShiftRating[], About> => ({
      endpoint: path`organizations/${orgId}/shifts/${shiftId}/ratings`,
      payload: { about: shiftId },
    }),
  ),
};

type RatingsState = {
  /** The shifts whose Pro waits for a rating, also those for which it is too late. */
  pending: Shift[];
  /** Those whose rating, or whose block, the servers wouldn't take. */
  refused: Id[];
  /** Those that are rated, and whose Pro is still to be blocked. */
  toBlock: Shift[];
};

export const ratings = createReducer<RatingsState>(
  { pending: [], refused: [], toBlock: [] },
  (on) =>
    on
      .addCase(RatingActions.setBlocked, (ratings, { payload }) => {
        const { shift, isBlocked, isRefused } = payload;
        const others = ratings.toBlock.filter(({ id }) => id !== shift.id);
        ratings.toBlock = isBlocked ? others : [...others, shift];
        if (isRefused) ratings.refused.push(shift.id);
      })
      .addCase(RatingActions.getPendingShiftRatings.success, (ratings, { response }) => {
        ratings.pending = replace(ratings.pending, rowsOf(response));
      })
      .addCase(RatingActions.createShiftRating.success, (ratings, { payload }) => {
        isRated(ratings, payload.about);
      })
      .addCase(RatingActions.createShiftRating.failure, (ratings, failure) => {
        if (failure.payload && isRefusal(failure)) ratings.refused.push(failure.payload.about);
      })
      // One whose rating is found was rated, though the answer got lost.
      .addCase(RatingActions.getShiftRating.success, (ratings, { response, payload }) => {
        if (rowsOf(response).length > 0) isRated(ratings, payload.about);
      }),
);

function isRated(ratings: RatingsState, shiftId: Id) {
  const rest = ratings.pending.filter(({ id }) => id !== shiftId);
  if (rest.length < ratings.pending.length) ratings.pending = rest;
}

/** What the business thought of the Pro of a shift. */
export const shiftRatings = answersAbout(RatingActions.getShiftRating, rowsOf<ShiftRating>);
