/*
 * Gathers what the phone, its system and the installed build say about themselves. The facts are
 * read once, as the module loads, with an empty string for what is unknown; the id and the user
 * agent are asked for at each call.
 */
import * as Application from "expo-application";
import Constants from "expo-constants";
import * as Device from "expo-device";
import { getLocales } from "expo-localization";
import { device } from "./device";

/**
 * In the user's order of preference: `en-US` before `es-MX` gives the locale `en-US, es-MX` and
 * the country `US`.
 */
const locales = getLocales();

/** What reports say about the phone. */
export const deviceFacts = {
  model: Device.modelName ?? "",
  deviceId: Device.modelId ?? Device.modelName ?? "",
  deviceManufacturer: Device.manufacturer ?? "",
  deviceBrand: Device.brand ?? "",
  systemName: Device.osName ?? "",
  systemVersion: Device.osVersion ?? "",
  buildNumber: Application.nativeBuildVersion ?? "",
  deviceLocale: locales.map(({ languageTag }) => languageTag).join(", "),
  deviceCountry: locales[0]?.regionCode ?? "",
};

/** Stays the same until the app is removed from the phone. */
export const getUniqueDeviceId = async (): Promise<string> =>
  (device.os === "ios" ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ??
  "";

export const getUserAgent = async (): Promise<string | undefined> =>
  (await Constants.getWebViewUserAgentAsync()) ?? undefined;
