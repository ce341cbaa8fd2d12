import { useEffect, useRef, useState } from "react";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import type { BookingSummary } from "#/domain/booking/summary";
import type { OrganizationPromoCode } from "#/domain/records/booking";
import type { Location } from "#/domain/records/organization";
import { rowsOf } from "#/state/answers";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";

type Promotion = OrganizationPromoCode | undefined;

/** The promo code that pays for a part of this order. None pays for a standing shift. */
export function usePromotion(summary: BookingSummary, location: Location) {
  const dispatch = useAppDispatch();
  const [promotion, setPromotion] = useState<Promotion>();
  const answer = useRef<Promise<Promotion>>(undefined);

  async function find() {
    const result = await dispatch(
      BusinessActions.findShiftPromoCodes(location.organizationId, {
        location: location.id,
        role: summary.role,
        shift_start: summary.shiftDates[0]?.startsAt ?? "",
      }),
    );
    const [first] = isSuccess(result) ? rowsOf(result.response) : [];
    setPromotion(first);
    return first;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useEffect(() => {
    if (!summary.recurrence) answer.current = find();
  }, []);

  return {
    promotion,
    remove() {
      bookAnalytics.shiftSummaryOnRemovePromoCode();
      answer.current = undefined;
      setPromotion(undefined);
    },
    /** Who confirms before the code is known gets the discount all the same. */
    waitForId: async () => (await answer.current)?.id,
  };
}
