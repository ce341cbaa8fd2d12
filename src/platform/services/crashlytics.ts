/*
 * Tells Crashlytics whose crashes it reports. Identifying sets only the values that are present,
 * while a logout overwrites the id, name and email with empty texts.
 */
import { getCrashlytics, setAttributes, setUserId } from "@react-native-firebase/crashlytics";
import type { Service } from "./messages";

export const startCrashlytics = (): Service => ({
  "crashlytics identify"({ id, name, email }) {
    const crashlytics = getCrashlytics();
    if (id) setUserId(crashlytics, id);
    setAttributes(crashlytics, { ...(name && { name }), ...(email && { email }) });
  },
  "crashlytics logout"() {
    const crashlytics = getCrashlytics();
    setUserId(crashlytics, "");
    setAttributes(crashlytics, { name: "", email: "" });
  },
});
