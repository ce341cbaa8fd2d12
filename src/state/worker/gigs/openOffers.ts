import { createSelector, lruMemoize } from "@reduxjs/toolkit";
import type { Shift } from "#/domain/records/shift";
import { daysToAccept } from "#/domain/shifts/actions";
import { overlapWithOtherGigs } from "#/domain/shifts/lists";
import { at, type Instant } from "#/domain/time/instant";
import type { WorkerAppState } from "../reducer";
import { upcomingGigs } from "./ownGigs";

/** Another Pro was faster, or the business has canceled it. A gig without a status is as open as its offer. */
const isGone = ({ status }: Shift) => (status ?? "OPEN") !== "OPEN";

/** The offers on show with which the worker would take nothing that clashes with a gig of their own. */
const fittingOffers = createSelector(
  [
    ({ offers }: WorkerAppState) => offers.ids,
    ({ entities }: WorkerAppState) => entities.offers,
    ({ entities }: WorkerAppState) => entities.gigs,
    upcomingGigs,
  ],
  (ids, offers, gigs, own) =>
    ids.flatMap((id) => {
      const offer = offers[id];
      const gig = offer && gigs[offer.shiftId];
      if (!gig || isGone(gig)) return [];
      if (daysToAccept(gig).some((day) => overlapWithOtherGigs(day, own))) return [];
      return { offer, gig };
    }),
);

export type OpenOffer = ReturnType<typeof fittingOffers>[number];

const areSame = (one: OpenOffer[], other: OpenOffer[]) =>
  one.length === other.length &&
  one.every(({ offer, gig }, i) => offer === other[i]?.offer && gig === other[i]?.gig);

/** Those that the worker can still take. The list stays the same from minute to minute until one starts. */
export const openOffers = createSelector(
  [fittingOffers, (_state: WorkerAppState, now: Instant) => at(now)],
  (offers, now) => offers.filter(({ gig }) => at(gig.startsAt) > now),
  // The default would keep a list for every minute.
  {
    memoize: lruMemoize,
    memoizeOptions: { resultEqualityCheck: areSame },
    argsMemoize: lruMemoize,
  },
);
