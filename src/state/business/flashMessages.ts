/*
 * Turns the outcome of requests into messages, each stored under the area of the screen that shows
 * it. The cases written out here return a new state instead of editing the old one, so their
 * message also removes those of other areas. Some texts depend on the answer or the payload:
 * whether a saved location has a region, whether a contact got a user, and whether a whole series
 * was cancelled. A saved rating has no case; only its failure leaves a message.
 */
import { createReducer } from "@reduxjs/toolkit";
import { notServed } from "#/domain/booking/notServed";
import {
  clearFlashMessages,
  confirmed,
  errorMessage,
  type FlashMessage,
  type FlashMessages,
  refused,
  successMessage,
  unseenMessage,
} from "../flashMessages";
import type { BusinessTables } from "../schemas/business";
import type { Normalized } from "../schemas/normalize";
import { TeamActions } from "./account/team";
import { LocationActions } from "./locations/locations";
import { OnsiteContactActions } from "./locations/onsiteContacts";
import { ChargeMethodActions } from "./payments/chargeMethods";
import { BookingActions } from "./shifts/booking";
import { RatingActions } from "./shifts/ratings";
import { StandingShiftActions } from "./shifts/standingShifts";

/**
 * The keys under which messages are kept. Creating and updating a location share one, as do
 * cancelling a gig and ending a series, so the later outcome takes the place of the earlier.
 */
type Area =
  | "addMethod"
  | "verifyPlaid"
  | "onsiteContact"
  | "location"
  | "review"
  | "gigDetails"
  | "inviteOrgUser";

/**
 * Widens one area of the general shape. The flag is optional: cancelling a single gig leaves it
 * out, and only `endedSeries` sets it.
 */
type State = FlashMessages<Area> & {
  /** With `recurrence`, the fake shifts of the series have to go too. */
  gigDetails?: FlashMessage & { recurrence?: boolean };
};

/**
 * Shown when a location can't be created or updated. Those two cases ignore the error of the
 * failed request.
 */
const WENT_WRONG = "Something went wrong. Please try again.";

/** What the last booking, payment, location or contact request left for a screen to say. */
export const flashMessages = createReducer({} as State, (on) =>
  on
    .addCase(clearFlashMessages, () => ({}))

    .addCase(TeamActions.inviteOrgUser.failure, refused("inviteOrgUser"))

    .addCase(
      ChargeMethodActions.createChargeMethod.success,
      confirmed("addMethod", "Payment method successfully added!", "Confirmed"),
    )
    .addCase(ChargeMethodActions.createChargeMethod.failure, refused("addMethod"))
    .addCase(
      ChargeMethodActions.verifyOrganizationPlaidAccount.success,
      confirmed("verifyPlaid", "Payment method successfully added!", "Confirmed"),
    )
    .addCase(ChargeMethodActions.verifyOrganizationPlaidAccount.failure, () => ({
      verifyPlaid: errorMessage(
        "Sorry, We were not able to verify your bank account through Plaid. Please try again.",
      ),
    }))

    .addCase(LocationActions.createNewLocation.success, (_, { response }) =>
      savedLocation(response, "You have successfully created this location!"),
    )
    .addCase(LocationActions.updateLocation.success, (_, { response }) =>
      savedLocation(response, "You have successfully updated this location!"),
    )
    .addCase(LocationActions.createNewLocation.failure, () => ({
      location: errorMessage(WENT_WRONG),
    }))
    .addCase(LocationActions.updateLocation.failure, () => ({
      location: errorMessage(WENT_WRONG),
    }))

    .addCase(
      OnsiteContactActions.createLocationOnsiteContact.success,
      (_, { payload, response }) => ({
        onsiteContact: successMessage(
          payload.createOrgUser && !response.userId
            ? "Created on-site contact, but user already has account on Kelvo! Could not add them as location contact!"
            : "Created on-site contact!",
          "Confirmed",
        ),
      }),
    )
    .addCase(OnsiteContactActions.createLocationOnsiteContact.failure, refused("onsiteContact"))
    .addCase(
      OnsiteContactActions.updateOrganizationOnsiteContact.success,
      confirmed("onsiteContact", "On-site contact has been updated successfully!", "Confirmed"),
    )
    .addCase(OnsiteContactActions.updateOrganizationOnsiteContact.failure, refused("onsiteContact"))

    .addCase(BookingActions.cancelGig.success, (_, { payload }) =>
      payload.isSeries
        ? endedSeries()
        : { gigDetails: unseenMessage("Ok, we've cancelled the gig.") },
    )
    .addCase(BookingActions.cancelGig.failure, refused("gigDetails"))
    .addCase(StandingShiftActions.updateLocationRecurringShift.success, () => endedSeries())
    .addCase(StandingShiftActions.updateLocationRecurringShift.failure, refused("gigDetails"))

    .addCase(RatingActions.createShiftRating.failure, refused("review")),
);

/**
 * Two ways lead here: cancelling a gig with `isSeries` in the payload, and a successful update of
 * a recurring shift. Both must set the flag, so they share this function.
 */
function endedSeries(): State {
  const message = unseenMessage("OK, we've canceled this set of the standing shifts.");
  return { gigDetails: { ...message, recurrence: true } };
}

/**
 * Chooses the text after a location was created or updated. `result` is the id under which the
 * answer holds the saved location. If location 12 comes back with `regionId: 3`, the caller's
 * message shows; with `regionId: null` it is `notServed`. That is still a success message, since
 * the location was saved either way.
 */
function savedLocation({ entities, result }: Normalized<BusinessTables>, message: string): State {
  // A location missing from the answer, or one without a region id, counts as not served, and so
  // does an id of 0.
  const isServed = Boolean(entities.locations?.[result]?.regionId);
  return { location: successMessage(isServed ? message : notServed, "Confirmed") };
}
