/*
 * Plays the link service in a browser: sessions come from the simulator's events, the install's
 * parameters from the page address, and short links from a request to the page's own server.
 */
import { isProApp } from "../build/client";
import { onDevice } from "../simulator/simulator.web";
import type { BranchParams } from "./branch";
import { getQuery } from "./query";

export const getReferringParams = async (): Promise<BranchParams> => ({});

/** With `?ref=DANA20` in the page address the app was installed through that referral. */
export async function getInstallParams(): Promise<BranchParams> {
  const ref = getQuery("ref");
  // `?ref=` still gives an empty `ref`; only a missing name gives no parameters.
  return ref === null ? {} : { ref };
}

export const onBranchSession = (listener: (params: BranchParams) => void) =>
  onDevice("branch", ({ params }) => listener(params));

/** The sandbox makes them. */
export async function makeReferralLink(ref: string): Promise<string> {
  const answer = await fetch("/control/short-link", {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ app: isProApp ? "worker" : "business", ref }),
  });
  // `fetch` doesn't reject on an error status, so it becomes a failure here.
  if (!answer.ok) throw new Error(`The link service answered ${answer.status}.`);
  return (await answer.json()).url;
}
