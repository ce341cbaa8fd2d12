/*
 * Requests one shift of an organization and files its answer under the shift id, which the payload
 * carries as `about`.
 */
import type { Shift } from "#/domain/records/shift";
import { type About, freshAnswersAbout } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { SharedApi } from "../../api/SharedApi";

/**
 * Same endpoint as `getGig`, but without `expand` and the `acceptVersion` headers.
 */
export const MultidayShiftActions = {
  getMultidayShift: SharedApi.get(
    "GET_MULTIDAY_SHIFT",
    (orgId: number, shiftId: number): Call<Shift, About> => ({
      endpoint: path`organizations/${orgId}/shifts/${shiftId}`,
      payload: { about: shiftId },
    }),
  ),
};

/** Shifts with their multi-day sets, by id. */
export const multidayShift = freshAnswersAbout(MultidayShiftActions.getMultidayShift);
