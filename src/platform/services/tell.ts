import { settings } from "../build/configuration";
import { device } from "../device/device";
import type { Message, Messages, Service } from "./messages";

let services: Service | undefined;

/** Only the services with a key in the settings are loaded. */
function start(): Service {
  const keys = settings.SERVICE_KEYS;
  const amplitude = device.os === "ios" ? keys.AMPLITUDE_IOS : keys.AMPLITUDE_ANDROID;
  const segment = device.os === "ios" ? keys.SEGMENT_IOS : keys.SEGMENT_ANDROID;
  return {
    ...(amplitude && require("./amplitude").startAmplitude(amplitude)),
    ...(segment && require("./segment").startSegment(segment)),
    ...(keys.BRAZE && require("./braze").startBraze()),
    ...(keys.FACEBOOK && require("./facebook").startFacebook()),
    ...(keys.BRANCH && require("./branch").startBranch()),
    ...(keys.BUGSNAG && require("./crashes").startBugsnag(keys.BUGSNAG)),
    ...(keys.FIREBASE && require("./crashes").startCrashlytics()),
    ...(keys.UXCAM && require("./recording").startRecording(keys.UXCAM)),
  };
}

/** Tells a reporting service something. It must never get in the way of the app. */
export function tell<M extends Message>(message: M, data: Messages[M]) {
  try {
    services ??= start();
    services[message]?.(data);
  } catch (failure) {
    console.error(`${message}:`, String(failure));
  }
}
