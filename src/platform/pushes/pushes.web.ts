import { device } from "../device/device";
import { takeFromAddress } from "../links/takeFromAddress.web";
import { happen, isInBackground, onDevice } from "../simulator/simulator.web";
import type { PushData, PushHandlers } from "./types";

const tokenOf = (time: number) => `browser-${time.toString(36)}`;

/** The sandbox's page sends the pushes. `?push={"shiftId":"5"}` is the one that opened the app. */
export function startPushes({ onFcmToken, onOpened }: PushHandlers): () => void {
  onFcmToken(tokenOf(performance.timeOrigin));
  const launch = takeFromAddress("push");
  if (launch) onOpened(JSON.parse(launch));
  const subscriptions = [
    onDevice("tap", ({ data }) => onOpened(data)),
    onDevice("push", ({ text, data }) => {
      // To an open app Android leaves what arrives, and it shows only what somebody writes in the chat.
      const isShown = device.os === "ios" || isInBackground() || data.twi_message_type;
      if (isShown) notifyLocally("", text, data);
    }),
  ];
  return () => {
    for (const end of subscriptions) end();
  };
}

export const renewPushToken = async (_isSignedIn: boolean): Promise<string | undefined> =>
  tokenOf(Date.now());

export const setBadge = (_count: number) => {};

export const removeDelivered = (_id: string) => {};

/** Drawn at the head of the phone until it is tapped. */
export function notifyLocally(_title: string, body: string, data: PushData) {
  const banner = document.createElement("button");
  banner.textContent = body;
  banner.style.cssText =
    "position:fixed;top:30px;left:50%;width:340px;margin-left:-170px;padding:14px;border:0;border-radius:14px;background:#fff;box-shadow:0 4px 24px #0004;font:14px system-ui;text-align:left";
  banner.onclick = () => {
    banner.remove();
    happen({ name: "tap", event: { data } });
  };
  document.body.append(banner);
}
