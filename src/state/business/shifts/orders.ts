import { writePreferences } from "#/domain/booking/preferences";
import type { BookingRecurrence, BookingSummary } from "#/domain/booking/summary";
import type { Location } from "#/domain/records/organization";
import type { Shift, ShiftRecurrence } from "#/domain/records/shift";
import { isCanceled } from "#/domain/shifts/traits";
import { at } from "#/domain/time/instant";
import { storage } from "#/platform/storage/storage";
import { recordsOf } from "../../answers";
import type { ApiResult } from "../../api/call";
import { createOnce } from "../../createOnce";
import type { Thunk } from "../../dispatch";
import { BookingSettingActions } from "../locations/bookingSettings";
import { BookingActions, type BulkBooking, type StandingBooking, type Terms } from "./booking";
import { GigActions } from "./gigs";
import { StandingShiftActions, seriesExpand } from "./standingShifts";
import { saveTerms } from "./terms";

/** What the business confirmed. */
export type Order = Pick<Terms, "startEndCodeRequired" | "exclusivityType"> & {
  summary: BookingSummary;
  location: Pick<Location, "id" | "organizationId">;
  /** Whether the form began with the choices of the last order here. */
  knowsLast: boolean;
  organizationPromoCodeId?: number;
  /** Why it can't be booked any more, unless it has been already. The summary may stay open for hours. */
  getRefusal?: () => string;
};

type FormOrder = Order & {
  /** The same order from another form is another wish: a second Pro for the same hours. */
  formId: string;
};

/** The first shift of an order, or the series. */
export type Booked = Shift | ShiftRecurrence;

/** Books all that was ordered, or nothing. */
export const placeOrder =
  (order: FormOrder): Thunk<Promise<ApiResult<Booked>>> =>
  async (dispatch) => {
    const { summary, location } = order;
    // The next order begins there, also if this one gets no answer.
    void storage.set("lastBookedLocation", String(location.id));
    const { role, shiftMemo, recurrence, contact, requiredAttire, customAttireDescription } =
      summary;
    const attire = { id: requiredAttire, customAttire: customAttireDescription };
    const saved = await dispatch(saveTerms(location.id, role, { contact, attire }));
    // Whatever became of them, the order hasn't left.
    if ("error" in saved) return { ...saved, isInDoubt: false };
    const { startEndCodeRequired, exclusivityType } = order;
    const terms: Terms = { role, shiftMemo, ...saved, startEndCodeRequired, exclusivityType };

    const result: ApiResult<Booked> = await (recurrence
      ? dispatch(bookSeries(order, terms, recurrence))
      : dispatch(bookShifts(order, terms)));
    // Something may have been booked without an answer, now or by an earlier try.
    dispatch(GigActions.invalidateGigs());
    // What only stood in for those choices must not take their place.
    if (order.knowsLast) {
      const preferences = writePreferences(role, { ...saved, memo: shiftMemo });
      dispatch(BookingSettingActions.setLocationPreferences(location.id, { preferences }));
    }
    return result;
  };

/** Who is told of an order. */
export const notify = { notify: ["operations", "location"] };

/** One order at a time for each location, so that none goes out twice in another form. */
const oneAtATime = ({ location, getRefusal }: FormOrder) => ({
  getRefusal,
  about: `order for ${location.id}`,
  wentThrough:
    "Your last order went through after all. Look at it in your calendar before you book more.",
});

function bookShifts(order: FormOrder, terms: Terms) {
  const { summary, location, organizationPromoCodeId, formId } = order;
  const data: BulkBooking = {
    ...terms,
    locationId: location.id,
    shiftDates: summary.shiftDates,
    requiredAttire: summary.requiredAttire,
    requiredAttireName: summary.requiredAttireName,
    requiredAttireDescription: summary.requiredAttireDescription,
    customAttireDescription: summary.customAttireDescription,
    inMultidaySet: summary.inMultidaySet,
    multidayType: summary.multidayType,
    organizationPromoCodeId,
  };
  return createOnce({
    request: BookingActions.createBulkGigs(location.id, { data }, notify),
    list: BookingActions.findLocationShifts(location.id, 100),
    read: recordsOf<Shift>,
    isSame: ({ role, startsAt, endsAt, status }) =>
      role === data.role &&
      !isCanceled({ status }) &&
      data.shiftDates.some(
        (one) => at(one.startsAt) === at(startsAt) && at(one.endsAt) === at(endsAt),
      ),
    // The order that went through has used up the promo code.
    wanted: { ...data, organizationPromoCodeId: undefined, formId },
    ...oneAtATime(order),
  });
}

function bookSeries(order: FormOrder, terms: Terms, series: BookingRecurrence) {
  const { summary, location, formId } = order;
  const [first] = summary.shiftDates;
  const { startsAt = "", endsAt = "", numShifts = 1 } = first ?? {};
  const body: StandingBooking = {
    ...terms,
    recurrenceStart: series.start,
    recurrenceEnd: series.end,
    recurrenceDays: series.days,
    shiftStartTime: startsAt,
    shiftEndTime: endsAt,
    shiftCount: numShifts,
  };
  return createOnce({
    request: BookingActions.createRecurringShifts(location.id, body, notify),
    list: StandingShiftActions.getOrganizationShiftRecurrences(location.organizationId, {
      expand: seriesExpand,
    }),
    read: recordsOf<ShiftRecurrence>,
    isSame: ({ locationId, role, shiftStartTime, recurrenceEnd }) =>
      locationId === location.id &&
      role === terms.role &&
      at(shiftStartTime) === at(startsAt) &&
      // Otherwise somebody has ended it since.
      (!recurrenceEnd || at(recurrenceEnd) > at(startsAt)),
    wanted: { ...body, formId },
    ...oneAtATime(order),
  });
}
