/*
 * Passes the `facebook` messages on to the SDK: identity and events to its event logger, a logout
 * to its login manager.
 */
import { AppEventsLogger, LoginManager } from "react-native-fbsdk-next";
import type { Service } from "./messages";

export const startFacebook = (): Service => ({
  "facebook identify"({ id, traits }) {
    AppEventsLogger.setUserID(id);
    // Of all the traits only these four are handed over.
    const { email, firstName, lastName, phone } = traits as Record<string, string | undefined>;
    AppEventsLogger.setUserData({ email, firstName, lastName, phone });
  },
  "facebook track": ({ event, properties }) => AppEventsLogger.logEvent(event, { properties }),
  "facebook logout": () => LoginManager.logOut(),
});
