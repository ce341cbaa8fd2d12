import { useRef, useState } from "react";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import type { BookingSummary } from "#/domain/booking/summary";
import type { OrganizationPromoCode } from "#/domain/records/booking";
import type { Location } from "#/domain/records/organization";
import { rowsOf } from "#/state/answers";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { isCutOff } from "#/state/api/exchange";
import { askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { useAsk } from "#/ui/hooks/useAsk";

/** Null for none, and undefined while nobody knows. */
type Promotion = OrganizationPromoCode | null | undefined;

/** The promo code that pays for a part of this order. None pays for a standing shift. */
export function usePromotion(summary: BookingSummary, location: Location, removedId?: number) {
  const dispatch = useAppDispatch();
  const [promotion, setPromotion] = useState<Promotion>(summary.recurrence ? null : undefined);
  const latest = useRef(promotion);
  const asked = useRef<Promise<ApiResult<OrganizationPromoCode[]>>>(undefined);
  /** What is found after the order has left is no part of it. The next try takes it along. */
  const [hasLeftWithout, setHasLeftWithout] = useState(false);

  function hold(next: Promotion) {
    latest.current = next;
    setPromotion(next);
  }

  /** The one that comes first. Whoever has removed it doesn't want it back. */
  const choose = ([first]: OrganizationPromoCode[]) =>
    first && first.id !== removedId ? first : null;

  async function ask() {
    const result = await dispatch(
      BusinessActions.findShiftPromoCodes(location.organizationId, {
        location: location.id,
        role: summary.role,
        shift_start: summary.shiftDates[0]?.startsAt ?? "",
      }),
    );
    if (isSuccess(result) && latest.current === undefined) hold(choose(rowsOf(result.response)));
    return result;
  }
  function find() {
    asked.current = ask();
    return asked.current;
  }
  useAsk(summary.recurrence ? [] : [find]);

  return {
    promotion: hasLeftWithout ? null : promotion,
    remove() {
      bookAnalytics.shiftSummaryOnRemovePromoCode();
      hold(null);
    },
    /** What the order takes along, or a failure if nothing can be sent now. */
    async confirm() {
      const promised = latest.current;
      // Who confirms before the code is known gets the discount all the same, however long it takes.
      if (promised === undefined) await askTwice(find, asked.current);
      setHasLeftWithout(latest.current === undefined);
      const found = { id: latest.current?.id, getRefusal: () => "" };
      if (!promised) return found;

      // A colleague may have used it since.
      const fresh = await askTwice(find);
      if (!isSuccess(fresh)) return isCutOff(fresh) ? fresh : found;
      const codes = rowsOf(fresh.response);
      if (codes.some(({ id }) => id === promised.id)) return found;
      return {
        ...found,
        /** Not asked if the order went through after all: then it has used the code itself, as the page says. */
        getRefusal() {
          hold(choose(codes));
          return "Your promo code has been used. Please look at the price, and confirm again.";
        },
      };
    },
  };
}
