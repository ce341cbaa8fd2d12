import { useMemo } from "react";
import type { Shift } from "#/domain/records/shift";
import { reviewExpired } from "#/domain/shifts/review";
import { at } from "#/domain/time/instant";
import { useBusinessState } from "#/state/hooks";
import { useNow } from "#/ui/hooks/useNow";

/**
 * The shifts whose Pro the business can still review, the oldest first. One whose review was refused comes
 * after the others, which it would otherwise hide.
 */
export function useWaitingReviews(): readonly Shift[] {
  const { pending, refused } = useBusinessState(({ ratings }) => ratings);
  const now = useNow("minute").valueOf();
  return useMemo(() => {
    const isRefused = ({ id }: Shift) => Number(refused.includes(id));
    return pending
      .filter((shift) => !reviewExpired(shift, new Date(now)))
      .sort(
        (one, other) => isRefused(one) - isRefused(other) || at(one.startsAt) - at(other.startsAt),
      );
  }, [pending, refused, now]);
}
