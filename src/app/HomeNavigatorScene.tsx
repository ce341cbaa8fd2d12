/*
 * Wraps the home in a safe area whose edges depend on which scenes are open in the tabs.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { colors } from "#/domain/constants/colors";
import { useOpenInside } from "#/navigation/useOpenInside";

/** Keeps the home inside the safe area. */
export function HomeNavigatorScene({ children }: PropsWithChildren) {
  // Goes two levels down: from Home to its tabs, then to the routes of each tab. A tab without
  // state adds none, and without a Home the list is undefined, which leaves both edges on. A
  // SignUpForms in any tab counts, on top or not.
  const home = useOpenInside().find(({ name }) => name === "Home");
  const openInTabs = home?.state?.routes.flatMap((tab) => tab.state?.routes ?? []);
  // A new worker's forms draw behind the status bar.
  const isTopOwn = openInTabs?.some(({ name }) => name === "SignUpForms");
  return (
    <SafeAreaView edges={isTopOwn ? ["bottom"] : ["top", "bottom"]} style={styles.home}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ home: { flex: 1, backgroundColor: colors.white } });
