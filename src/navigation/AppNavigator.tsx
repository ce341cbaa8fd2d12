import {
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { colors } from "#/domain/constants/colors";
import { onBackKey } from "#/platform/device/backKey";
import { setPageTitle } from "#/platform/views/pageTitle";
import { drawingOf } from "./drawing";
import { container, goBack, onReady, setTree } from "./navigation";
import type { Switch } from "./tree";

type Props = {
  tree: Switch;
  /** Called with the name of the deepest route on screen whenever it changes. */
  onRouteChange: (name: string) => void;
};

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.white },
};

/** All screens of the running app. */
export function AppNavigator({ tree, onRouteChange }: Props) {
  setTree(tree);
  useEffect(() => onBackKey(goBack), []);
  const shown = useRef<string>(tree.initial);
  function tellRoute(state: AnyState | undefined) {
    const name = getActiveRouteName(state) ?? "";
    if (name !== shown.current) onRouteChange(name);
    setPageTitle(name);
    shown.current = name;
  }
  const Drawing = drawingOf(tree);
  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={onReady}
      onStateChange={tellRoute}
    >
      <Drawing />
    </NavigationContainer>
  );
}

type AnyState = NavigationState | PartialState<NavigationState>;

export function getActiveRouteName(state: AnyState | undefined): string | null {
  const route = state?.routes[state.index ?? 0];
  return route ? (getActiveRouteName(route.state) ?? route.name) : null;
}
