import {
  deleteToken,
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from "@react-native-firebase/messaging";
import * as Notifications from "expo-notifications";
import { onAppState } from "../device/appState";
import { device } from "../device/device";
import { storage } from "../storage/storage";
import type { PushData, PushHandlers } from "./types";

/** All notifications of the app are alike, and name this channel. */
const CHANNEL = "10";

/** Where Firebase shows a push that names none. It would create this one itself, without a banner. */
const FALLBACK_CHANNEL = "fcm_fallback_notification_channel";

const createChannel = (id: string, name: string) =>
  Notifications.setNotificationChannelAsync(id, {
    name,
    importance: Notifications.AndroidImportance.HIGH,
  }).catch(console.error);

/** Without an answer nothing shows while the app is open. Its icon gets no number: the user is here. */
const showAll = async () => ({
  shouldShowBanner: true,
  shouldShowList: true,
  shouldPlaySound: true,
  shouldSetBadge: false,
});

/** Returns a function that ends everything. */
export function startPushes(handlers: PushHandlers): () => void {
  const messaging = getMessaging();
  Notifications.setNotificationHandler({ handleNotification: showAll });
  if (device.os === "android") {
    createChannel(CHANNEL, "default");
    createChannel(FALLBACK_CHANNEL, "other");
  }
  const askForToken = () => getToken(messaging).then(handlers.onFcmToken).catch(console.error);
  Notifications.requestPermissionsAsync().then(askForToken, console.error);

  // One tap can be reported twice, by the answer at the start and by the listener.
  let last: string | undefined;
  function open({ notification: { request } }: Notifications.NotificationResponse) {
    // Whoever starts the app anew after a failure must not land on the screen that has failed.
    Notifications.clearLastNotificationResponse();
    if (request.identifier === last) return;
    last = request.identifier;
    handlers.onOpened(dataOf(request));
  }
  const launch = Notifications.getLastNotificationResponse();
  if (launch) open(launch);

  const responses = Notifications.addNotificationResponseReceivedListener(open);
  const subscriptions = [
    onTokenRefresh(messaging, handlers.onFcmToken),
    onMessage(messaging, showMessage),
    () => responses.remove(),
  ];
  if (device.os === "ios") {
    const tokens = Notifications.addPushTokenListener(({ data }) => handlers.onApnToken(data));
    subscriptions.push(() => tokens.remove());
    registerAtApple().catch(console.error);
  } else {
    // With campaigns Android tells Braze of a new token, and not us.
    subscriptions.push(onAppState((state) => void (state === "active" && askForToken())));
  }
  return () => {
    for (const end of subscriptions) end();
  };
}

/** The listener gets the answer too, however late it comes. */
async function registerAtApple() {
  if (!(await getsOldPushes())) await Notifications.getDevicePushTokenAsync();
}

/**
 * Android starts the script for a message that arrives in the background, and wants to know right then
 * who takes it.
 */
export function showMessagesInBackground() {
  if (device.os !== "android") return;
  setBackgroundMessageHandler(getMessaging(), async (message) => {
    // With a notification of its own the system has shown it.
    if (!message.notification) await showMessage(message);
  });
}

/** Android leaves it to the app to show what somebody writes in the chat. */
async function showMessage({ data = {} }: RemoteMessage) {
  const { twi_message_type: type, twi_body: text = "" } = data as PushData;
  if (!type || device.os !== "android" || (await getsOldPushes())) return;
  await notifyLocally(text, text, data as PushData);
}

/** An iPhone keeps what a server sent apart from the data of the app's own notifications. */
const dataOf = ({ trigger, content }: Notifications.NotificationRequest) =>
  ((trigger && "payload" in trigger && trigger.payload) || content.data || {}) as PushData;

const getsOldPushes = async () => (await storage.get("getsOldPushes")) !== null;

/**
 * Cuts this phone off from what is still sent to the last user, and asks for a token of its own. The chat
 * reaches iPhones by Apple's token, which no app can delete: they get nothing until somebody signs in.
 */
export async function renewPushToken(isSignedIn: boolean): Promise<string | undefined> {
  const isIPhone = device.os === "ios";
  // Otherwise the next user could read and open what stands there.
  if (!isSignedIn) await Notifications.dismissAllNotificationsAsync().catch(console.error);
  if (isIPhone && !isSignedIn) {
    await Notifications.unregisterForNotificationsAsync();
    return;
  }
  const messaging = getMessaging();
  await deleteToken(messaging);
  if (isIPhone) await Notifications.getDevicePushTokenAsync();
  return getToken(messaging);
}

export const setBadge = (count: number) => {
  Notifications.setBadgeCountAsync(count).catch(console.error);
};

export const removeDelivered = (id: string) => {
  Notifications.dismissNotificationAsync(id).catch(console.error);
};

/** Shows a notification of the app's own. A tap on it opens `data`. */
export const notifyLocally = (title: string, body: string, data: PushData) =>
  Notifications.scheduleNotificationAsync({
    content: { title, body, data, sound: "default" },
    trigger: { channelId: CHANNEL },
  }).catch(console.error);
