/*
 * Fills the place of an empty list with a picture, a heading, a text and, if wanted, a button and
 * a falling arrow. All of these stand in a scroll view, so the user can still pull to refresh
 * where `refreshControl` is given. `headerView` stays outside it and does not scroll away. The
 * caller's styles come after the component's own in each array, so they win.
 */
import type { ReactElement, ReactNode } from "react";
import {
  type RefreshControlProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { colors } from "#/domain/constants/colors";
import { isLargeScreen } from "#/domain/constants/sizes";
import { type EmptyStateImageKey, EmptyStateImages } from "../artwork/emptyStates";
import { KelvoButton } from "../buttons/KelvoButton";
import { useKeyboardLift } from "../keyboard/useKeyboardLift";
import { BodyText1 } from "../typography/Typography";
import { FallingArrow } from "./FallingArrow";

type Props = {
  imageKey?: EmptyStateImageKey;
  /**
   * The heading is drawn without a text too, so its top margin stays.
   */
  header?: string;
  subtext?: ReactNode;
  /** Without it there is no button. */
  buttonText?: string;
  /**
   * It does not bring up the button by itself: `buttonText` alone decides that.
   */
  onPressButton?: () => void;
  /** Above what scrolls. */
  headerView?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** An arrow that points down to the referrals tab. */
  showAnimation?: boolean;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
};

/** What a list shows while it is empty. */
export function EmptyState({
  imageKey = "offersEmpty",
  header,
  subtext,
  buttonText,
  onPressButton,
  headerView,
  refreshControl,
  showAnimation = false,
  style,
  headerStyle,
  buttonStyle,
  buttonTextStyle,
}: Props) {
  // The name needs its capital: JSX takes a lowercase tag for a built-in element, not for a
  // variable that holds a component.
  const Picture = EmptyStateImages[imageKey];
  // `useKeyboardLift` is a hook although it is called inside the markup, so no early return may
  // come before this one. Its padding is on the outer view, which makes the scroll view shorter
  // instead of adding to its content.
  return (
    <View style={{ flex: 1, paddingBottom: useKeyboardLift() }}>
      {headerView}
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        refreshControl={refreshControl}
        contentContainerStyle={[styles.content, style]}
      >
        <Picture />
        <Text role="heading" style={[styles.header, headerStyle]}>
          {header}
        </Text>
        <BodyText1 style={styles.subtext}>{subtext}</BodyText1>
        {buttonText ? (
          <KelvoButton
            labelSize={12}
            onPress={onPressButton}
            style={[styles.button, buttonStyle]}
            textStyle={[styles.buttonText, buttonTextStyle]}
          >
            {buttonText}
          </KelvoButton>
        ) : null}
        {showAnimation && <FallingArrow />}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` makes the content at least as high as the scroll view, which is what lets
 * `justifyContent` center it. Longer content still grows past that and scrolls.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.white,
  },
  header: {
    marginTop: isLargeScreen ? 32 : 20,
    marginHorizontal: 20,
    fontFamily: "ProximaNova-Semibold",
    fontSize: 18,
    letterSpacing: 0.1,
    color: colors.blackTitle,
    textAlign: "center",
  },
  subtext: { width: 300, marginTop: 10, textAlign: "center" },
  button: { minWidth: 129, minHeight: 37, marginTop: 20 },
  buttonText: { letterSpacing: 0.75 },
});
