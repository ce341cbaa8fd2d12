/*
 * Asks the page's own server for a referral link on behalf of the running app.
 */
import { isProApp } from "../build/client";

/** The sandbox makes them. */
export async function makeReferralLink(ref: string): Promise<string> {
  const answer = await fetch("/control/short-link", {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ app: isProApp ? "worker" : "business", ref }),
  });
  // `fetch` doesn't reject on an error status, so this must.
  if (!answer.ok) throw new Error(`The link service answered ${answer.status}.`);
  return (await answer.json()).url;
}
