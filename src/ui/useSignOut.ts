import { navigate } from "#/navigation/navigation";
import { useAppDispatch } from "#/state/hooks";
import { signOut } from "#/state/signOut";

/** Signs out and leads to the first screen of whoever is signed out. */
export function useSignOut() {
  const dispatch = useAppDispatch();
  return async () => {
    await dispatch(signOut());
    navigate("Tutorial", { fromHome: true });
  };
}
