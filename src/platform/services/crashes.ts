import Bugsnag from "@bugsnag/js";
import { getCrashlytics, setAttributes, setUserId } from "@react-native-firebase/crashlytics";
import type { Service } from "./messages";

/** Its own native client can't be installed, so it hears only of errors in the app's code. */
export const startBugsnag = (apiKey: string): Service => ({
  "bugsnag start": () => Bugsnag.start({ apiKey }),
  "bugsnag identify": ({ id, name, email }) => Bugsnag.setUser(id, email, name),
});

export const startCrashlytics = (): Service => ({
  "crashlytics identify"({ id, name, email }) {
    const crashlytics = getCrashlytics();
    if (id) setUserId(crashlytics, id);
    setAttributes(crashlytics, { ...(name && { name }), ...(email && { email }) });
  },
});
