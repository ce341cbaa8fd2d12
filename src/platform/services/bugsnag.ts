import Bugsnag from "@bugsnag/expo";
import type { Service } from "./messages";

export const startBugsnag = (apiKey: string): Service => ({
  "bugsnag start": () => Bugsnag.start({ apiKey }),
  "bugsnag identify"({ id, name, email }) {
    // Development builds report no crashes.
    if (Bugsnag.isStarted()) Bugsnag.setUser(id, email, name);
  },
  "bugsnag error"({ message, stack }) {
    if (Bugsnag.isStarted()) Bugsnag.notify(Object.assign(new Error(message), { stack }));
  },
});
