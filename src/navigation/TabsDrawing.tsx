import { type BottomTabBarProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import type { Screens, Tabs } from "./tree";

const { Navigator, Screen } = createBottomTabNavigator<ParamListBase>();

export function TabsDrawing({ node, screens }: { node: Tabs; screens: Screens }) {
  return (
    <Navigator
      initialRouteName={node.initial}
      screenOptions={{ headerShown: false }}
      tabBar={(props) => barOf(node, props)}
      // Our own `goBack` handles the back key. The library's would swallow a press.
      backBehavior="none"
    >
      {screens.map((screen) => (
        <Screen key={screen.name} {...screen} />
      ))}
    </Navigator>
  );
}

function barOf({ routes, bar }: Tabs, { state, navigation }: BottomTabBarProps) {
  const active = state.routes[state.index];
  const open = active?.state?.routes.map(({ name }) => name) ?? [];
  const shown = active?.name ?? "";
  if (!(routes[shown as keyof typeof routes]?.showsTabBar?.(open) ?? true)) return null;

  const Bar = bar();
  function onPress(name: string) {
    const target = state.routes.find((tab) => tab.name === name)?.key;
    // The stack of the active tab hears it, and goes back to its first screen.
    navigation.emit({ type: "tabPress", target, canPreventDefault: true });
    if (name !== shown) navigation.navigate(name);
  }
  return <Bar tabs={state.routes.map(({ name }) => name)} shown={shown} onPress={onPress} />;
}
