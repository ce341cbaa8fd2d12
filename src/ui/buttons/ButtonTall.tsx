/*
 * Wraps `KelvoButton` in a filled or an outlined look, with the caller's styles applied last so
 * that they win. The inner button keeps its primary type in both cases, so ground, label and
 * spinner colours are all overridden from here.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import { normalize } from "../typography/normalize";
import { KelvoButton } from "./KelvoButton";

type Props = {
  title: string;
  onPress: () => void;
  isLoading?: boolean;
  type?: "contained" | "outlined";
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function ButtonTall({
  title,
  onPress,
  isLoading,
  type = "contained",
  style,
  textStyle,
}: Props) {
  const isOutlined = type === "outlined";
  return (
    <KelvoButton
      onPress={onPress}
      isLoading={isLoading}
      activityIndicatorColor={isOutlined ? colors.basil : colors.salt}
      style={[styles.box, isOutlined && styles.outlined, style]}
      textStyle={[styles.label, isOutlined && { color: colors.basil }, textStyle]}
    >
      {title}
    </KelvoButton>
  );
}

/**
 * The font size is set here and not through `labelSize`, so `KelvoButton` puts no limit on how far
 * the label scales. `opacity: 1` undoes the 0.8 of its base label.
 */
const styles = StyleSheet.create({
  box: { minHeight: 41, borderRadius: 3 },
  outlined: { borderWidth: 1, borderColor: colors.basil, backgroundColor: colors.salt },
  label: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: normalize(12),
    letterSpacing: 0.55,
    color: colors.salt,
    opacity: 1,
  },
});
