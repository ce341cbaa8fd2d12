import { isProApp } from "./client";

/** What the sandbox's page can make happen to the phone that a browser simulates. */
export type DeviceEvents = {
  /** A push notification arrives, or the user taps it. */
  push: { data: Record<string, string>; isOpened: boolean };
  /** A link opens the app while it runs. */
  url: { url: string };
  /** An attribution link was clicked. */
  branch: { params: Record<string, unknown> };
  appState: { state: "active" | "inactive" | "background" };
  position: { lat: number; lng: number };
};

let source: EventSource | undefined;

/** Returns an unsubscribe function. */
export function onDevice<Name extends keyof DeviceEvents>(
  name: Name,
  listener: (event: DeviceEvents[Name]) => void,
): () => void {
  source ??= new EventSource(`/control/device?app=${isProApp ? "worker" : "business"}`);
  const current = source;
  const onMessage = (message: MessageEvent) => listener(JSON.parse(message.data));
  current.addEventListener(name, onMessage);
  return () => current.removeEventListener(name, onMessage);
}
