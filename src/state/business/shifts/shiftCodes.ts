import { createReducer } from "@reduxjs/toolkit";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { SharedApi } from "../../api/SharedApi";

type ShiftCodes = { shiftStartCode: string; shiftEndCode: string };

export const ShiftCodesActions = {
  /** `date` is written "YYYYMMDD". */
  getOrganizationShiftCodes: SharedApi.get(
    "GET_ORGANIZATION_SHIFT_CODES",
    (orgId: number, date: string): Call<ShiftCodes, { date: string }> => ({
      endpoint: path`organizations/${orgId}/shift_codes`,
      query: { date },
      payload: { date },
    }),
  ),
};

const unknown: ShiftCodes & { date?: string } = { shiftStartCode: "-", shiftEndCode: "-" };

/** What the Pros of the day type in when they start and end. */
export const shiftCodes = createReducer(unknown, (on) =>
  on
    .addCase(ShiftCodesActions.getOrganizationShiftCodes.success, (_, { response, payload }) => ({
      date: payload.date,
      shiftStartCode: response.shiftStartCode,
      shiftEndCode: response.shiftEndCode,
    }))
    .addCase(ShiftCodesActions.getOrganizationShiftCodes.failure, () => unknown),
);
