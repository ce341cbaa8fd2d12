/*
 * Draws a stack node of the route tree with the library's stack navigator. The options are worked
 * out for each screen from the node's rules and from the route that lies beneath it.
 */
import type { ParamListBase } from "@react-navigation/native";
import type { StackNavigationOptions, StackScreenProps } from "@react-navigation/stack";
import { device } from "#/platform/device/device";
import { createStackNavigator, rising } from "#/platform/views/stackNavigator";
import type { Screens, Stack } from "./tree";

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

export function StackDrawing({ node, screens }: { node: Stack; screens: Screens }) {
  return (
    <Navigator
      initialRouteName={node.initial}
      screenOptions={(screen) => optionsOf(node, screen as StackScreenProps<ParamListBase>)}
    >
      {screens.map((screen) => (
        <Screen key={screen.name} {...screen} />
      ))}
    </Navigator>
  );
}

function optionsOf(
  { transition, noSwipeBack }: Stack,
  { route, navigation }: StackScreenProps<ParamListBase>,
): StackNavigationOptions {
  const { routes } = navigation.getState();
  // The bottom route has index 0, so the lookup at -1 finds nothing and `transition` gets
  // undefined.
  const beneath = routes[routes.findIndex(({ key }) => key === route.key) - 1]?.name;
  // `noSwipeBack` is "all", a list of route names, or absent, which leaves the swipe on.
  const canSwipe = noSwipeBack !== "all" && !noSwipeBack?.some((name) => name === route.name);
  return {
    headerShown: false,
    // Some Androids would take a flick down for it, which scrolls up.
    gestureEnabled: canSwipe && device.os === "ios",
    ...(transition?.(route.name, beneath) === "modal" && rising),
  };
}
