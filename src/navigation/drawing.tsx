import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from "@react-navigation/bottom-tabs";
import {
  createNavigatorFactory,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from "@react-navigation/stack";
import { type ComponentType, Fragment } from "react";
import { colors } from "#/domain/constants/colors";
import { TAB_BAR_HEIGHT } from "#/domain/constants/sizes";
import {
  isNavigator,
  type Navigator,
  type Routes,
  type Screen,
  type Stack,
  type Tabs,
} from "./tree";

/** Draws the route tree with the navigation library. */

const StackDrawing = createStackNavigator<ParamListBase>();
const TabsDrawing = createBottomTabNavigator<ParamListBase>();
const SwitchDrawing = createNavigatorFactory(OnlyActive)();

/** Shows the one open route, and mounts it afresh whenever it is entered. */
function OnlyActive(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const key = state.routes[state.index]?.key ?? "";
  return render(<Fragment key={key}>{descriptors[key]?.render()}</Fragment>);
}

const drawings = new WeakMap<Navigator, ComponentType>();

/** Always the same component for a route, since React mounts another one anew. */
export function drawingOf(route: Screen | Navigator): ComponentType {
  if (!isNavigator(route)) return route;
  const drawing = drawings.get(route) ?? draw(route);
  drawings.set(route, drawing);
  return drawing;
}

function draw(node: Navigator): ComponentType {
  const Frame = node.frame ?? Fragment;
  // biome-ignore lint/correctness/noComponentHookFactories: drawingOf keeps the one it made.
  return function Drawing() {
    return <Frame>{drawInside(node)}</Frame>;
  };
}

function drawInside(node: Navigator) {
  switch (node.kind) {
    case "switch":
      return (
        <SwitchDrawing.Navigator initialRouteName={node.initial}>
          {screensOf(node.routes, SwitchDrawing.Screen)}
        </SwitchDrawing.Navigator>
      );
    case "tabs":
      return (
        <TabsDrawing.Navigator
          initialRouteName={node.initial}
          screenOptions={(screen) => tabOptions(node, screen)}
          // The home around the tabs keeps clear of the edges of the screen.
          safeAreaInsets={{ top: 0, bottom: 0 }}
        >
          {screensOf(node.routes, TabsDrawing.Screen)}
        </TabsDrawing.Navigator>
      );
    case "stack":
      return (
        <StackDrawing.Navigator
          initialRouteName={node.initial}
          screenOptions={(screen) => stackOptions(node, screen)}
        >
          {screensOf(node.routes, StackDrawing.Screen)}
        </StackDrawing.Navigator>
      );
  }
}

type ScreenElement = ComponentType<{ name: string; getComponent: () => ComponentType }>;

function screensOf(routes: Routes, Element: unknown) {
  const ScreenOf = Element as ScreenElement;
  return Object.entries(routes).map(([name, route]) => (
    <ScreenOf key={name} name={name} getComponent={() => drawingOf(route)} />
  ));
}

type Shown = { route: RouteProp<ParamListBase>; navigation: NavigationProp<ParamListBase> };

function stackOptions(node: Stack, { route, navigation }: Shown): StackNavigationOptions {
  const { routes } = navigation.getState();
  const beneath = routes[routes.findIndex(({ key }) => key === route.key) - 1]?.name;
  const isModal = node.transition?.(route.name, beneath) === "modal";
  return {
    headerShown: false,
    gestureEnabled:
      node.noSwipeBack !== "all" && !node.noSwipeBack?.some((name) => name === route.name),
    ...(isModal && TransitionPresets.ModalSlideFromBottomIOS),
  };
}

function tabOptions(node: Tabs, { route, navigation }: Shown): BottomTabNavigationOptions {
  const name = route.name as keyof typeof node.routes;
  const open = navigation.getState().routes.find(({ key }) => key === route.key)?.state?.routes;
  const isBarShown =
    node.routes[name]?.showsTabBar?.(open?.map((entry) => entry.name) ?? []) ?? true;
  return {
    headerShown: false,
    tabBarLabel: node.labels[name],
    tabBarIcon: () => null,
    tabBarActiveTintColor: colors.basil,
    tabBarInactiveTintColor: colors.steel,
    tabBarStyle: isBarShown ? tabBarStyle : { display: "none" },
  };
}

const tabBarStyle = { height: TAB_BAR_HEIGHT, paddingTop: 3, paddingBottom: 8 };
