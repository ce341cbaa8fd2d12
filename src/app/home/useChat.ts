/*
 * Three effects hang on `ownUserId`: one starts the chat and starts it again at each return to the
 * app, one registers the phone's push token with the chat client, and one saves the Firebase
 * token.
 */
import { useEffect } from "react";
import { onAppState } from "#/platform/device/appState";
import { device } from "#/platform/device/device";
import { tell } from "#/platform/services/tell";
import { useAppDispatch, useIsImpersonation, useSharedState } from "#/state/hooks";
import { PushDeviceActions } from "#/state/pushDevices";
import { startChat } from "#/state/social/chat/startChat";

const isIPhone = device.os === "ios";

/**
 * Connects the signed-in user to the chat and to the pushes of this phone. A staff member who acts as
 * the user gets neither.
 */
export function useChat() {
  const dispatch = useAppDispatch();
  const userId = useSharedState(({ me }) => me.id);
  const client = useSharedState(({ chat }) => chat.chatClient);
  const { apnToken, fcmToken } = useSharedState(({ util }) => util);
  const isImpersonation = useIsImpersonation();
  // Null stops the three effects at their first check, so impersonation needs no test of its own
  // in them.
  const ownUserId = isImpersonation ? null : userId;

  useEffect(() => {
    if (!ownUserId) return;
    dispatch(startChat());
    return onAppState((state) => {
      if (state === "active") dispatch(startChat());
    });
  }, [dispatch, ownUserId]);

  // Token and client may arrive in any order; the effect runs again at each change and registers
  // once both are there.
  useEffect(() => {
    const token = isIPhone ? apnToken : fcmToken;
    if (ownUserId && token)
      client?.registerForPushes(isIPhone ? "apn" : "fcm", token).catch(console.error);
  }, [ownUserId, client, apnToken, fcmToken]);

  // Runs on iPhones too when they have an FCM token, although the chat is given the APNs one
  // there.
  useEffect(() => {
    if (!ownUserId || !fcmToken) return;
    dispatch(PushDeviceActions.saveDeviceToken(fcmToken));
    if (!isIPhone) tell("braze pushes", { token: fcmToken });
  }, [dispatch, ownUserId, fcmToken]);
}
