import { createAction, createReducer, nanoid, original } from "@reduxjs/toolkit";
import { OFFERS_LIMIT, SUGGESTED_GIGS_STARTS_AT_OR_AFTER_HOURS } from "#/domain/constants/shifts";
import {
  type DistanceQuery,
  getDistanceFilterString,
  getQueryStr,
} from "#/domain/offers/filterQuery";
import { rolesIn } from "#/domain/offers/offersFilter";
import type { Availability } from "#/domain/records/filters";
import type { Location } from "#/domain/records/organization";
import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { HOUR } from "#/domain/time/instant";
import type { Rows } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { type Fetching, notFetching, startFetching } from "../../fetching";
import { Schemas } from "../../schemas/worker";

type OffersQuery = {
  limit?: number;
  offset?: number;
  /** Role values, joined by commas. */
  roles?: string;
  minShiftRate?: number;
  favoritesOnly?: boolean;
  availability?: Availability;
  distance?: DistanceQuery;
};

/** An answer that doesn't go into the store, so the gig and its place are inside. */
export type SuggestedOffer = Omit<ShiftOffer, "shift"> & {
  shift?: Omit<Shift, "location"> & { location?: Location };
};

const isEmpty = (record: object) => Object.keys(record).length === 0;

/** What belongs to every question for offers. */
const current = { expand: "shift.location", state: "current", latest_only: true, count_all: true };

/** The gigs that the worker could take. */
export const OfferActions = {
  findOffers: request("FIND_OFFERS", (query: OffersQuery = {}) => {
    const { limit = 100, offset = 0, minShiftRate, favoritesOnly } = query;
    const { availability = {}, distance = {} } = query;
    const roles = rolesIn(query.roles);
    const filter = [
      // The server wants the commas as they are.
      roles && `roles=${roles}`,
      !isEmpty(availability) && getQueryStr(availability),
      !isEmpty(distance) && getDistanceFilterString(distance),
    ].filter(Boolean);
    return {
      endpoint: ["me/shift_offers", ...filter].join("&").replace("&", "?"),
      query: {
        ...current,
        limit,
        offset,
        minShiftRate: minShiftRate || undefined,
        favoritesOnly: favoritesOnly || undefined,
      },
      payload: { offset, limit, key: nanoid() },
      schema: Schemas.OFFER_ARRAY,
    };
  }),

  /** The worker's offer of this gig is among the answers. They stay out of the list of offers. */
  findOffersLike: request(
    "FIND_OFFERS_LIKE",
    ({ role, locationId, startsAt }: Pick<Shift, "role" | "locationId" | "startsAt">) => ({
      endpoint: "me/shift_offers",
      query: { ...current, limit: 100, roles: role, locationId, startsAtOrAfter: startsAt },
      schema: Schemas.OFFER_ARRAY,
    }),
  ),

  acceptOffer: request("ACCEPT_OFFER", (offerId: number) => ({
    endpoint: path`me/shift_offers/${offerId}/accept?notify=location`,
    method: "PUT",
    schema: Schemas.OFFER,
  })),

  /** Takes every day of the set. */
  acceptMultidayOffer: request("ACCEPT_OFFER", (offerId: number) => ({
    endpoint: path`me/shift_offers/${offerId}/accept?notify=location`,
    method: "PUT",
    headers: json,
    body: { inMultidaySet: true },
    schema: Schemas.OFFER,
  })),

  unacceptOffer: request("UNACCEPT_OFFER", (offerId: number, reason?: number, notes?: string) => ({
    endpoint: path`me/shift_offers/${offerId}/unaccept?notify=operations`,
    method: "PUT",
    headers: json,
    body: { reason, notes },
    schema: Schemas.OFFER,
  })),

  /** Gigs like the one that was just accepted or lost. They stay out of the list of offers. */
  getMeSuggestedGigs: request(
    "GET_ME_GIGS_SUGGESTED",
    (
      roles: number,
      locationId: number,
      offset: number = 0,
      limit: number = 100,
    ): Call<Rows<SuggestedOffer>> => ({
      endpoint: "me/shift_offers",
      query: {
        ...current,
        limit,
        offset,
        roles,
        locationId,
        startsAtOrAfter: new Date(
          Date.now() + SUGGESTED_GIGS_STARTS_AT_OR_AFTER_HOURS * HOUR,
        ).toISOString(),
      },
    }),
  ),

  /**
   * For another filter: starts the list again, from nothing. Without `needsFetching` the old list stays
   * until the next answer.
   */
  invalidateOffers: createAction("INVALIDATE_OFFERS", (needsFetching = true) => ({
    payload: { needsFetching },
  })),

  /** Shows what was fetched ahead. */
  loadPreOffers: createAction("LOAD_PRE_OFFERS"),
};

