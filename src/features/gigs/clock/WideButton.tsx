import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { KelvoButton } from "#/ui/buttons/KelvoButton";

/** One of several buttons below each other. */
export const WideButton = ({ style, children, ...button }: ComponentProps<typeof KelvoButton>) => (
  <KelvoButton {...button} style={[styles.button, style]} textStyle={styles.label}>
    {children.toUpperCase()}
  </KelvoButton>
);

const styles = StyleSheet.create({
  button: { height: 45, paddingHorizontal: 8, borderWidth: 1, borderRadius: 4 },
  label: { fontSize: 14, letterSpacing: 0.35, opacity: 1 },
});
