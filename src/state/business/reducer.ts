import { type Action, combineReducers } from "@reduxjs/toolkit";
import { addressBook } from "../addressBook";
import { impersonation } from "../impersonation";
import { router } from "../router";
import { isSignOut } from "../signOut";
import { socialSlices } from "../social/slices";
import { type UtilState, util, utilAfterSignOut } from "../util";
import { me } from "./account/me";
import { activatedShift } from "./account/organization";
import { SignInActions } from "./account/signIn";
import { orgUsers, userLocations } from "./account/team";
import { locationEntities, methodEntities, organizationEntities, typeEntities } from "./entities";
import { attires, preferences } from "./locations/bookingSettings";
import { areLocationsListed } from "./locations/locations";
import { contactInvitations, onsiteContacts } from "./locations/onsiteContacts";
import { blacklist, exclusiveWorkerCounts, pastPros } from "./locations/relationships";
import {
  billingAccountLocations,
  billingAccounts,
  defaultBillingAccountPaymentMethod,
} from "./payments/billingAccounts";
import { promoCodeEnums, promotions } from "./payments/promotions";
import { locationShifts } from "./shifts/booking";
import { gigs } from "./shifts/gigs";
import { multidayShift } from "./shifts/multidayShift";
import { newGig } from "./shifts/newGig";
import { w2Pricing } from "./shifts/prices";
import { ratings, shiftRatings } from "./shifts/ratings";
import { shiftCodes } from "./shifts/shiftCodes";

const slices = combineReducers({
  // Records by id.
  typeEntities,
  organizationEntities,
  locationEntities,
  methodEntities,

  me,
  impersonation,
  router,
  util: utilForWhoSignsIn,
  addressBook,

  // The business.
  areLocationsListed,
  orgUsers,
  activatedShift,
  billingAccounts,
  promotions,
  promoCodeEnums,

  // Its shifts.
  gigs,
  newGig,
  ratings,
  shiftCodes,

  // What was answered about one location, billing account, shift or teammate is kept under it.
  onsiteContacts,
  contactInvitations,
  locationShifts,
  preferences,
  attires,
  pastPros,
  blacklist,
  exclusiveWorkerCounts,
  w2Pricing,
  multidayShift,
  shiftRatings,
  userLocations,
  billingAccountLocations,
  defaultBillingAccountPaymentMethod,

  ...socialSlices,
});

export type BusinessAppState = ReturnType<typeof slices>;

export function businessRootReducer(state: BusinessAppState | undefined, action: Action) {
  return slices(state && isSignOut(action) ? survivingSignOut(state) : state, action);
}

/** The type tables are the same for everybody, and the phone and the current route haven't changed. */
const survivingSignOut = ({ typeEntities, router, util }: BusinessAppState) => ({
  typeEntities,
  router,
  util: utilAfterSignOut(util),
});

/** A shift that a push named while nobody was signed in may belong to another business. */
function utilForWhoSignsIn(state: UtilState | undefined, action: Action) {
  const next = util(state, action);
  return action.type === SignInActions.login.success.type ? { ...next, pushShiftId: 0 } : next;
}
