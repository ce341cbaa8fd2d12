import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";
import { type Edge, SafeAreaView } from "react-native-safe-area-context";
import { colors } from "#/domain/constants/colors";
import { useOpenInside } from "#/navigation/useOpenInside";

/**
 * Keeps the signed-out screens inside the safe area, except the first, which is a full-screen
 * picture.
 */
export function TutorialNavigatorScene({ children }: PropsWithChildren) {
  const open = useOpenInside();
  return (
    <SafeAreaView edges={edgesOf(open.map(({ name }) => name))} style={styles.scene}>
      {children}
    </SafeAreaView>
  );
}

function edgesOf(open: string[]): Edge[] {
  if (open.length <= 1) return [];
  return open.at(-1) === "SignUp" ? ["bottom"] : ["top", "bottom"];
}

const styles = StyleSheet.create({ scene: { flex: 1, backgroundColor: colors.white } });
