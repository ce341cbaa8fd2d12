import { isProApp } from "../build/client";
import type { Point } from "../location/point";
import { whenIdle } from "../startUp/whenIdle";

/** What can happen to the phone that a browser simulates. */
export type DeviceEvents = {
  /** A notification arrives. */
  push: { text: string; data: Record<string, string> };
  /** The user taps a notification. */
  tap: { data: Record<string, string | undefined> };
  /** A link opens the app while it runs. */
  url: { url: string };
  /** An attribution link was clicked. */
  branch: { params: Record<string, unknown> };
  appState: { state: "active" | "inactive" | "background" };
  position: Point;
};

type Happening = { [Name in keyof DeviceEvents]: { name: Name; event: DeviceEvents[Name] } };

const phone = new EventTarget();
let isAway = false;

export const isInBackground = () => isAway;

/** Makes something happen to the phone. Whatever the user opens brings the app back first. */
export function happen({ name, event }: Happening[keyof DeviceEvents]) {
  if (name === "appState") isAway = event.state !== "active";
  else if (isAway && (name === "tap" || name === "url" || name === "branch")) {
    happen({ name: "appState", event: { state: "active" } });
  }
  phone.dispatchEvent(new CustomEvent(name, { detail: event }));
}

/** The sandbox's page makes things happen too. */
function connect() {
  const app = isProApp ? "worker" : "business";
  const socket = new WebSocket(
    `${location.origin.replace(/^http/, "ws")}/control/device?app=${app}`,
  );
  socket.onmessage = ({ data }) => happen(JSON.parse(data));
  socket.onclose = () => setTimeout(connect, 1000);
}

let isConnected = false;

/** Returns an unsubscribe function. */
export function onDevice<Name extends keyof DeviceEvents>(
  name: Name,
  listener: (event: DeviceEvents[Name]) => void,
): () => void {
  if (!isConnected) whenIdle().then(connect);
  isConnected = true;
  const hear = (event: Event) => listener((event as CustomEvent).detail);
  phone.addEventListener(name, hear);
  return () => phone.removeEventListener(name, hear);
}

/** The sandbox knows where the phone is, and whether the app may know it too. */
export async function getLocation(): Promise<Point & { status: "granted" | "denied" }> {
  return (await fetch("/control/location")).json();
}

export type Permission = "location" | "camera" | "photos" | "contacts";

/** The sandbox's page gives and takes the app's permissions. */
export async function isAllowed(permission: Permission): Promise<boolean> {
  return (await (await fetch("/control/permissions")).json())[permission];
}
