import { createAction } from "@reduxjs/toolkit";
import type { FakeShift } from "#/domain/records/booking";
import type { ShiftRecurrence } from "#/domain/records/shift";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";

/** What the calendar shows of a series besides its own fields. */
export const seriesExpand = ["attire", "onsiteContact.user.organizationUsers"] as const;

/**
 * A standing series makes its shifts some days ahead. The calendar shows the days after that with
 * fake shifts.
 */
export const StandingShiftActions = {
  getOrganizationShiftRecurrences: request(
    "GET_ORGANIZATION_SHIFT_RECURRENCES",
    (orgId: number, query: { expand: readonly string[] }): Call<ShiftRecurrence[]> => ({
      endpoint: path`organizations/${orgId}/shift_recurrences`,
      query,
    }),
  ),

  getLocationRecurringShift: request(
    "GET_LOCATION_RECURRING_SHIFT",
    (locationId: number, recurrenceId: number): Call<ShiftRecurrence> => ({
      endpoint: path`locations/${locationId}/shift_recurrences/${recurrenceId}`,
    }),
  ),

  /** Ends a series early. */
  updateLocationRecurringShift: request(
    "UPDATE_LOCATION_RECURRING_SHIFT",
    (
      locationId: number,
      recurrenceId: number,
      body: { recurrenceEnd: string },
    ): Call<ShiftRecurrence> => ({
      endpoint: path`locations/${locationId}/shift_recurrences/${recurrenceId}`,
      method: "PATCH",
      headers: json,
      body,
    }),
  ),

  setFakeShifts: createAction("SET_FAKE_SHIFTS", (shifts: FakeShift[]) => ({
    payload: { shifts },
  })),

  /** Removes those of a series that start after its new end. */
  cancelFakeShifts: createAction(
    "CANCEL_FAKE_SHIFTS",
    (recurrenceId: number, recurrenceEnd: string) => ({
      payload: { recurrenceId, recurrenceEnd },
    }),
  ),
};
