import {
  deleteToken,
  getAPNSToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
} from "@react-native-firebase/messaging";
import * as Notifications from "expo-notifications";

import { device } from "../device";
import type { PushData, PushHandlers } from "./pushes";

/** The only channel: all notifications of the app are alike. */
const CHANNEL = "10";

/** Returns a function that ends everything. */
export function startPushes(handlers: PushHandlers): () => void {
  const messaging = getMessaging();
  const opened = createOnce(handlers.onOpened);
  if (device.os === "android") {
    Notifications.setNotificationChannelAsync(CHANNEL, {
      name: "default",
      importance: Notifications.AndroidImportance.HIGH,
    }).catch(console.error);
  }
  Notifications.requestPermissionsAsync()
    .then(async () => {
      const apnToken = device.os === "ios" ? await getAPNSToken(messaging) : null;
      if (apnToken) handlers.onApnToken(apnToken);
      handlers.onFcmToken(await getToken(messaging));
    })
    .catch(console.error);
  getInitialNotification(messaging)
    .then((message) => message && opened(message.messageId, message.data))
    .catch(console.error);
  const local = Notifications.getLastNotificationResponse()?.notification.request;
  if (local) opened(local.identifier, local.content.data);

  const subscriptions = [
    onTokenRefresh(messaging, handlers.onFcmToken),
    onNotificationOpenedApp(messaging, ({ messageId, data }) => opened(messageId, data)),
    onMessage(messaging, ({ data }) => handlers.onReceived(data as PushData)),
  ];
  const responses = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    opened(notification.request.identifier, notification.request.content.data),
  );
  return () => {
    for (const end of subscriptions) end();
    responses.remove();
  };
}

/** One tap can be reported twice, by the answer at the start and by the listener. */
function createOnce(onOpened: PushHandlers["onOpened"]) {
  let last: string | undefined;
  return (id: string | undefined, data: unknown) => {
    if (id !== undefined && id === last) return;
    last = id;
    onOpened((data ?? {}) as PushData);
  };
}

/** Cuts this phone off from what is still sent to the last user, and asks for a token of its own. */
export async function renewPushToken(): Promise<string> {
  const messaging = getMessaging();
  await deleteToken(messaging);
  return getToken(messaging);
}

export const setBadge = (count: number) => {
  Notifications.setBadgeCountAsync(count).catch(console.error);
};

export const removeDelivered = (id: string) => {
  Notifications.dismissNotificationAsync(id).catch(console.error);
};

/** Shows a notification of the app's own. A tap on it opens `data`. */
export const notifyLocally = (title: string, body: string, data: PushData) => {
  Notifications.scheduleNotificationAsync({
    content: { title, body, data, sound: "default" },
    trigger: { channelId: CHANNEL },
  }).catch(console.error);
};
