import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { Schemas } from "../../schemas/worker";

type Clocking = {
  occurredAt: string;
  /** "37.75,-122.41", or null where no position is known. */
  latlong: string | null;
  /** Who on site confirms the end, if somebody does. */
  notes?: string;
};
type Code = { occurredAt: string; code: string };

/** What the worker does on the day of a gig, in this order. */
export const ShiftDayActions = {
  confirm: request("CONFIRM", (shiftId: number) => ({
    endpoint: path`me/shifts/${shiftId}/confirm`,
    method: "POST",
    schema: Schemas.GIG,
  })),

  /** Refused with 400 if the code is wrong. */
  validateStartCode: request("VALIDATE_START_CODE", (shiftId: number, body: Code) => ({
    endpoint: path`me/shifts/${shiftId}/start_code`,
    method: "POST",
    headers: json,
    body,
  })),

  /** Refused with 403 if the worker is too far away. */
  clockIn: request("CLOCK_IN", (shiftId: number, body: Clocking) => ({
    endpoint: path`me/shifts/${shiftId}/clock_in?notify=location`,
    method: "POST",
    headers: json,
    body,
    schema: Schemas.GIG_EVENT,
  })),

  validateEndCode: request("VALIDATE_END_CODE", (shiftId: number, body: Code) => ({
    endpoint: path`me/shifts/${shiftId}/end_code`,
    method: "POST",
    headers: json,
    body,
  })),

  clockOut: request("CLOCK_OUT", (shiftId: number, body: Clocking) => ({
    endpoint: path`me/shifts/${shiftId}/clock_out?notify=location`,
    method: "POST",
    headers: json,
    body,
    schema: Schemas.GIG_EVENT,
  })),

  postReview: request(
    "POST_REVIEW",
    (shiftId: number, body: { recommends: boolean; comments: string }) => ({
      endpoint: path`me/shifts/${shiftId}/rating`,
      method: "POST",
      headers: json,
      body,
      schema: Schemas.REVIEW_ARRAY,
    }),
  ),
};
