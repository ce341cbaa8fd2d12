import { createAction, createReducer, original } from "@reduxjs/toolkit";
import type { Shift, ShiftRecurrence } from "#/domain/records/shift";
import { at } from "#/domain/time/instant";
import { type Rows, rowsOf } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { acceptVersion, request } from "../../api/request";
import { endFetching, type Fetching, notFetching, startFetching } from "../../fetching";
import { replace } from "../../merge";
import { BookingActions } from "./booking";
import { type AnyShift, type Days, file, isFake, remove, revise } from "./days";
import { StandingShiftActions } from "./standingShifts";

const ofPro = "acceptedShiftOffer.user.worker";
/** What the calendar and the details show of a shift besides its own fields. */
export const shiftExpand = [ofPro, "shiftPromoCode.organizationPromoCode.promoCode"] as const;

type Range = { startsAtOrAfter?: string; startsAtOrBefore?: string };

export const GigActions = {
  /** For shifts that were booked though no answer told so. */
  invalidateGigs: createAction("INVALIDATE_GIGS"),

  /** With `selectedDate` it pages through the shifts of that day. */
  findGigs: request(
    "FIND_GIGS_BY_DAY",
    (
      orgId: number,
      query: Call["query"] & { offset?: number },
      selectedDate?: string,
    ): Call<Rows<Shift>, { selectedDate?: string; offset: number }> => ({
      endpoint: path`organizations/${orgId}/shifts`,
      headers: acceptVersion,
      query,
      payload: { selectedDate, offset: query.offset ?? 0 },
    }),
  ),

  getGig: request(
    "GET_GIG",
    (orgId: number, shiftId: number): Call<Shift, { shiftId: number }> => ({
      endpoint: path`organizations/${orgId}/shifts/${shiftId}`,
      headers: acceptVersion,
      query: { expand: shiftExpand },
      payload: { shiftId },
    }),
  ),

  /** `month` is written "YYYY-MM". */
  getOrganizationShiftCountDaily: request(
    "GET_ORGANIZATION_SHIFT_COUNT_DAILY",
    (
      orgId: number,
      range: Range,
      month: string,
    ): Call<Rows<{ day: string }>, { month: string }> => ({
      endpoint: path`organizations/${orgId}/shift_count_daily`,
      query: range,
      payload: { month },
    }),
  ),
};

type GigsState = Fetching &
  Days & {
    /** Where the next page of a day begins. */
    gigsOffset: Record<string, number>;
    /** Whether the last page of a day was empty. */
    gigsLimitReached: Record<string, boolean>;
    /** The days with shifts, for the month calendar. */
    gigCountByDay: Record<string, { marked: true }>;
    shiftRecurrences: ShiftRecurrence[];
  };

const initial: GigsState = {
  ...notFetching,
  byId: {},
  byStartDate: {},
  gigsOffset: {},
  gigsLimitReached: {},
  gigCountByDay: {},
  shiftRecurrences: [],
};

/** The shifts of the business, as its calendar shows them. */
export const gigs = createReducer(initial, (on) =>
  on
    .addCase(GigActions.findGigs.started, (gigs, { payload }) => {
      // Other questions don't bring what was booked on a day.
      if (payload.selectedDate) startFetching(gigs);
    })
    .addCase(GigActions.findGigs.failure, endFetching)
    .addCase(GigActions.findGigs.success, (gigs, { response, payload }) => {
      endFetching(gigs);
      const rows = rowsOf(response);
      change(gigs, (days) => file(days, rows));
      const { selectedDate: date, offset } = payload;
      if (!date) return;
      gigs.gigsLimitReached[date] = rows.length === 0;
      // The calendar asks again from 0 every minute, which must not take pages back. After a booking
      // a late answer to an earlier page must not skip the new shifts.
      const known = gigs.gigsOffset[date] ?? 0;
      if (offset <= known) gigs.gigsOffset[date] = Math.max(known, offset + rows.length);
    })
    .addCase(GigActions.getGig.success, (gigs, { response }) => {
      change(gigs, (days) => file(days, [response]));
    })
    .addCase(GigActions.getGig.failure, (gigs, { errorCode, payload }) => {
      // The shift is no more.
      if (errorCode !== 404) return;
      change(gigs, (days) => remove(days, ({ id }) => id === payload?.shiftId));
    })
    .addCase(BookingActions.updateGig.success, (gigs, { response }) => {
      change(gigs, (days) => revise(days, response));
    })
    .addCase(BookingActions.cancelGig.success, (gigs, { response, payload: { shiftId: id } }) => {
      change(gigs, (days) => revise(days, { ...response, id, status: "CANCELED" }));
    })
    .addCase(GigActions.invalidateGigs, startOver)
    .addCase(BookingActions.createBulkGigs.success, startOver)
    .addCase(BookingActions.createRecurringShifts.success, startOver)
    .addCase(GigActions.getOrganizationShiftCountDaily.success, (gigs, { response, payload }) => {
      const isOfMonth = (day: string) => day.startsWith(payload.month);
      const days = rowsOf(response).map(({ day }) => new Date(day).toISOString().slice(0, 10));
      const others = Object.keys(gigs.gigCountByDay).filter((day) => !isOfMonth(day));
      const marked = [...others, ...days.filter(isOfMonth)].sort();
      gigs.gigCountByDay = replace(
        gigs.gigCountByDay,
        Object.fromEntries(marked.map((day) => [day, { marked: true }])),
      );
    })
    // Each projection is complete: an earlier fake may have become a real shift since.
    .addCase(StandingShiftActions.setFakeShifts, (gigs, { payload: { shifts } }) => {
      const ids = new Set(shifts.map(({ id }) => id));
      const isOld = (shift: AnyShift) => isFake(shift) && !ids.has(shift.id);
      change(gigs, (days) => file(remove(days, isOld), shifts));
    })
    .addCase(StandingShiftActions.cancelFakeShifts, (gigs, { payload }) => {
      const isOver = (shift: AnyShift) =>
        isFake(shift) &&
        shift.shiftRecurrenceId === payload.recurrenceId &&
        at(shift.startsAt) > at(payload.recurrenceEnd);
      change(gigs, (days) => remove(days, isOver));
    })
    .addCase(StandingShiftActions.getOrganizationShiftRecurrences.success, (gigs, { response }) => {
      gigs.shiftRecurrences = replace(gigs.shiftRecurrences, rowsOf(response));
    }),
);

/** Reading hundreds of shifts through the draft would take longer than all the rest. */
function change(gigs: GigsState, next: (days: Days) => Days) {
  Object.assign(gigs, next(original(gigs) ?? gigs));
}

/** The next list brings what was booked, which may stand on any page. */
function startOver(gigs: GigsState) {
  gigs.needsFetching = true;
  gigs.gigsOffset = {};
}
