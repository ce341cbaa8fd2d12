/*
 * The version falls back to an empty string without an Expo config.
 */
import Constants from "expo-constants";
import { clientName } from "./client";

export const appInfo = {
  version: Constants.expoConfig?.version ?? "",
  bundleId: clientName,
};
