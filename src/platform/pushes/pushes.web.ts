import { onDevice } from "../simulator.web";
import type { PushData, PushHandlers } from "./pushes";

let handlers: PushHandlers | undefined;

const tokenOf = (time: number) => `browser-${time.toString(36)}`;

/** The sandbox's page sends the pushes. `?push={"shiftId":"5"}` is the one that opened the app. */
export function startPushes(given: PushHandlers): () => void {
  handlers = given;
  given.onFcmToken(tokenOf(performance.timeOrigin));
  const url = new URL(location.href);
  const launch = url.searchParams.get("push");
  if (launch) {
    url.searchParams.delete("push");
    history.replaceState(null, "", url);
    given.onOpened(JSON.parse(launch));
  }
  const end = onDevice("push", ({ data, isOpened }) =>
    isOpened ? given.onOpened(data) : given.onReceived(data),
  );
  return () => {
    handlers = undefined;
    end();
  };
}

export const renewPushToken = async (): Promise<string | undefined> => tokenOf(Date.now());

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
    handlers?.onOpened(data);
  };
  document.body.append(banner);
}
