import { useEffect } from "react";
import { type ApiAction, isSignedOut } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { useSignOut } from "#/ui/hooks/useSignOut";

/** Signs out when the server has ended the session since the app last ran. */
export function useTokenCheck(getMe: () => ApiAction) {
  const dispatch = useAppDispatch();
  const signOut = useSignOut();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time the home is opened.
  useEffect(() => {
    dispatch(getMe()).then((result) => {
      if (isSignedOut(result)) signOut();
    });
  }, []);
}
