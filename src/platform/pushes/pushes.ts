import { settings } from "../build/configuration";

/** What a push says about itself, all as texts. */
export type PushData = Record<string, string | undefined>;

export type PushHandlers = {
  /** The token of Apple's own service. Only iPhones have one. */
  onApnToken: (token: string) => void;
  /** The token of Firebase, on both systems. */
  onFcmToken: (token: string) => void;
  /** The user opened a notification, or it opened the app. */
  onOpened: (data: PushData) => void;
  /** A push arrived while the app is open. */
  onReceived: (data: PushData) => void;
};

/** Firebase needs its own settings file in the build. Without it there are no pushes. */
const phone: typeof import("./phonePushes") | undefined =
  settings.SERVICE_KEYS.FIREBASE === undefined ? undefined : require("./phonePushes");

/** Returns a function that ends everything. */
export const startPushes = (handlers: PushHandlers): (() => void) =>
  phone?.startPushes(handlers) ?? (() => {});

/** Cuts this phone off from what is still sent to the last user, and asks for a token of its own. */
export const renewPushToken = async (): Promise<string | undefined> => phone?.renewPushToken();

/** The number on the app's icon. */
export const setBadge = (count: number) => phone?.setBadge(count);

export const removeDelivered = (id: string) => phone?.removeDelivered(id);

/** Shows a notification of the app's own. A tap on it opens `data`. */
export const notifyLocally = (title: string, body: string, data: PushData) =>
  phone?.notifyLocally(title, body, data);
