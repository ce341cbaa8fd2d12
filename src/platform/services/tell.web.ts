import { clientName } from "../build/client";
import type { Message, Messages } from "./messages";

const SEND_EVERY_MS = 200;

let waiting: object[] = [];

function send(keepalive = false) {
  if (waiting.length === 0) return;
  const body = JSON.stringify(waiting);
  waiting = [];
  const headers = { "Content-Type": "application/json" };
  fetch("/control/reports", { method: "POST", headers, body, keepalive }).catch(() => {});
}

// What waits would be lost with the page.
addEventListener("pagehide", () => send(true));

/** The sandbox's page lists what the services would be told. */
export function tell<M extends Message>(message: M, data: Messages[M]) {
  if (waiting.length === 0) setTimeout(send, SEND_EVERY_MS);
  waiting.push({ at: new Date().toISOString(), app: clientName, message, data });
}
