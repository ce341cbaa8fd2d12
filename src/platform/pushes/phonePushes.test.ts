/*
 * Runs `phonePushes` against mocked messaging and notification modules, and checks that a tap is
 * passed on once and that a background chat message on Android is shown once. The mocks capture
 * the listener and the handler, which the tests then call as the system would. The second test
 * changes the shared `device` and `storage`, which matters to any test added after it.
 */
import { setBackgroundMessageHandler } from "@react-native-firebase/messaging";
import * as Notifications from "expo-notifications";
import { device } from "../device/device";
import { storage } from "../storage/storage";
import { showMessagesInBackground, startPushes } from "./phonePushes";
import type { PushData } from "./types";

jest.mock("@react-native-firebase/messaging", () => ({
  getMessaging: () => ({}),
  getToken: async () => "token",
  onMessage: () => () => {},
  onTokenRefresh: () => () => {},
  setBackgroundMessageHandler: jest.fn(),
}));

jest.mock("expo-notifications", () => ({
  setNotificationHandler() {},
  requestPermissionsAsync: async () => ({}),
  getLastNotificationResponse: () => mockLaunch,
  clearLastNotificationResponse() {
    mockLaunch = null;
  },
  addNotificationResponseReceivedListener: jest.fn(),
  addPushTokenListener: () => ({}),
  getDevicePushTokenAsync: async () => ({}),
  scheduleNotificationAsync: jest.fn(async () => ""),
}));

type Tap = Notifications.NotificationResponse;

/**
 * Jest lets a lifted mock factory use an outer variable only if its name starts with `mock`.
 */
let mockLaunch: Tap | null = null;

/**
 * `request` is spread last, so a test can replace the null trigger and the empty content.
 */
const tap = (identifier: string, request: object) =>
  ({ notification: { request: { identifier, trigger: null, content: {}, ...request } } }) as Tap;

test("each tapped notification opens once, whoever sent it", () => {
  const opened: PushData[] = [];
  const launch = tap("1", { content: { data: { shiftId: "5" } } });
  mockLaunch = launch;
  const listen = jest.mocked(Notifications.addNotificationResponseReceivedListener);

  const start = () =>
    startPushes({ onApnToken() {}, onFcmToken() {}, onOpened: (data) => opened.push(data) });
  start();
  const report = listen.mock.calls[0]?.[0];
  // The same tap again, now from the listener. It has the identifier "1" like the launch, so it is
  // dropped.
  report?.(launch);
  // On an iPhone the chat service sends its pushes past Firebase.
  const payload = { channel_sid: "CH1" };
  report?.(tap("2", { trigger: { type: "push", payload }, content: { data: null } }));
  // "Something went wrong": TRY AGAIN.
  start();
  // The second start adds nothing because the first tap cleared the launch answer. Its memory of
  // the last identifier is new, so it would otherwise open shift 5 again.
  expect(opened).toEqual([{ shiftId: "5" }, payload]);
});

test("on Android a chat message that arrives in the background shows once", async () => {
  // This comes first, because on another system `showMessagesInBackground` registers no handler.
  Object.assign(device, { os: "android" });
  showMessagesInBackground();
  const [, receive] = jest.mocked(setBackgroundMessageHandler).mock.calls[0] ?? [];
  const data = { twi_message_type: "twilio.conversations.new_message", twi_body: "Hi" };
  const message = { data, fcmOptions: {} };
  await receive?.(message);
  await receive?.({ ...message, notification: { body: "Hi" } });
  await receive?.({ ...message, data: { shiftId: "5" } });
  // Somebody has signed out, and the chat may not know it yet.
  await storage.set("getsOldPushes", "true");
  await receive?.(message);
  const show = jest.mocked(Notifications.scheduleNotificationAsync);
  // Only the first of four messages shows: the second has a `notification`, the third no
  // `twi_message_type`, and the fourth finds `getsOldPushes` set.
  expect(show.mock.calls.map(([{ content }]) => content.body)).toEqual(["Hi"]);
});
