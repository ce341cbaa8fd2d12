import type { ReactNode } from "react";
import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from "react-native";
import { colors } from "#/domain/constants/colors";

const bordered = { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.basil };

const types = {
  primary: { box: { backgroundColor: colors.basil }, label: colors.white },
  bordered: { box: bordered, label: colors.basil },
  secondary: { box: { backgroundColor: colors.mango }, label: colors.white },
  tertiary: {
    box: { backgroundColor: colors.pomodoro, borderColor: colors.pomodoro },
    label: colors.white,
  },
  primaryBordered: { box: { ...bordered, backgroundColor: colors.basil }, label: colors.white },
  borderedDarkText: { box: bordered, label: colors.chalkboard },
  borderedLightText: { box: bordered, label: colors.steel },
  primaryRounded: { box: { backgroundColor: colors.basil, borderRadius: 4 }, label: colors.white },
} satisfies Record<string, { box: ViewStyle; label: string }>;

export type ButtonType = keyof typeof types;

/** Smaller labels stand closer together, and out more clearly. */
const labels = StyleSheet.create({
  12: { fontSize: 12, letterSpacing: 0.35, opacity: 1 },
  14: { fontSize: 14, letterSpacing: 0.35, opacity: 1 },
});

type Props = Omit<PressableProps, "children" | "disabled" | "style"> & {
  /** The text on the button. */
  children: string;
  /** Takes the place of the text, which screen readers go on reading. */
  picture?: ReactNode;
  type?: ButtonType;
  /** A spinner takes the place of the text, and presses are ignored. */
  isLoading?: boolean;
  isDisabled?: boolean;
  disabledStyle?: StyleProp<ViewStyle>;
  activityIndicatorColor?: string;
  activeOpacity?: number;
  /** 16 without it. */
  labelSize?: keyof typeof labels;
  /** Wins over the look of the type. Give it a `minHeight`, so that it grows with its label. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function KelvoButton({
  children,
  picture,
  type = "primary",
  isLoading = false,
  isDisabled = false,
  disabledStyle,
  activityIndicatorColor = types[type].label,
  activeOpacity = 0.8,
  labelSize,
  style,
  textStyle,
  ...rest
}: Props) {
  const { box, label } = types[type];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={children}
      aria-busy={isLoading}
      {...rest}
      disabled={isDisabled || isLoading}
      style={({ pressed }) => [
        styles.box,
        box,
        style,
        isDisabled && disabledStyle,
        pressed && { opacity: activeOpacity },
      ]}
    >
      {isLoading ? (
        <ActivityIndicator color={activityIndicatorColor} />
      ) : (
        (picture ?? (
          <Text
            // The smaller ones stand side by side, where a word has to fit on its line.
            maxFontSizeMultiplier={labelSize && 18 / labelSize}
            style={[styles.label, labelSize && labels[labelSize], { color: label }, textStyle]}
          >
            {children}
          </Text>
        ))
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: 4,
    paddingHorizontal: 8,
  },
  label: {
    maxWidth: "100%",
    fontFamily: "ProximaNova-Bold",
    fontSize: 16,
    letterSpacing: 1.65,
    opacity: 0.8,
    textAlign: "center",
  },
});
