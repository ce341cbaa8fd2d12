import { device } from "./device";

export const deviceFacts = {
  model: "Browser",
  deviceId: "browser",
  deviceManufacturer: "",
  deviceBrand: "",
  systemName: device.os === "ios" ? "iOS" : "Android",
  systemVersion: "",
  buildNumber: "1",
  deviceLocale: navigator.languages.join(", "),
  deviceCountry: navigator.language.split("-")[1] ?? "",
};

/** One for each browser would need a place that a sign-out doesn't clear. */
export const getUniqueDeviceId = async (): Promise<string> => "browser";

export const getUserAgent = async (): Promise<string | undefined> => navigator.userAgent;
