import { clearCookies } from "#/platform/cookies";
import { storage } from "#/platform/storage";
import type { StorageKey } from "#/platform/storageKeys";

/**
 * A session is the stretch from one sign-in, sign-out or taking of a token to the next. Its signal is
 * aborted when it is over: requests that still hang then end, and what they bring back counts for
 * nothing. Otherwise a late answer would store a live token after a sign-out.
 */
let session = new AbortController();

export const currentSession = (): AbortSignal => session.signal;

export function startNewSession() {
  session.abort();
  session = new AbortController();
}

export const getAuthToken = () => storage.get("token");

/** Takes a token over from somewhere else. An empty one changes nothing. */
export async function setAuthToken(token: string | null | undefined) {
  if (!token) return;
  startNewSession();
  await storage.set("token", token);
}

/** Keeps the fresh token that an answer brought to the running session. */
export const rollAuthToken = (token: string) => storage.set("token", token);

export async function removeAuthToken() {
  startNewSession();
  await storage.remove("token");
}

/** Everything that this app keeps on the device, the session's cookie included. */
export async function clearAllDataInDeviceStorage() {
  startNewSession();
  await Promise.all([storage.clear(), clearCookies()]);
}

/** A member of the staff acting as a user. */
export type ImpersonationDetails = { userId: number; impersonatorUserId: number };

export const isImpersonation = (
  details: Partial<ImpersonationDetails> | null | undefined,
): details is ImpersonationDetails => Boolean(details?.userId && details.impersonatorUserId);

export async function setImpersonationDetails(details: Partial<ImpersonationDetails>) {
  if (isImpersonation(details)) {
    await storage.set("impersonationDetails", JSON.stringify(details));
  }
}

export async function getImpersonationDetails(): Promise<ImpersonationDetails | null> {
  const details = await getStored<ImpersonationDetails>("impersonationDetails");
  return isImpersonation(details) ? details : null;
}

export const removeImpersonationDetails = () => storage.remove("impersonationDetails");

/** A record kept as JSON. One that can't be read counts as absent. */
export async function getStored<Value>(key: StorageKey): Promise<Value | null> {
  const text = await storage.get(key);
  try {
    return text === null ? null : JSON.parse(text);
  } catch (failure) {
    console.error(`Device storage: "${key}" can't be read:`, String(failure));
    return null;
  }
}
