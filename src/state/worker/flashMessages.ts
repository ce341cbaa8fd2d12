/*
 * Turns the outcome of a few requests into messages that a screen can show, kept apart by area. A
 * failure goes through `refused` under the area of its request, and adding a payment method
 * reports its success through `confirmed` as well. `clearFlashMessages` swaps the whole state for
 * an empty object, so it empties all areas at once.
 */
import { createReducer } from "@reduxjs/toolkit";
import { strings } from "#/strings/tableA";
import { clearFlashMessages, confirmed, type FlashMessages, refused } from "../flashMessages";
import { EarningsActions } from "./account/earnings";
import { ProfileActions } from "./account/profile";
import { SignInActions } from "./account/signIn";

type Area = "addMethod" | "socialLogin" | "createWorker" | "updateMe";
type State = FlashMessages<Area>;

/** What the last request left for a screen to say. */
export const flashMessages = createReducer({} as State, (on) =>
  on
    .addCase(clearFlashMessages, () => ({}))
    .addCase(
      EarningsActions.createPaymentMethod.success,
      confirmed("addMethod", strings.payment_method_successfully_added, strings.confirm),
    )
    .addCase(EarningsActions.createPaymentMethod.failure, refused("addMethod"))
    .addCase(SignInActions.socialLogin.failure, refused("socialLogin"))
    .addCase(SignInActions.createWorker.failure, refused("createWorker"))
    .addCase(ProfileActions.updateMe.failure, refused("updateMe")),
);
