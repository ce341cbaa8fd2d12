import { createReducer } from "@reduxjs/toolkit";
import type { Shift, ShiftRating } from "#/domain/records/shift";
import { type About, answersAbout, rowsOf } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { replace } from "../../merge";

export const RatingActions = {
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
    ): Call<ShiftRating> => ({
      endpoint: path`organizations/${orgId}/shifts/${shiftId}/ratings`,
      method: "POST",
      headers: json,
      body,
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

/** One whose rating is found was rated, though the answer got lost. */
export const ratedShift = {
  created: ({ response }: { response: ShiftRating }) => response.shiftId,
  found: ({ response, payload }: { response: ShiftRating[]; payload: About }) =>
    rowsOf(response).length > 0 ? payload.about : null,
};

/** The shifts whose Pro waits for a rating. */
export const ratings = createReducer({ ids: [] as number[] }, (on) =>
  on
    .addCase(RatingActions.getPendingShiftRatings.success, (ratings, { response }) => {
      ratings.ids = replace(
        ratings.ids,
        rowsOf(response).map(({ id }) => id),
      );
    })
    .addCase(RatingActions.createShiftRating.success, (ratings, answer) => {
      ratings.ids = ratings.ids.filter((id) => id !== ratedShift.created(answer));
    })
    .addCase(RatingActions.getShiftRating.success, (ratings, answer) => {
      const rated = ratedShift.found(answer);
      if (rated) ratings.ids = ratings.ids.filter((id) => id !== rated);
    }),
);

/** What the business thought of the Pro of a shift. */
export const shiftRatings = answersAbout(RatingActions.getShiftRating, rowsOf<ShiftRating>);
