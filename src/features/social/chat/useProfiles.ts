import { useEffect } from "react";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { UserActions } from "#/state/social/profiles";

/** So many fit into one request. */
const MOST = 19;
const AGAIN_AFTER_MS = 5_000;

/** Asks for the names and photos of these members until they are there: chats without names are all alike. */
export function useProfiles(ids: readonly string[]) {
  const dispatch = useAppDispatch();
  const all = [...ids].sort().join();

  useEffect(() => {
    let isOpen = true;
    async function ask(some: string[]) {
      while (isOpen && !isSuccess(await dispatch(UserActions.getProfiles(some)))) {
        await new Promise((done) => setTimeout(done, AGAIN_AFTER_MS));
      }
    }
    const left = all.split(",").filter(Boolean);
    while (left.length > 0) ask(left.splice(0, MOST));
    return () => {
      isOpen = false;
    };
  }, [dispatch, all]);
}
