/*
 * Merges device, app and time zone into one object. The device id and the user agent are asked for
 * once, at import; the zone is read on each call.
 */
import { appInfo } from "#/platform/build/appInfo";
import { device } from "#/platform/device/device";
import { deviceFacts, getUniqueDeviceId, getUserAgent } from "#/platform/device/deviceFacts";
import { deviceTimeZone } from "#/platform/device/timeZone";

const constant = Promise.all([getUniqueDeviceId(), getUserAgent()]);

/** The phone and the app, as every report describes them. */
export async function getContext() {
  const [uniqueId, userAgent] = await constant;
  const { buildNumber, deviceLocale, deviceCountry, ...facts } = deviceFacts;
  const context = {
    ...facts,
    bundleId: appInfo.bundleId,
    appVersion: appInfo.version,
    buildNumber,
    deviceLocale,
    deviceCountry,
    timezone: deviceTimeZone(),
    ...(device.os === "ios" ? { idfv: uniqueId } : { androidId: uniqueId }),
  };
  // `userAgent` stays apart because callers place it differently: inside the context for Segment,
  // beside its fields for Amplitude.
  return { context, userAgent };
}
