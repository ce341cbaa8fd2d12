import { useEffect } from "react";
import { onAppState } from "#/platform/appState";
import { device } from "#/platform/device";
import { useAppDispatch, useSharedState } from "#/state/hooks";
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
  const isImpersonation = useSharedState(({ impersonation }) => impersonation.userId !== null);
  const ownUserId = isImpersonation ? null : userId;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new client is no reason to start again.
  useEffect(() => {
    if (!ownUserId) return;
    dispatch(startChat(ownUserId, client));
  }, [ownUserId]);

  useEffect(() => {
    if (!ownUserId) return;
    return onAppState((state) => {
      if (state === "active") dispatch(startChat(ownUserId, client));
    });
  }, [dispatch, ownUserId, client]);

  useEffect(() => {
    const token = isIPhone ? apnToken : fcmToken;
    if (ownUserId && token)
      client?.registerForPushes(isIPhone ? "apn" : "fcm", token).catch(console.error);
  }, [ownUserId, client, apnToken, fcmToken]);

  useEffect(() => {
    if (ownUserId && fcmToken) dispatch(PushDeviceActions.saveDeviceToken(fcmToken));
  }, [dispatch, ownUserId, fcmToken]);
}
