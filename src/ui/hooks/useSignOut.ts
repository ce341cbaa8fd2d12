import { navigate } from "#/navigation/navigation";
import { useAppDispatch } from "#/state/hooks";
import { signOut } from "#/state/signOut";

/** Signs out and shows the first screen of the signed-out app. */
export function useSignOut() {
  const dispatch = useAppDispatch();
  return async () => {
    await dispatch(signOut());
    navigate("Tutorial", { fromHome: true });
  };
}
