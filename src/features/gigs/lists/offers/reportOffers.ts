/*
 * Sends an analytics event with the number and ids of the offers shown and the filter behind them,
 * and a second event when there were none.
 */
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { isFiltering, queryOfFilter } from "#/domain/offers/offersFilter";
import type { OffersFilter } from "#/domain/records/filters";
import type { OpenOffer } from "#/state/worker/gigs/openOffers";
import { strings } from "#/strings/tableA";

/** Tells what the worker got to see after an answer. */
export function reportOffers(shown: readonly OpenOffer[], filter: OffersFilter) {
  // The values are reported in the form that the query uses, except sortByRate, which is read from
  // the filter itself.
  const { roles, minShiftRate, favoritesOnly, availability, distance } = queryOfFilter(filter);
  KelvoAnalytics.track("displayOffers", {
    scene: "offersScene",
    sortBy: "date",
    numOfOffers: shown.length,
    offers: shown.map(({ offer }) => offer.id),
    filters: {
      roles,
      rate: minShiftRate,
      favorites: favoritesOnly,
      sortByRate: filter.sortByRate,
      availability: JSON.stringify(availability),
      distance,
    },
  });
  // For an empty list both events go out: displayOffers with numOfOffers 0, then displayEmptyView.
  if (shown.length > 0) return;
  KelvoAnalytics.track("displayEmptyView", {
    scene: "offersScene",
    sortBy: strings.by_date.toLowerCase(),
    hasFilters: isFiltering(filter),
  });
}
