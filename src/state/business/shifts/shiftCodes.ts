import type { Day } from "#/domain/time/calendar";
import { type About, answersAbout } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { SharedApi } from "../../api/SharedApi";

type ShiftCodes = { shiftStartCode: string; shiftEndCode: string };

export const ShiftCodesActions = {
  getOrganizationShiftCodes: SharedApi.get(
    "GET_ORGANIZATION_SHIFT_CODES",
    (orgId: number, day: Day): Call<ShiftCodes, About> => ({
      endpoint: path`organizations/${orgId}/shift_codes`,
      query: { date: day.replaceAll("-", "") },
      payload: { about: day },
    }),
  ),
};

/** What the Pros type in when they start and end, by the day on which their shift begins. */
export const shiftCodes = answersAbout(ShiftCodesActions.getOrganizationShiftCodes);
