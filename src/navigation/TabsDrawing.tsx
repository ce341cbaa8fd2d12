import { type BottomTabBarProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { NavigationState, ParamListBase } from "@react-navigation/native";
import { TAB_BAR_HEIGHT } from "#/domain/constants/sizes";
import { device } from "#/platform/device/device";
import { useSharedState } from "#/state/hooks";
import { BelowScreen } from "./belowScreen";
import type { Screens, Tabs } from "./tree";

const { Navigator, Screen } = createBottomTabNavigator<ParamListBase>();

/** In the browser the Tab key would lead into the other tabs. Phones don't know this style, and need none. */
const hidden = { visibility: "hidden" } as object;

export function TabsDrawing({ node, screens }: { node: Tabs; screens: Screens }) {
  // An iPhone's keyboard covers the bar. On Android it would stand between the text and the keys.
  const isTyping = useSharedState(({ util }) => device.os === "android" && util.keyboardHeight > 0);
  const isBarShown = (state: NavigationState) => !isTyping && hasBar(node, state);
  return (
    <Navigator
      initialRouteName={node.initial}
      screenOptions={({ navigation, route }) => {
        const { routes, index } = navigation.getState();
        return {
          headerShown: false,
          sceneStyle: routes[index]?.key === route.key ? undefined : hidden,
        };
      }}
      tabBar={(props) => (isBarShown(props.state) ? barOf(node, props) : null)}
      // Our own `goBack` handles the back key. The library's would swallow a press.
      backBehavior="none"
      screenLayout={({ children, navigation }) => (
        <BelowScreen.Provider value={isBarShown(navigation.getState()) ? TAB_BAR_HEIGHT : 0}>
          {children}
        </BelowScreen.Provider>
      )}
    >
      {screens.map((screen) => (
        <Screen key={screen.name} {...screen} />
      ))}
    </Navigator>
  );
}

/** Whether the active tab shows the bar on the screen that is open there. */
function hasBar({ routes }: Tabs, { routes: tabs, index }: NavigationState) {
  const active = tabs[index];
  const open = active?.state?.routes.map(({ name }) => name) ?? [];
  return routes[active?.name as keyof typeof routes]?.showsTabBar?.(open) ?? true;
}

function barOf(node: Tabs, { state, navigation }: BottomTabBarProps) {
  const shown = state.routes[state.index]?.name ?? "";
  const Bar = node.bar();
  function onPress(name: string) {
    const target = state.routes.find((tab) => tab.name === name)?.key;
    // The stack of the active tab hears it, and goes back to its first screen.
    navigation.emit({ type: "tabPress", target, canPreventDefault: true });
    if (name !== shown) navigation.navigate(name);
  }
  return <Bar tabs={state.routes.map(({ name }) => name)} shown={shown} onPress={onPress} />;
}
