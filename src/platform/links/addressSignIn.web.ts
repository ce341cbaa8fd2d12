import type { Credentials } from "./addressSignIn";

/**
 * Reads `?email=…&password=…` and removes it from the address, so that a reload keeps the session.
 */
export function takeAddressSignIn(): Credentials | null {
  const url = new URL(location.href);
  const email = url.searchParams.get("email");
  const password = url.searchParams.get("password");
  if (!email || !password) return null;
  url.searchParams.delete("email");
  url.searchParams.delete("password");
  history.replaceState(null, "", url);
  return { email, password };
}
