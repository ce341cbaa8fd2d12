import * as Application from "expo-application";

/** The app as it is installed on this phone. */
export const appInfo = {
  version: Application.nativeApplicationVersion ?? "",
  bundleId: Application.applicationId ?? "",
};
