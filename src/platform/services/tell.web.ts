import { clientName } from "../client";
import type { Message, Messages } from "./messages";

/** The sandbox's page lists what the services would be told. */
export function tell<M extends Message>(message: M, data: Messages[M]) {
  fetch("/control/report", {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ app: clientName, message, data }),
    keepalive: true,
  }).catch(() => {});
}
