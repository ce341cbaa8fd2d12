import { useRef, useState } from "react";
import { createId } from "#/analytics/createId";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import {
  type ApiFailureAction,
  type ApiResult,
  isRefusal,
  isSuccess,
  refusal,
} from "#/state/api/call";
import { type Booked, notify, type Order, placeOrder } from "#/state/business/shifts/orders";
import { useAppDispatch } from "#/state/hooks";
import { openNext } from "#/ui/dialogs/dialogs";
import { useAct } from "#/ui/hooks/useAct";
import { outcome } from "../fields/outcome";

/** Who gives up and finds somebody else may have a Pro coming. */
const IN_DOUBT =
  "We don't know whether your order went through. Try again, or look at your calendar before you find somebody else.";

/**
 * The order of a form. The summary above it confirms it, but the form sends it: who steps back must
 * neither order twice nor miss a refusal.
 */
export function useOrder(getRefusal: () => string, onBooked: () => void) {
  const dispatch = useAppDispatch();
  const isBooked = useRef(false);
  const isInDoubt = useRef(false);
  const [formId] = useState(createId);

  /** An order in doubt stays so until the servers have been asked what became of it. */
  function fail(failure: ApiFailureAction) {
    const wasAsked = isRefusal(failure) && failure.isInDoubt === undefined;
    isInDoubt.current = failure.isInDoubt === true || (isInDoubt.current && !wasAsked);
    return { ...failure, isInDoubt: isInDoubt.current };
  }

  return useAct(
    async (getOrder: () => Promise<Order | ApiFailureAction>, tempShiftId: string) => {
      if (isBooked.current) return null;
      const order = await getOrder();
      if ("error" in order) return fail(order);
      const whyNot = () => getRefusal() || (order.getRefusal?.() ?? "");
      // Only an order in doubt may have been booked already.
      const reason = isInDoubt.current ? "" : whyNot();
      if (reason) return refusal(reason);
      const result = await dispatch(placeOrder({ ...order, formId, getRefusal: whyNot }));
      isBooked.current = isSuccess(result);
      report(order, tempShiftId, result);
      return isSuccess(result) ? result : fail(result);
    },
    onBooked,
    (error, { isInDoubt }) =>
      openNext(outcome("shiftRequest", "error", isInDoubt ? IN_DOUBT : error)),
  );
}

/** What the Pros are told of the work stays out of it. */
function report(order: Order, tempShiftId: string, result: ApiResult<Booked>) {
  const { summary, location, startEndCodeRequired, exclusivityType } = order;
  const { role, contact, inMultidaySet, multidayType } = summary;
  const booked = isSuccess(result) ? result.response : undefined;
  const common = {
    view: "shiftSummary",
    locationId: location.id,
    role,
    tempShiftId,
    bookAnother: false,
    startEndCodeRequired,
    exclusivityType,
  };
  if (!summary.recurrence) {
    const [first] = summary.shiftDates;
    KelvoAnalytics.track("createShifts", {
      ...common,
      gigId: booked?.id ?? 0,
      shiftDatesStartsAt: first?.startsAt,
      shiftDatesEndsAt: first?.endsAt,
      shiftDatesNumShifts: first?.numShifts,
      options: notify,
      organizationPromoCodeId: order.organizationPromoCodeId,
      onsiteContactId: booked?.onsiteContactId ?? contact.id,
      inMultidaySet,
      multidayType,
    });
  } else if (booked && "recurrenceDays" in booked) {
    KelvoAnalytics.track("createRecurringShifts", {
      ...common,
      recurrenceId: booked.id,
      recurrenceStart: booked.recurrenceStart,
      recurrenceEnd: booked.recurrenceEnd,
      recurrenceDays: booked.recurrenceDays,
      shiftStartTime: booked.shiftStartTime,
      shiftEndTime: booked.shiftEndTime,
      shiftCount: booked.shiftCount,
      shiftCreationLeadDays: booked.shiftCreationLeadDays,
      onsiteContactId: booked.onsiteContactId ?? contact.id,
    });
  }
}
