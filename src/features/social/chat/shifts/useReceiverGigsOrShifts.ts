/*
 * Finds what the user and a chat partner have in common at work, from gigs or shifts already in
 * the store. The build picks one of two hooks when the module loads, so callers use a single name
 * and the order of hooks never changes.
 */
import { useMemo } from "react";
import { getReceiverGigs, getReceiverShifts } from "#/domain/chat/sharedShifts";
import type { Shift } from "#/domain/records/shift";
import { at } from "#/domain/time/instant";
import { isProApp } from "#/platform/build/client";
import { isFake } from "#/state/business/shifts/days";
import { useBusinessState, useSharedState, useWorkerState } from "#/state/hooks";
import { ownGigs } from "#/state/worker/gigs/ownGigs";

type Id = number | string;

/**
 * Needs the partner's whole record and not just the id, so the result is worked out again when
 * that record arrives or changes.
 */
function useGigsAt(partnerId: Id): Shift[] {
  const gigs = useWorkerState(ownGigs);
  const partner = useSharedState(({ user }) => user.users[partnerId]);
  return useMemo(() => getReceiverGigs(gigs, partner), [gigs, partner]);
}

function useShiftsOf(partnerId: Id): Shift[] {
  const byId = useBusinessState(({ gigs }) => gigs.byId);
  return useMemo(() => {
    // Entries that isFake recognizes are taken out first, so they can't turn up as shared work.
    const real = Object.values(byId).filter((shift): shift is Shift => !isFake(shift));
    // A difference below zero puts the first one ahead: a start at 9:00 minus one at 14:00 is
    // negative, so 9:00 leads.
    return getReceiverShifts(real, partnerId).sort(
      (one, other) => at(one.startsAt) - at(other.startsAt),
    );
  }, [byId, partnerId]);
}

/** What the user and this partner have worked together or will, the earliest first. */
export const useReceiverGigsOrShifts = isProApp ? useGigsAt : useShiftsOf;
