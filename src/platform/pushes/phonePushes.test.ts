import * as Notifications from "expo-notifications";
import { startPushes } from "./phonePushes";
import type { PushData } from "./types";

jest.mock("@react-native-firebase/messaging", () => ({
  getMessaging: () => ({}),
  getToken: async () => "token",
  getAPNSToken: async () => null,
  onMessage: () => () => {},
  onTokenRefresh: () => () => {},
}));

jest.mock("expo-notifications", () => ({
  setNotificationHandler() {},
  requestPermissionsAsync: async () => ({}),
  getLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
}));

type Tap = Notifications.NotificationResponse;

const tap = (identifier: string, request: object) =>
  ({ notification: { request: { identifier, trigger: null, content: {}, ...request } } }) as Tap;

test("each tapped notification opens once, whoever sent it", () => {
  const opened: PushData[] = [];
  const launch = tap("1", { content: { data: { shiftId: "5" } } });
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(launch);
  const listen = jest.mocked(Notifications.addNotificationResponseReceivedListener);

  startPushes({
    onApnToken() {},
    onFcmToken() {},
    onReceived() {},
    onOpened: (data) => opened.push(data),
  });
  const report = listen.mock.calls[0]?.[0];
  report?.(launch);
  // On an iPhone the chat service sends its pushes past Firebase.
  const payload = { channel_sid: "CH1" };
  report?.(tap("2", { trigger: { type: "push", payload }, content: { data: null } }));
  expect(opened).toEqual([{ shiftId: "5" }, payload]);
});
