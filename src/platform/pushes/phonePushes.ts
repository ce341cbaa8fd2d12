import {
  deleteToken,
  getAPNSToken,
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
} from "@react-native-firebase/messaging";
import * as Notifications from "expo-notifications";
import { device } from "../device/device";
import type { PushData, PushHandlers } from "./types";

/** The only channel: all notifications of the app are alike. */
const CHANNEL = "10";

/** Without an answer nothing shows while the app is open. */
const showAll = async () => ({
  shouldShowBanner: true,
  shouldShowList: true,
  shouldPlaySound: true,
  shouldSetBadge: true,
});

/** Returns a function that ends everything. */
export function startPushes(handlers: PushHandlers): () => void {
  const messaging = getMessaging();
  Notifications.setNotificationHandler({ handleNotification: showAll });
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

  // One tap can be reported twice, by the answer at the start and by the listener.
  let last: string | undefined;
  function open({ notification: { request } }: Notifications.NotificationResponse) {
    if (request.identifier === last) return;
    last = request.identifier;
    handlers.onOpened(dataOf(request));
  }
  const launch = Notifications.getLastNotificationResponse();
  if (launch) open(launch);

  const responses = Notifications.addNotificationResponseReceivedListener(open);
  const subscriptions = [
    onTokenRefresh(messaging, handlers.onFcmToken),
    onMessage(messaging, ({ data }) => handlers.onReceived(data as PushData)),
    () => responses.remove(),
  ];
  return () => {
    for (const end of subscriptions) end();
  };
}

/** An iPhone keeps what a server sent apart from the data of the app's own notifications. */
const dataOf = ({ trigger, content }: Notifications.NotificationRequest) =>
  ((trigger && "payload" in trigger && trigger.payload) || content.data || {}) as PushData;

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
