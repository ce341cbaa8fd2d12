import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { normalize } from "../typography/normalize";
import { Palette } from "../typography/Palette";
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
      activityIndicatorColor={isOutlined ? Palette.Basil : Palette.Salt}
      style={[styles.box, isOutlined && styles.outlined, style]}
      textStyle={[styles.label, isOutlined && { color: Palette.Basil }, textStyle]}
    >
      {title}
    </KelvoButton>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 41, borderRadius: 3 },
  outlined: { borderWidth: 1, borderColor: Palette.Basil, backgroundColor: Palette.Salt },
  label: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: normalize(12),
    letterSpacing: 0.55,
    color: Palette.Salt,
    opacity: 1,
  },
});
