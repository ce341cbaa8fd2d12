import { settings } from "../build/configuration";
import { device } from "../device/device";
import type { Message, Messages, Service } from "./messages";

const keys = settings.SERVICE_KEYS;
const amplitude = device.os === "ios" ? keys.AMPLITUDE_IOS : keys.AMPLITUDE_ANDROID;
const braze = device.os === "ios" ? keys.BRAZE_IOS : keys.BRAZE_ANDROID;
const segment = device.os === "ios" ? keys.SEGMENT_IOS : keys.SEGMENT_ANDROID;

/** Only the services with a key in the settings are loaded. */
const starts: (() => Service | "" | undefined)[] = [
  () => keys.BUGSNAG && require("./bugsnag").startBugsnag(keys.BUGSNAG),
  () => keys.FIREBASE && require("./crashlytics").startCrashlytics(),
  () => amplitude && require("./amplitude").startAmplitude(amplitude),
  () => segment && require("./segment").startSegment(segment),
  () => braze && require("./braze").startBraze(),
  () => keys.FACEBOOK && require("./facebook").startFacebook(),
  () => keys.BRANCH && require("./branch").startBranch(),
  () => keys.UXCAM && require("./recording").startRecording(keys.UXCAM),
];

let services: Service | undefined;

/** Reporting must never get in the way of the app, and one service not in the way of another. */
function attempt<Result>(what: string, run: () => Result): Result | undefined {
  try {
    return run();
  } catch (failure) {
    console.error(`${what}:`, String(failure));
  }
}

/** Tells a reporting service something. */
export function tell<M extends Message>(message: M, data: Messages[M]) {
  services ??= Object.assign({}, ...starts.map((start) => attempt("A reporting service", start)));
  attempt(message, () => services?.[message]?.(data));
}
