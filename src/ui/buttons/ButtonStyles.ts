import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ACTION_BUTTON_SMALL_HEIGHT } from "#/domain/constants/sizes";

const text = { fontSize: 12, letterSpacing: 0.35, opacity: 1 };
const box = { borderWidth: 1, borderColor: colors.gainsboro, alignSelf: "center" } as const;

/** Looks for the `style` and `textStyle` of a `KelvoButton`. */
export const ButtonStyles = {
  smallButtonStyles: StyleSheet.create({
    style: {
      ...box,
      flex: 1,
      height: ACTION_BUTTON_SMALL_HEIGHT,
      marginHorizontal: 2,
      borderRadius: 2,
      backgroundColor: colors.white,
    },
    textStyle: { ...text, fontFamily: "ProximaNova-Bold", color: colors.basil },
  }),
  mediumButtonStyles: StyleSheet.create({
    style: { ...box, flex: 1, height: 40, marginHorizontal: 2, borderRadius: 4 },
    textStyle: text,
  }),
  connectionsInboxButtonStyles: StyleSheet.create({
    style: { ...box, width: 95, height: 28, marginHorizontal: 6, borderRadius: 4 },
    textStyle: text,
  }),
  MEDIUM_BUTTON_MARGIN_HORIZONTAL: 5,
  CONNECTIONS_INBOX_MARGIN_HORIZONTAL: 6,
};
