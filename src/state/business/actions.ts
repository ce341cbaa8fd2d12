import { AddressBookActions } from "../addressBook";
import { WorkHistoryActions } from "../workHistory";
import { OrganizationActions } from "./account/organization";
import { SignInActions } from "./account/signIn";
import { TeamActions } from "./account/team";
import { BookingSettingActions } from "./locations/bookingSettings";
import { LocationActions } from "./locations/locations";
import { OnsiteContactActions } from "./locations/onsiteContacts";
import { RelationshipActions } from "./locations/relationships";
import { BillingAccountActions } from "./payments/billingAccounts";
import { ChargeMethodActions } from "./payments/chargeMethods";
import { PromotionActions } from "./payments/promotions";
import { BookingActions } from "./shifts/booking";
import { GigActions } from "./shifts/gigs";
import { MultidayShiftActions } from "./shifts/multidayShift";
import { NewGigActions } from "./shifts/newGig";
import { PriceActions } from "./shifts/prices";
import { RatingActions } from "./shifts/ratings";
import { ShiftCodesActions } from "./shifts/shiftCodes";
import { StandingShiftActions } from "./shifts/standingShifts";
import { TypeActions } from "./types";

/** The requests and local actions of the business app. */
export const BusinessActions = {
  ...SignInActions,
  ...AddressBookActions,
  ...OrganizationActions,
  ...TeamActions,
  ...WorkHistoryActions,
  ...TypeActions,
  ...LocationActions,
  ...BookingSettingActions,
  ...OnsiteContactActions,
  ...RelationshipActions,
  ...BillingAccountActions,
  ...ChargeMethodActions,
  ...PromotionActions,
  ...BookingActions,
  ...GigActions,
  ...StandingShiftActions,
  ...MultidayShiftActions,
  ...NewGigActions,
  ...PriceActions,
  ...RatingActions,
  ...ShiftCodesActions,
};
