import type { Credentials } from "./addressSignIn";
import { takeFromAddress } from "./takeFromAddress.web";

/** `?email=…&password=…` signs in. A reload keeps the session. */
export function takeAddressSignIn(): Credentials | null {
  const email = takeFromAddress("email");
  const password = takeFromAddress("password");
  return email && password ? { email, password } : null;
}
