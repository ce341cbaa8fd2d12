import type { Shift, ShiftRecurrence } from "#/domain/records/shift";
import { type About, answersAbout, rowsOf } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";

/** What the servers take with each kind of order, and with a change. A new field belongs here. */
export type Terms = {
  role: number;
  shiftMemo: string;
  onsiteContactId: number | null;
  attireId?: number | null;
  startEndCodeRequired: boolean;
  /** Null means every Pro. */
  exclusivityType: number | null;
};

/** One or more Pros for one or more dates. */
export type BulkBooking = Terms & {
  locationId: number;
  shiftDates: { startsAt: string; endsAt: string; numShifts: number }[];
  requiredAttire: number | null;
  requiredAttireName: string;
  requiredAttireDescription: string | null;
  customAttireDescription: string;
  inMultidaySet: boolean;
  multidayType: number | null;
  organizationPromoCodeId?: number;
};

/** Shifts that come back every week, until the end if there is one. */
export type StandingBooking = Terms &
  Pick<
    ShiftRecurrence,
    | "recurrenceStart"
    | "recurrenceEnd"
    | "recurrenceDays"
    | "shiftStartTime"
    | "shiftEndTime"
    | "shiftCount"
  >;

export type ShiftUpdate = Omit<Terms, "role"> & {
  startsAt: string;
  endsAt: string;
  acceptPriceAdjustment: boolean;
};

/** Who is told: "operations", "location" or "worker". */
type Notify = { notify: readonly string[] };

export const BookingActions = {
  createBulkGigs: request(
    "CREATE_BULK_GIGS",
    (locationId: number, body: { data: BulkBooking }, query: Notify): Call<Shift[]> => ({
      endpoint: path`locations/${locationId}/shifts/bulk`,
      method: "POST",
      headers: json,
      query,
      body,
    }),
  ),

  createRecurringShifts: request(
    "CREATE_RECURRING_SHIFTS",
    (locationId: number, body: StandingBooking, query: Notify): Call<ShiftRecurrence> => ({
      endpoint: path`locations/${locationId}/shift_recurrences`,
      method: "POST",
      headers: json,
      query,
      body,
    }),
  ),

  updateGig: request(
    "UPDATE_GIG",
    (locationId: number, shiftId: number, body: ShiftUpdate): Call<Shift> => ({
      endpoint: path`locations/${locationId}/shifts/${shiftId}/update`,
      method: "PUT",
      headers: json,
      body,
    }),
  ),

  /** Once a Pro holds the shift, the business can only ask for a change. */
  requestGigUpdate: request(
    "REQUEST_GIG_UPDATE",
    (orgId: number, shiftId: number, body: { notes: string }, query: Notify) => ({
      endpoint: path`organizations/${orgId}/shifts/${shiftId}/requests/update`,
      method: "PUT",
      headers: json,
      query,
      body,
    }),
  ),

  /** With `recurrence` it cancels the rest of the series: "all" of it, or what is "unfilled". */
  cancelGig: request(
    "CANCEL_GIG",
    (
      orgId: number,
      shiftId: number,
      body: { reason: number; notes: string },
      query: Notify & { recurrence: "all" | "unfilled" | null },
    ): Call<Partial<Shift>, { shiftId: number }> => ({
      endpoint: path`organizations/${orgId}/shifts/${shiftId}/cancel`,
      method: "PUT",
      headers: json,
      query,
      body,
      payload: { shiftId },
    }),
  ),

  getShiftMemo: request(
    "GET_SHIFT_MEMO",
    (shiftId: number): Call<{ memo: string | null }> => ({
      endpoint: path`me/shifts/${shiftId}/memo`,
    }),
  ),

  /** What a location booked or changed last. */
  findLocationShifts: request(
    "FIND_LOCATION_SHIFTS",
    (locationId: number, limit: number): Call<Shift[], About> => ({
      endpoint: path`locations/${locationId}/shifts`,
      query: { offset: 0, limit, order: '"updated_at" DESC' },
      payload: { about: locationId },
    }),
  ),
};

export const locationShifts = answersAbout(BookingActions.findLocationShifts, rowsOf);
