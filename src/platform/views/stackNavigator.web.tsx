import {
  createNavigatorFactory,
  StackActions,
  StackRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

/**
 * A stack without animations. The library that the phones use would make every start in the browser
 * a third slower.
 */
export const createStackNavigator = createNavigatorFactory(Pile);

export const rising = {};

/** Covered screens stay mounted but hidden. They keep their size, and lists with it their place. */
function Pile(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(StackRouter, props);
  const { index, key } = state;

  // As on the phones, pressing the active tab goes back to its first screen.
  useEffect(() => {
    const leaveAll = () => {
      const isShown = navigation.isFocused() && index > 0;
      if (isShown) navigation.dispatch({ ...StackActions.popToTop(), target: key });
    };
    return navigation.addListener?.("tabPress" as never, leaveAll);
  }, [navigation, index, key]);

  return render(
    state.routes.map((route, i) => (
      <View key={route.key} style={i === index ? { flex: 1 } : covered}>
        {descriptors[route.key]?.render()}
      </View>
    )),
  );
}

const covered = { ...StyleSheet.absoluteFill, visibility: "hidden" } as object;
