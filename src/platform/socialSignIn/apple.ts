import { AppleAuthenticationScope, signInAsync } from "expo-apple-authentication";
import type { AskProvider } from "./types";

const { EMAIL, FULL_NAME } = AppleAuthenticationScope;

/** Apple tells name and email only the first time, so our server gets the whole answer. */
export const askApple: AskProvider = () =>
  signInAsync({ requestedScopes: [EMAIL, FULL_NAME] }).then(
    (token) => ({ token, facts: {} }),
    (failure) => {
      if (failure.code === "ERR_REQUEST_CANCELED") return null;
      throw failure;
    },
  );
