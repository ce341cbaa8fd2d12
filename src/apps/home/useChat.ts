import { useEffect, useRef } from "react";
import { onAppState } from "#/platform/device/appState";
import { device } from "#/platform/device/device";
import { tell } from "#/platform/services/tell";
import { nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useIsImpersonation, useSharedState } from "#/state/hooks";
import { PushDeviceActions } from "#/state/pushDevices";
import { endOldPushes } from "#/state/signOut";
import { unreachable } from "#/state/social/chat/conversation";
import { startChat } from "#/state/social/chat/startChat";
import { useAsk } from "#/ui/hooks/useAsk";

const isIPhone = device.os === "ios";

/**
 * While the chat refuses or is down, all phones go on asking. So each waits longer: for the second turn, the
 * fourth, and then for every eighth, which is once in 80 seconds.
 */
const isDue = (turn: number) => [1, 2, 4].includes(turn) || turn % 8 === 0;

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
  const ownUserId = isImpersonation ? null : userId;

  const turn = useRef(0);
  async function connect() {
    turn.current += 1;
    return isDue(turn.current) && (await dispatch(startChat())) ? nothingToAsk : unreachable();
  }
  useAsk(ownUserId ? [connect] : [], ownUserId ?? 0);
  useAsk(ownUserId ? [() => dispatch(endOldPushes())] : [], ownUserId ?? 0);
  useEffect(() => {
    if (!ownUserId) return;
    // The token may have expired meanwhile.
    return onAppState((state) => {
      if (state === "active") dispatch(startChat());
    });
  }, [dispatch, ownUserId]);

  // Chat and campaigns reach an iPhone past Firebase.
  const token = isIPhone ? apnToken : fcmToken;
  useEffect(() => {
    if (!ownUserId || !client || !token) return;
    const register = () =>
      client.registerForPushes(isIPhone ? "apn" : "fcm", token).catch(console.error);
    register();
    // One that got lost would leave the phone silent until the next start.
    return onAppState((state) => {
      if (state === "active") register();
    });
  }, [ownUserId, client, token]);
  useEffect(() => {
    if (ownUserId && token) tell("braze pushes", { token });
  }, [ownUserId, token]);

  const receiver = ownUserId && fcmToken ? `${ownUserId} ${fcmToken}` : "";
  useAsk(receiver ? [() => dispatch(PushDeviceActions.saveDeviceToken(fcmToken))] : [], receiver);
  useEffect(() => {
    if (!receiver) return;
    // A sign-out on another phone takes this one off the servers' list, too.
    return onAppState((state) => {
      if (state === "active") dispatch(PushDeviceActions.saveDeviceToken(fcmToken));
    });
  }, [dispatch, receiver, fcmToken]);
}
