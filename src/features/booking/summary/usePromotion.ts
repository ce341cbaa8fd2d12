import { useRef, useState } from "react";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import type { BookingSummary } from "#/domain/booking/summary";
import type { OrganizationPromoCode } from "#/domain/records/booking";
import type { Location } from "#/domain/records/organization";
import { rowsOf } from "#/state/answers";
import { isSuccess } from "#/state/api/call";
import { askAside } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { useAsk } from "#/ui/hooks/useAsk";

/** Null for none, and undefined while nobody knows. */
type Promotion = OrganizationPromoCode | null | undefined;

/** The promo code that pays for a part of this order. None pays for a standing shift. */
export function usePromotion(summary: BookingSummary, location: Location) {
  const dispatch = useAppDispatch();
  const [promotion, setPromotion] = useState<Promotion>(summary.recurrence ? null : undefined);
  const latest = useRef(promotion);

  function hold(next: Promotion) {
    latest.current = next;
    setPromotion(next);
  }

  async function find() {
    const result = await dispatch(
      BusinessActions.findShiftPromoCodes(location.organizationId, {
        location: location.id,
        role: summary.role,
        shift_start: summary.shiftDates[0]?.startsAt ?? "",
      }),
    );
    // Whoever has removed it meanwhile doesn't want it back.
    if (isSuccess(result) && latest.current === undefined) hold(rowsOf(result.response)[0] ?? null);
    return result;
  }
  useAsk(summary.recurrence ? [] : [find]);

  return {
    promotion,
    remove() {
      bookAnalytics.shiftSummaryOnRemovePromoCode();
      hold(null);
    },
    /** Who confirms before the code is known gets the discount all the same. */
    async waitForId() {
      if (latest.current === undefined) await askAside(find);
      return latest.current?.id;
    },
  };
}