export type OffersState = Fetching & {
  /** The next page starts a new list. */
  newFetch: boolean;
  /** Counts the changes of the filter: each one is another question. */
  question: number;
  /** The requests for this list that are under way. */
  underWay: string[];
  /** The offers on show. */
  ids: number[];
  /** These and the ones fetched ahead. */
  all: number[];
  /** Where the last page ended. */
  readTo: number;
  /** Whether a next page could bring more. */
  hasMore: boolean;
  /** Whether this list was once read to its end, or as far as it could be. */
  wasRead: boolean;
};

const initial: OffersState = {
  ...notFetching,
  newFetch: true,
  question: 0,
  underWay: [],
  ids: [],
  all: [],
  readTo: 0,
  hasMore: true,
  wasRead: false,
};

export const offers = createReducer(initial, (on) =>
  on
    .addCase(OfferActions.findOffers.started, (offers, { payload }) => {
      startFetching(offers);
      offers.underWay.push(payload.key);
    })
    .addCase(OfferActions.findOffers.failure, (offers, { payload }) => {
      if (end(offers, payload?.key)) offers.wasRead = true;
    })
    .addCase(OfferActions.findOffers.success, (offers, { response, payload }) => {
      // What was asked before the list started again may answer another filter.
      if (!end(offers, payload.key)) return;
      const [page] = Object.values(response.entities.shiftOffers ?? {});
      const rows = page?.rows ?? [];
      // Reading a long list through the draft takes longer than all the rest.
      const { all } = original(offers) ?? offers;
      const known = new Set(offers.newFetch ? [] : all);
      // A refresh of the first page says nothing about what follows the later ones.
      const readTo = payload.offset + rows.length;
      if (offers.newFetch || payload.offset > 0 || readTo >= offers.readTo) {
        offers.readTo = readTo;
        offers.hasMore = rows.length >= payload.limit;
      }
      if (!offers.hasMore) offers.wasRead = true;
      const fresh = rows.filter((id) => !known.has(id));
      if (fresh.length === 0 && !offers.newFetch) return;
      // News comes first, where it is on show at once.
      const isNews = payload.offset === 0 && !offers.newFetch;
      offers.newFetch = false;
      offers.all = isNews ? [...fresh, ...known] : [...known, ...fresh];
      const shown = offers.ids.length + (isNews ? fresh.length : 0);
      // A page ahead stays hidden, but nothing disappears under the reader's finger.
      const ahead = payload.offset > 0 ? offers.all.length - OFFERS_LIMIT : 0;
      offers.ids = offers.all.slice(0, Math.max(OFFERS_LIMIT, shown, ahead));
    })
    .addCase(OfferActions.loadPreOffers, (offers) => {
      offers.ids = offers.all;
    })
    .addCase(OfferActions.acceptOffer.success, (offers, { response: { result } }) => {
      offers.ids = offers.ids.filter((id) => id !== result);
      offers.all = offers.all.filter((id) => id !== result);
      offers.needsFetching = true;
    })
    .addCase(OfferActions.unacceptOffer.success, (offers, { response }) => {
      const id = response.result as number;
      // Only the beginning is on show after the next news.
      if (!offers.ids.includes(id)) offers.ids.unshift(id);
      if (!offers.all.includes(id)) offers.all.unshift(id);
      offers.needsFetching = true;
    })
    .addCase(OfferActions.invalidateOffers, (offers, { payload }) => {
      offers.newFetch = true;
      offers.wasRead = false;
      offers.underWay = [];
      offers.isFetching = false;
      if (!payload.needsFetching) return;
      offers.question += 1;
      offers.ids = [];
      offers.all = [];
    }),
);

/** Whether the request belonged to this list. */
function end(offers: OffersState, key: string | undefined) {
  const others = offers.underWay.filter((one) => one !== key);
  const isOurs = others.length < offers.underWay.length;
  offers.underWay = others;
  offers.isFetching = others.length > 0;
  return isOurs;
}
