import { settings } from "../build/configuration";
import type { PushData, PushHandlers } from "./types";

/** Firebase needs its own settings file in the build. Without it there are no pushes. */
const phone: typeof import("./phonePushes") | undefined =
  settings.SERVICE_KEYS.FIREBASE === undefined ? undefined : require("./phonePushes");

/** An app without pushes is better than none. */
function attempt<Result>(start: () => Result) {
  try {
    return start();
  } catch (failure) {
    console.error("Pushes can't start:", String(failure));
  }
}

/** Returns a function that ends everything. */
export const startPushes = (handlers: PushHandlers): (() => void) =>
  attempt(() => phone?.startPushes(handlers)) ?? (() => {});

export const showMessagesInBackground = () => attempt(() => phone?.showMessagesInBackground());

/** Cuts this phone off from what is still sent to the last user. Nothing if it has no new token yet. */
export const renewPushToken = async (isSignedIn: boolean): Promise<string | undefined> =>
  phone?.renewPushToken(isSignedIn);

/** The number on the app's icon. */
export const setBadge = (count: number) => phone?.setBadge(count);

export const removeDelivered = (id: string) => phone?.removeDelivered(id);

/** Shows a notification of the app's own. A tap on it opens `data`. */
export const notifyLocally = (title: string, body: string, data: PushData) =>
  phone?.notifyLocally(title, body, data);
