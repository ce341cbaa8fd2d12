import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { colors } from "#/domain/constants/colors";
import { useOpenInside } from "#/navigation/useOpenInside";

/** Keeps the whole home clear of the edges of the screen. */
export function HomeNavigatorScene({ children }: PropsWithChildren) {
  const home = useOpenInside().find(({ name }) => name === "Home");
  const openInTabs = home?.state?.routes.flatMap((tab) => tab.state?.routes ?? []);
  // The forms of a new worker draw their own top.
  const isTopOwn = openInTabs?.some(({ name }) => name === "SignUpForms");
  return (
    <SafeAreaView edges={isTopOwn ? ["bottom"] : ["top", "bottom"]} style={styles.home}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ home: { flex: 1, backgroundColor: colors.white } });
