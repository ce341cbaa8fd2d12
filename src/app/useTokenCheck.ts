import { useEffect } from "react";
import { navigate } from "#/navigation/navigation";
import type { ApiAction } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { signOut } from "#/state/signOut";

/** A home asks for "me" when it opens, and leaves when the server has ended the session meanwhile. */
export function useTokenCheck(getMe: () => ApiAction) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    async function check() {
      const result = await dispatch(getMe());
      if (!("errorCode" in result) || result.errorCode !== 401) return;
      await dispatch(signOut());
      navigate("Tutorial", { fromHome: true });
    }
    check();
  }, [dispatch, getMe]);
}
