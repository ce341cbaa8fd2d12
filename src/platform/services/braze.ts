/*
 * Passes the `braze` messages on to the Braze SDK: who the user is, their attributes, the push
 * token and events. No key is needed here.
 */
import Braze from "@braze/react-native-sdk";
import type { Service } from "./messages";

/** It has started with the app. */
export function startBraze(): Service {
  return {
    "braze identify": ({ id }) => Braze.changeUser(id),
    "braze attributes"({ firstName, lastName, email, phoneNumber, avatarImageUrl, username }) {
      // The attributes are partial. One that is missing or empty is skipped, so it doesn't
      // overwrite what Braze already holds.
      if (firstName) Braze.setFirstName(firstName);
      if (lastName) Braze.setLastName(lastName);
      if (email) Braze.setEmail(email);
      if (phoneNumber) Braze.setPhoneNumber(phoneNumber);
      if (avatarImageUrl) Braze.setCustomUserAttribute("avatarImageUrl", avatarImageUrl);
      if (username) Braze.setCustomUserAttribute("username", username);
    },
    "braze pushes": ({ token }) => Braze.registerPushToken(token),
    "braze track": ({ event, properties }) => Braze.logCustomEvent(event, properties),
  };
}
