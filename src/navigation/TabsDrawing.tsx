import {
  type BottomTabNavigationOptions,
  type BottomTabScreenProps,
  createBottomTabNavigator,
} from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { colors } from "#/domain/constants/colors";
import { TAB_BAR_HEIGHT } from "#/domain/constants/sizes";
import type { Screens, Tabs } from "./tree";

const { Navigator, Screen } = createBottomTabNavigator<ParamListBase>();

export function TabsDrawing({ node, screens }: { node: Tabs; screens: Screens }) {
  return (
    <Navigator
      initialRouteName={node.initial}
      screenOptions={(screen) => optionsOf(node, screen as BottomTabScreenProps<ParamListBase>)}
      // Our own `goBack` handles the back key. The library's would swallow a press.
      backBehavior="none"
      // HomeNavigatorScene already keeps inside the safe area.
      safeAreaInsets={{ top: 0, bottom: 0 }}
    >
      {screens.map((screen) => (
        <Screen key={screen.name} {...screen} />
      ))}
    </Navigator>
  );
}

function optionsOf(
  { routes, labels }: Tabs,
  { route, navigation }: BottomTabScreenProps<ParamListBase>,
): BottomTabNavigationOptions {
  const name = route.name as keyof typeof routes;
  const tab = navigation.getState().routes.find(({ key }) => key === route.key);
  const open = tab?.state?.routes.map((entry) => entry.name) ?? [];
  const isBarShown = routes[name]?.showsTabBar?.(open) ?? true;
  return {
    headerShown: false,
    tabBarLabel: labels[name],
    tabBarIcon: () => null,
    tabBarActiveTintColor: colors.basil,
    tabBarInactiveTintColor: colors.steel,
    tabBarStyle: isBarShown ? styles.bar : styles.hidden,
  };
}

const styles = {
  bar: { height: TAB_BAR_HEIGHT, paddingTop: 3, paddingBottom: 8 },
  hidden: { display: "none" },
} as const;
