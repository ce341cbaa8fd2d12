import { clearCookies } from "#/platform/network/cookies";
import { storage } from "#/platform/storage/storage";
import type { StorageKey } from "#/platform/storage/storageKeys";

/**
 * A session lasts from one sign-in or sign-out to the next. When it is over, its signal is aborted:
 * requests that are still under way end, and whatever they bring back is ignored. Otherwise a late
 * answer could store a live token after a sign-out.
 */
let session = new AbortController();

export const currentSession = (): AbortSignal => session.signal;

export function startNewSession() {
  session.abort();
  session = new AbortController();
}

const doubters = new Set<() => void>();

/** Calls back when the servers refuse the token. The session may be over, but 401 has other meanings too. */
export function onTokenRefused(doubt: () => void) {
  doubters.add(doubt);
  return () => void doubters.delete(doubt);
}

export function doubtSession() {
  for (const doubt of doubters) doubt();
}

/**
 * The token, once the session has brought one. A full phone can't store it, and a key store can refuse to
 * read it for a moment: neither ends the session.
 */
let held: string | null = null;

async function storeToken(token: string) {
  held = token;
  await storage.set("token", token);
}

export const getAuthToken = async () => held ?? storage.get("token");

/** Answers that are under way can still bring another one, until a new session starts. */
export function removeAuthToken() {
  held = null;
  return storage.remove("token");
}

/** Starts a session with a token from elsewhere. An empty one changes nothing. */
export async function setAuthToken(token: string | null | undefined) {
  if (!token) return;
  startNewSession();
  await storeToken(token);
}

/** Stores the fresh token that an answer brought. The session goes on. */
export const rollAuthToken = storeToken;

/** Clears everything this app keeps on the device, including the session cookie. */
export async function clearAllDataInDeviceStorage() {
  startNewSession();
  held = null;
  await Promise.all([storage.clear(), clearCookies()]);
}

/** A staff member acting as a user. */
export type ImpersonationDetails = { userId: number; impersonatorUserId: number };

/** What a staff member's phone knows is theirs, and never becomes the user's. See `tellsOfPhone`. */
export const isImpersonation = (
  details: { [Name in keyof ImpersonationDetails]?: number | null } | null | undefined,
): details is ImpersonationDetails => Boolean(details?.userId && details.impersonatorUserId);

/** True once they are stored. */
export const setImpersonationDetails = (details: ImpersonationDetails) =>
  storage.set("impersonationDetails", JSON.stringify(details));

export async function getImpersonationDetails(): Promise<ImpersonationDetails | null> {
  const details = await getStored<ImpersonationDetails>("impersonationDetails");
  return isImpersonation(details) ? details : null;
}

export const removeImpersonationDetails = () => storage.remove("impersonationDetails");

/** Reads a record that was stored as JSON. If it can't be parsed, it counts as absent. */
export async function getStored<Value>(key: StorageKey): Promise<Value | null> {
  const text = await storage.get(key);
  try {
    return text === null ? null : JSON.parse(text);
  } catch (failure) {
    console.error(`Device storage: "${key}" can't be read:`, String(failure));
    return null;
  }
}

/** The page on which a worker has left their sign-up, or waits for the approval. Null for anybody else. */
export async function getUnfinishedSignUp(): Promise<number | null> {
  const isApproved = (await getStored("approved")) === true;
  return isApproved ? null : getStored<number>("registrationPage");
}
