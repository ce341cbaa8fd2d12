import { createReducer } from "@reduxjs/toolkit";
import { strings } from "#/strings/tableA";
import {
  clearFlashMessages,
  confirmed,
  errorMessage,
  type FlashMessages,
  refused,
  unseenMessage,
} from "../flashMessages";
import { EarningsActions } from "./account/earnings";
import { ProfileActions } from "./account/profile";
import { SignInActions } from "./account/signIn";
import { OfferActions } from "./gigs/offers";
import { ShiftDayActions } from "./gigs/shiftDay";

type Area = "gigDetails" | "review" | "addMethod" | "socialLogin" | "createWorker" | "updateMe";
type State = FlashMessages<Area>;

/** What the last request left for a screen to say. */
export const flashMessages = createReducer({} as State, (on) =>
  on
    .addCase(clearFlashMessages, () => ({}))

    // The gig screen tells these two successes itself, and a gig that another Pro took.
    .addCase(OfferActions.acceptOffer.success, () => ({
      gigDetails: unseenMessage(strings.you_have_accepted_this_gig, strings.confirmed),
    }))
    .addCase(ShiftDayActions.postReview.success, () => ({
      review: unseenMessage(strings.thanks_for_give_feedback, strings.review_submitted),
    }))
    .addCase(OfferActions.acceptOffer.failure, (_, { error, errorCode }) => ({
      gigDetails: { ...errorMessage(error), visible: errorCode !== 403 },
    }))

    .addCase(
      OfferActions.unacceptOffer.success,
      confirmed("gigDetails", strings.you_have_canceled_this_gig, strings.confirmed),
    )
    .addCase(OfferActions.unacceptOffer.failure, refused("gigDetails"))
    .addCase(
      ShiftDayActions.confirm.success,
      confirmed("gigDetails", strings.thanks_for_confirming, strings.great),
    )
    .addCase(ShiftDayActions.confirm.failure, refused("gigDetails"))
    .addCase(ShiftDayActions.postReview.failure, refused("review"))

    .addCase(
      EarningsActions.createPaymentMethod.success,
      confirmed("addMethod", strings.payment_method_successfully_added, strings.confirm),
    )
    .addCase(EarningsActions.createPaymentMethod.failure, refused("addMethod"))
    .addCase(SignInActions.socialLogin.failure, refused("socialLogin"))
    .addCase(SignInActions.createWorker.failure, refused("createWorker"))
    .addCase(ProfileActions.updateMe.failure, refused("updateMe")),
);
