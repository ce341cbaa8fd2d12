/*
 * Sets KelvoButton in upper case with a small label and a thin border. A caller's style comes last
 * and can override the border, but the label size is fixed.
 */
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { KelvoButton } from "#/ui/buttons/KelvoButton";

/** One of several buttons below each other. */
export const WideButton = ({ style, children, ...button }: ComponentProps<typeof KelvoButton>) => (
  <KelvoButton {...button} labelSize={14} style={[styles.button, style]}>
    {children.toUpperCase()}
  </KelvoButton>
);

const styles = StyleSheet.create({
  button: { minHeight: 45, borderWidth: 1, borderColor: colors.basil, borderRadius: 4 },
});
