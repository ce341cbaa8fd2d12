import { useNavigation, useRoute } from "@react-navigation/native";
import { close } from "./navigation";
import type { RouteName, RouteParams } from "./routes";

/** The parameters of this screen, and the way to close it. */
export function useScreen<Name extends RouteName>(_name: Name) {
  const { key, params } = useRoute();
  const navigation = useNavigation();
  return {
    params: (params ?? {}) as Readonly<NonNullable<RouteParams[Name]>>,
    setParams: (changed: Partial<NonNullable<RouteParams[Name]>>) =>
      navigation.setParams(changed as never),
    /** Whether another screen can open beside this one. Some screens stand in several stacks. */
    canOpen: (name: RouteName) => navigation.getState()?.routeNames.includes(name) ?? false,
    /** For late answers: whether the user is still here, and not on a screen above. */
    isOnTop: () => navigation.isFocused(),
    /** Closes this very screen, even if another has opened above it. */
    goBack: () => {
      close(key);
    },
    /** Closes those beneath it too. */
    goBackBy: (steps: number) => {
      close(key, steps);
    },
  };
}
