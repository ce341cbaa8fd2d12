import { writePreferences } from "#/domain/booking/preferences";
import type { BookingRecurrence, BookingSummary } from "#/domain/booking/summary";
import type { Location } from "#/domain/records/organization";
import type { Shift, ShiftRecurrence } from "#/domain/records/shift";
import { at } from "#/domain/time/instant";
import { strings } from "#/strings/tableB";
import { rowsOf } from "../../answers";
import { type ApiAction, type ApiFailureAction, type ApiResult, isSuccess } from "../../api/call";
import { carryOut, type Lookup, whether } from "../../carryOut";
import type { Thunk } from "../../dispatch";
import { BookingSettingActions } from "../locations/bookingSettings";
import { BookingActions, type Terms } from "./booking";
import { GigActions } from "./gigs";
import { StandingShiftActions, seriesExpand } from "./standingShifts";
import { saveTerms } from "./terms";

/** What the business confirmed. */
export type Order = Pick<Terms, "startEndCodeRequired" | "exclusivityType"> & {
  summary: BookingSummary;
  location: Pick<Location, "id" | "organizationId">;
  organizationPromoCodeId?: number;
};

/**
 * The last order that was sent. Keep it beside the form: as long as nobody knows whether it was booked,
 * the next try looks for it first, also when the form was changed in between.
 */
export type LastOrder = { body?: string; isBooked?: Lookup; isInDoubt?: boolean };

export type Booked = Shift[] | ShiftRecurrence;

/** How an order is sent, and how it is found among the newest records if the answer got lost. */
type Plan<Item> = {
  request: ApiAction<Booked, unknown>;
  list: ApiAction<Item[], unknown>;
  isOrdered: (item: Item) => boolean;
  count: number;
};

/** Books all that was ordered, or nothing. */
export const placeOrder =
  (order: Order, last: LastOrder): Thunk<Promise<ApiResult<Booked | undefined, unknown>>> =>
  async (dispatch) => {
    const { summary, location } = order;
    const { role, shiftMemo, recurrence, contact, requiredAttire, customAttireDescription } =
      summary;
    const attire = { id: requiredAttire, customAttire: customAttireDescription };
    const saved = await dispatch(saveTerms(location.id, role, { contact, attire }));
    if ("error" in saved) return saved;
    const { startEndCodeRequired, exclusivityType } = order;
    const terms = { role, shiftMemo, ...saved, startEndCodeRequired, exclusivityType };

    const result = await dispatch(
      recurrence
        ? send(planSeries(order, terms, recurrence), last)
        : send(planShifts(order, terms), last),
    );
    const preferences = writePreferences(role, { ...saved, memo: shiftMemo });
    dispatch(BookingSettingActions.setLocationPreferences(location.id, { preferences }));
    return result;
  };

/** Who is told of an order. */
export const notify = { notify: ["operations", "location"] };

function planShifts({ summary, location, organizationPromoCodeId }: Order, terms: Terms) {
  const { contact, recurrence, ...data } = summary;
  const count = data.shiftDates.reduce((sum, { numShifts }) => sum + numShifts, 0);
  const plan: Plan<Shift> = {
    request: BookingActions.createBulkGigs(
      location.id,
      { data: { ...data, ...terms, locationId: location.id, organizationPromoCodeId } },
      notify,
    ),
    // Others may have changed at the same time.
    list: BookingActions.findLocationShifts(location.id, count + 100),
    isOrdered: ({ role, startsAt, endsAt }) =>
      role === data.role &&
      data.shiftDates.some(
        (one) => at(one.startsAt) === at(startsAt) && at(one.endsAt) === at(endsAt),
      ),
    count,
  };
  return plan;
}

function planSeries({ summary, location }: Order, terms: Terms, series: BookingRecurrence) {
  const [first] = summary.shiftDates;
  const { startsAt = "", endsAt = "", numShifts = 1 } = first ?? {};
  const plan: Plan<ShiftRecurrence> = {
    request: BookingActions.createRecurringShifts(
      location.id,
      {
        ...terms,
        recurrenceStart: series.start,
        recurrenceEnd: series.end,
        recurrenceDays: series.days,
        shiftStartTime: startsAt,
        shiftEndTime: endsAt,
        shiftCount: numShifts,
      },
      notify,
    ),
    list: StandingShiftActions.getOrganizationShiftRecurrences(location.organizationId, {
      expand: seriesExpand,
    }),
    isOrdered: ({ locationId, role, shiftStartTime }) =>
      locationId === location.id && role === terms.role && at(shiftStartTime) === at(startsAt),
    count: 1,
  };
  return plan;
}

const failure = (error: string): ApiFailureAction => ({ type: "", errorCode: -1, error });

const earlierOrderBooked =
  "Your last order went through after all. Look at it in your calendar before you book more.";

/** Makes sure that nothing is booked twice, and remembers what there was before. */
const prepare =
  <Item extends { id: number }>(
    { request, list, isOrdered, count }: Plan<Item>,
    last: LastOrder,
  ): Thunk<Promise<Lookup | ApiFailureAction>> =>
  async (dispatch) => {
    const body = JSON.stringify(request);
    if (last.isBooked && last.body === body) return last.isBooked;
    if (last.isBooked && last.isInDoubt) {
      const isBooked = await dispatch(last.isBooked);
      if (isBooked === undefined) return failure(strings.no_connection_to_kelvo);
      last.isInDoubt = false;
      if (isBooked) return failure(earlierOrderBooked);
    }
    const before = await dispatch(list);
    if (!isSuccess(before)) return before;
    const newest = Math.max(0, ...rowsOf(before.response).map(({ id }) => id));
    const isNew = (item: Item) => item.id > newest && isOrdered(item);
    last.body = body;
    last.isBooked = whether(list, (items) => rowsOf(items).filter(isNew).length >= count);
    return last.isBooked;
  };

const send =
  <Item extends { id: number }>(
    plan: Plan<Item>,
    last: LastOrder,
  ): Thunk<Promise<ApiResult<Booked | undefined, unknown>>> =>
  async (dispatch) => {
    const isBooked = await dispatch(prepare(plan, last));
    if ("error" in isBooked) return isBooked;
    const result = await dispatch(carryOut(plan.request, isBooked));
    if (!isSuccess(result)) {
      last.isInDoubt = result.isInDoubt;
    } else if (!result.response) {
      dispatch(GigActions.invalidateGigs());
    }
    return result;
  };
