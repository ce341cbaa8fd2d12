import { useNavigation, useRoute } from "@react-navigation/native";
import { close } from "./navigation";
import type { RouteName, RouteParams } from "./routes";

/** What a screen knows of itself: what it was opened with, and how to leave. */
export function useScreen<Name extends RouteName>(_name: Name) {
  const { key, params } = useRoute();
  const navigation = useNavigation();
  return {
    params: (params ?? {}) as Readonly<NonNullable<RouteParams[Name]>>,
    setParams: (changed: Partial<NonNullable<RouteParams[Name]>>) =>
      navigation.setParams(changed as never),
    /** Leaves this screen, also when another was opened over it meanwhile. */
    goBack: (steps?: number) => {
      close(key, steps);
    },
  };
}
