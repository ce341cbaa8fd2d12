import { type PropsWithChildren, useEffect, useState } from "react";
import { useSignIn } from "#/features/onboarding/useSignIn";
import { type Credentials, takeAddressSignIn } from "#/platform/links/addressSignIn";
import { storage } from "#/platform/storage/storage";
import { isSuccess } from "#/state/api/call";
import { notifyFailure } from "#/ui/dialogs/notify";

/** In development the page address can say who is signed in. The app starts right after. */
export function AddressSignIn({ children }: PropsWithChildren) {
  const signIn = useSignIn();
  const [credentials] = useState(takeAddressSignIn);
  const [isReady, setIsReady] = useState(!credentials);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, before the app starts.
  useEffect(() => {
    async function start({ email, password, isApplying }: Credentials) {
      const result = await signIn(email, password);
      if (!isSuccess(result)) notifyFailure(result.error);
      // With this mark the splash leads home.
      else if (!isApplying) await storage.set("approved", "true");
      setIsReady(true);
    }
    if (credentials) start(credentials);
  }, []);

  return isReady ? children : null;
}
