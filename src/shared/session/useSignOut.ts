import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { navigate } from "#/navigation/navigation";
import { isProApp } from "#/platform/build/client";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { signOut } from "#/state/signOut";
import { closeDialogs } from "#/ui/dialogs/dialogs";

type Person = { email?: string; firstName?: string; lastName?: string; phone?: string | null };

/**
 * Signs out and shows the first screen of the signed-out app. `scene` is where the user did it; who never
 * got into the app isn't counted.
 */
export function useSignOut(scene?: "homeScene" | "moreScene") {
  const dispatch = useAppDispatch();
  const me: Person = useSharedState((state) => state.me);
  return async () => {
    const { email, firstName, lastName, phone } = me;
    if (scene) {
      KelvoAnalytics.track(
        "signOut",
        isProApp ? { scene, email, firstName, lastName, phone } : { view: scene },
      );
    }
    KelvoAnalytics.reset();
    await dispatch(signOut());
    closeDialogs();
    navigate("Tutorial", { fromHome: true });
  };
}
