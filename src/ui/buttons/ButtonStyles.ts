/*
 * Offers ready sets of props to spread onto a `KelvoButton`, each pairing a label size with a box
 * style. The small and medium boxes share a row equally through `flex: 1`, while the inbox one
 * starts from a minimum width and grows with its label.
 */
import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ACTION_BUTTON_SMALL_HEIGHT } from "#/domain/constants/sizes";

/**
 * Without `as const`, `alignSelf` would widen to `string` when spread below, and
 * `StyleSheet.create` would not accept it.
 */
const box = { borderWidth: 1, borderColor: colors.gainsboro, alignSelf: "center" } as const;

const styles = StyleSheet.create({
  small: {
    ...box,
    flex: 1,
    minHeight: ACTION_BUTTON_SMALL_HEIGHT,
    marginHorizontal: 2,
    borderRadius: 2,
    backgroundColor: colors.white,
  },
  medium: { ...box, flex: 1, minHeight: 40, marginHorizontal: 2, borderRadius: 4 },
  connectionsInbox: { ...box, minWidth: 95, minHeight: 28, marginHorizontal: 6, borderRadius: 4 },
});

/** Looks for a `KelvoButton`. */
export const ButtonStyles = {
  smallButtonStyles: { labelSize: 12, style: styles.small, textStyle: { color: colors.basil } },
  mediumButtonStyles: { labelSize: 12, style: styles.medium },
  connectionsInboxButtonStyles: { labelSize: 12, style: styles.connectionsInbox },
  MEDIUM_BUTTON_MARGIN_HORIZONTAL: 5,
  CONNECTIONS_INBOX_MARGIN_HORIZONTAL: 6,
} as const;
