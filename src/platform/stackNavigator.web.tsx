import {
  createNavigatorFactory,
  StackActions,
  StackRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

/**
 * Nothing slides in a browser, so it does without the library that animates the stacks of the phones:
 * that one would add a third to the time of every start.
 */
export const createStackNavigator = createNavigatorFactory(Pile);

export const rising = {};

/** Keeps the covered screens mounted and out of sight. */
function Pile(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(StackRouter, props);
  const { index, key } = state;

  // As on the phones, a press on the tab that is shown leads back to its first screen.
  useEffect(() => {
    const leaveAll = () => {
      const isShown = navigation.isFocused() && index > 0;
      if (isShown) navigation.dispatch({ ...StackActions.popToTop(), target: key });
    };
    return navigation.addListener?.("tabPress" as never, leaveAll);
  }, [navigation, index, key]);

  return render(
    state.routes.map((route, i) => (
      <View key={route.key} style={i === index ? styles.shown : styles.covered}>
        {descriptors[route.key]?.render()}
      </View>
    )),
  );
}

const styles = StyleSheet.create({ shown: { flex: 1 }, covered: { display: "none" } });
