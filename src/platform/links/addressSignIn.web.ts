import type { Credentials } from "./addressSignIn";
import { takeFromAddress } from "./takeFromAddress.web";

/** `?email=…&password=…` signs in, with `&applying=true` on the way to an approval. A reload keeps the session. */
export function takeAddressSignIn(): Credentials | null {
  const email = takeFromAddress("email");
  const password = takeFromAddress("password");
  const isApplying = takeFromAddress("applying") !== null;
  return email && password ? { email, password, isApplying } : null;
}
