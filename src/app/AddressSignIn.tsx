import { type PropsWithChildren, useEffect, useState } from "react";
import { useSignIn } from "#/features/onboarding/useSignIn";
import { takeAddressSignIn } from "#/platform/addressSignIn";
import { storage } from "#/platform/storage";

/** In development the address of the page can say who is signed in; the app starts right after. */
export function AddressSignIn({ children }: PropsWithChildren) {
  const signIn = useSignIn();
  const [credentials, setCredentials] = useState(takeAddressSignIn);

  useEffect(() => {
    if (!credentials) return;
    signIn(credentials.email, credentials.password)
      // The mark of a worker who has reached the home before, without which no start restores one.
      .then(() => storage.set("approved", "true"))
      .then(() => setCredentials(null));
  }, [credentials, signIn]);

  return credentials ? null : children;
}
