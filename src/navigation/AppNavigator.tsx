import {
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  NavigationContext,
  type NavigationState,
  type PartialState,
} from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { colors } from "#/domain/constants/colors";
import { hearBackKeyFirst, onBackKey } from "#/platform/device/backKey";
import { drawAtOnce } from "#/platform/views/drawAtOnce";
import { setPageTitle } from "#/platform/views/pageTitle";
import { drawingOf } from "./drawing";
import { container, goBack, onReady, setTree } from "./navigation";
import type { State } from "./search";
import type { Screen, Switch } from "./tree";

type Props = {
  tree: Switch;
  /** Called with the name of the deepest route on screen whenever it changes. */
  onRouteChange: (name: string) => void;
};

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.white },
};

/**
 * All screens of the running app. The first one only finds out where the user belongs, so it is drawn
 * alone, and the navigators come with what follows.
 */
export function AppNavigator({ tree, onRouteChange }: Props) {
  const [first, setFirst] = useState<State>();
  setTree(tree, first ? undefined : (state) => drawAtOnce(() => setFirst(state)));
  useEffect(() => onBackKey(goBack), []);
  // The navigation library listens too, and would leave a screen that has its own use of the key.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with `first` the navigators mount.
  useEffect(hearBackKeyFirst, [first]);
  const shown = useRef<string>(tree.initial);
  function tellRoute(state: AnyState | undefined) {
    const name = getActiveRouteName(state) ?? "";
    if (name !== shown.current) onRouteChange(name);
    setPageTitle(name);
    shown.current = name;
  }
  if (!first) {
    const First = drawingOf(tree.routes[tree.initial] as Screen);
    return (
      <NavigationContext.Provider value={alone}>
        <First />
      </NavigationContext.Provider>
    );
  }
  const Drawing = drawingOf(tree);
  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      documentTitle={{ enabled: false }}
      initialState={first as InitialState}
      onReady={() => {
        tellRoute(container.getRootState());
        onReady();
      }}
      onStateChange={tellRoute}
    >
      <Drawing />
    </NavigationContainer>
  );
}

/** What a screen without navigators can ask. */
const alone = { isFocused: () => true, addListener: () => () => {} } as never;

type AnyState = NavigationState | PartialState<NavigationState>;

export function getActiveRouteName(state: AnyState | undefined): string | null {
  const route = state?.routes[state.index ?? 0];
  return route ? (getActiveRouteName(route.state) ?? route.name) : null;
}
