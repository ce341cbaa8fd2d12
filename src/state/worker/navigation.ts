import { createAction, createReducer, isAnyOf } from "@reduxjs/toolkit";
import { setterOf } from "../setter";
import { GigActions } from "./gigs/gigs";
import { OfferActions } from "./gigs/offers";

/** What the worker sees after they have started or finished a gig, and where it leads. */
export type GigCard = "started" | "startCode" | "onsiteContact" | "finished";

/** What one screen asks of another. */
export type WorkerNavigationState = {
  /** A filter that a link brought. It counts once, in place of the stored one. */
  filterParams: Record<string, string> | null;
  /** The tab of the Jobs screen to open. */
  hiringTab: number | null;
  /** A gig can be on several screens. The one in front shows its card. */
  gigCard: { gigId: number; card: GigCard } | null;
  /** The gig whose waitlist the worker has just joined. */
  waitlistedGigId: number | null;
};

const nothing: WorkerNavigationState = {
  filterParams: null,
  hiringTab: null,
  gigCard: null,
  waitlistedGigId: null,
};

const wish = setterOf<WorkerNavigationState>();

const wishes = {
  setTempFilterParams: wish("SET_TEMP_FILTER_PARAMS", "filterParams"),
  setHiringTab: wish("SET_HIRING_TAB", "hiringTab"),
  setGigCard: wish("SET_GIG_CARD", "gigCard"),
};

export const NavigationActions = { ...wishes, closeToast: createAction("CLOSE_TOAST") };

export const navigation = createReducer(nothing, (on) =>
  on
    .addCase(NavigationActions.closeToast, (state) => {
      state.waitlistedGigId = null;
    })
    .addCase(GigActions.addToWaitlist.success, (state, { payload }) => {
      state.waitlistedGigId = payload.shiftId;
    })
    .addCase(OfferActions.invalidateOffers, (state) => {
      state.filterParams = null;
    })
    .addMatcher(isAnyOf(...Object.values(wishes)), (state, { payload }) =>
      Object.assign(state, payload),
    ),
);
