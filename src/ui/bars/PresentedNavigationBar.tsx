/*
 * Lays out a bar with a title in the middle and an optional control in either corner. The corners
 * are positioned absolutely, so they take no part in the layout, and the middle keeps clear of
 * them with margins of the same width. Only the middle can therefore make the bar taller, as when
 * a title takes two lines. No state is held here: what is shown follows from the props, and
 * presses go straight to the caller's handlers.
 */
import type { ReactNode } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { colors } from "#/domain/constants/colors";
import { NAV_BAR_BUTTON_WIDTH, NAV_BAR_HEIGHT } from "#/domain/constants/sizes";
import { strings } from "#/strings/tableB";
import { CLOSE_BUTTON_SIZE, CloseButton } from "../buttons/CloseButton";
import { BackArrow } from "../icons/arrows";
import { Caption } from "../typography/Typography";
import { wrapped } from "../typography/wrapped";

/** Two lines of a title still fit then. */
const MAX_GROWTH = 1.3;

type Props = {
  title?: string;
  /** In place of the title. */
  customView?: ReactNode;
  /** In place of the back or close button. */
  leftView?: ReactNode;
  showBack?: boolean;
  showClose?: boolean;
  /**
   * Reaches the back and the close button only. A `leftView` has to handle its own presses.
   */
  onPressLeft?: () => void;
  leftIconColor?: string;
  /** A text, or another view that fits into a corner. */
  rightView?: ReactNode;
  onPressRight?: () => void;
  /**
   * Fixes the height of the corners, but is only the minimum for the bar and its middle.
   */
  navBarHeight?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The bar at the top of nearly every screen. */
export function PresentedNavigationBar({
  title,
  customView,
  leftView,
  showBack,
  showClose,
  onPressLeft,
  leftIconColor = colors.chalkboard,
  rightView,
  onPressRight,
  navBarHeight: height = NAV_BAR_HEIGHT,
  style,
  textStyle,
}: Props) {
  // Shared by both corners. With a fixed height and `top: 0` they stay beside the first part of
  // the bar when the title makes it grow.
  const side = [styles.side, { height }];
  // Picks one control at most: `leftView` wins over `showBack`, and that over `showClose`.
  function renderLeft() {
    if (leftView) return <View style={[side, styles.left]}>{leftView}</View>;
    if (showBack) {
      return (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.back}
          hitSlop={20}
          onPress={onPressLeft}
          style={[side, { left: 0 }]}
        >
          <BackArrow color={leftIconColor} />
        </Pressable>
      );
    }
    // `CloseButton` has no colour passed to it here, only the choice of the white cross, which
    // needs exactly the string "white". Its own `top: 0` is overridden to centre it: with a height
    // of 64 and a size of 44, `top` becomes 10.
    if (showClose) {
      return (
        <CloseButton
          align="left"
          transparent={leftIconColor === "white"}
          onPress={onPressLeft}
          style={{ top: (height - CLOSE_BUTTON_SIZE) / 2 }}
        />
      );
    }
    return null;
  }
  // `style` comes last, so a caller can override even the minimum height. In the middle,
  // `customView` gives way to the title only when it is null or undefined, and an empty title
  // renders no heading.
  return (
    <View style={[styles.bar, { minHeight: height }, style]}>
      {renderLeft()}
      <View style={[styles.center, { minHeight: height }]}>
        {customView ??
          (title ? (
            <Text
              role="heading"
              numberOfLines={2}
              maxFontSizeMultiplier={MAX_GROWTH}
              style={[styles.title, textStyle]}
            >
              {title.toUpperCase()}
            </Text>
          ) : null)}
      </View>
      {rightView ? (
        <Pressable
          accessibilityRole={onPressRight && "button"}
          // Otherwise VoiceOver wouldn't find a button in it.
          accessible={onPressRight !== undefined}
          focusable={onPressRight !== undefined}
          onPress={onPressRight}
          style={[side, styles.right]}
        >
          {typeof rightView === "string" ? (
            <Caption maxFontSizeMultiplier={MAX_GROWTH}>{rightView}</Caption>
          ) : (
            rightView
          )}
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white, borderBottomWidth: 1, borderBottomColor: colors.porcelain },
  side: {
    position: "absolute",
    top: 0,
    width: NAV_BAR_BUTTON_WIDTH,
    alignItems: "center",
    justifyContent: "center",
  },
  left: { left: 0, alignItems: "stretch" },
  right: { right: 0 },
  center: {
    marginHorizontal: NAV_BAR_BUTTON_WIDTH,
    justifyContent: "center",
  },
  title: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: 14,
    lineHeight: wrapped(17),
    color: colors.chalkboard,
    textAlign: "center",
  },
});
