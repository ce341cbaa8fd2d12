import { useMemo } from "react";
import type { Shift } from "#/domain/records/shift";
import { reviewExpired } from "#/domain/shifts/review";
import { at } from "#/domain/time/instant";
import { useBusinessState } from "#/state/hooks";
import { useNow } from "#/ui/hooks/useNow";

/**
 * The shifts whose review isn't finished, and can still be. First those whose Pro is yet to be blocked, then
 * the oldest. One that the servers have refused comes last, or it would hide the others.
 */
export function useWaitingReviews(): readonly Shift[] {
  const { pending, refused, toBlock } = useBusinessState(({ ratings }) => ratings);
  const now = useNow("minute").valueOf();
  return useMemo(() => {
    const isRefused = ({ id }: Shift) => Number(refused.includes(id));
    const toRate = pending
      .filter(({ id }) => toBlock.every((one) => one.id !== id))
      .filter((shift) => !reviewExpired(shift, new Date(now)))
      .sort((one, other) => at(one.startsAt) - at(other.startsAt));
    return [...toBlock, ...toRate].sort((one, other) => isRefused(one) - isRefused(other));
  }, [pending, refused, toBlock, now]);
}
