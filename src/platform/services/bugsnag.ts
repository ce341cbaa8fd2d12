import Bugsnag, { type Breadcrumb } from "@bugsnag/expo";
import type { Service } from "./messages";

/** A crash is reported with the last requests. What follows their path can reset a password, or name somebody. */
function cutQuery({ metadata }: Breadcrumb) {
  if (typeof metadata.url === "string") metadata.url = metadata.url.split("?")[0];
}

export const startBugsnag = (apiKey: string): Service => ({
  "bugsnag start": () => Bugsnag.start({ apiKey, onBreadcrumb: cutQuery }),
  "bugsnag identify"({ id, name, email }) {
    // Development builds report no crashes.
    if (Bugsnag.isStarted()) Bugsnag.setUser(id, email, name);
  },
  "bugsnag logout"() {
    if (Bugsnag.isStarted()) Bugsnag.setUser();
  },
  "bugsnag error"({ message, stack }) {
    if (Bugsnag.isStarted()) Bugsnag.notify(Object.assign(new Error(message), { stack }));
  },
});
