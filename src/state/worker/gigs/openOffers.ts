import { createSelector, lruMemoize } from "@reduxjs/toolkit";
import { overlapWithOtherGigs } from "#/domain/shifts/lists";
import { at, type Instant } from "#/domain/time/instant";
import type { WorkerAppState } from "../reducer";
import { upcomingGigs } from "./ownGigs";

/** The offers on show that the worker can still take: their gigs lie ahead and clash with none. */
export const openOffers = createSelector(
  [
    ({ offers }: WorkerAppState) => offers.ids,
    ({ entities }: WorkerAppState) => entities.offers,
    ({ entities }: WorkerAppState) => entities.gigs,
    upcomingGigs,
    (_state: WorkerAppState, now: Instant) => at(now),
  ],
  (ids, offers, gigs, own, now) =>
    ids.flatMap((id) => {
      const offer = offers[id];
      const gig = offer && gigs[offer.shiftId];
      const isOpen = gig && at(gig.startsAt) > now && !overlapWithOtherGigs(gig, own);
      return isOpen ? { offer, gig } : [];
    }),
  // The default would keep a list for every minute.
  { memoize: lruMemoize, argsMemoize: lruMemoize },
);

export type OpenOffer = ReturnType<typeof openOffers>[number];
