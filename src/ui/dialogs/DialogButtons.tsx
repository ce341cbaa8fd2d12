/*
 * Draws the foot of a dialog, with up to two buttons. DialogButtons decides which of them exist
 * and fills in their default colors, and DialogButton draws a single one. Both ask for the font
 * scale while drawing, so the direction of the container and the width of its buttons change
 * together. The holdingBack colors are meant to be spread before a dialog's own options, which
 * then win.
 */
import { PixelRatio, Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";

type Props = {
  text: string;
  onPress: () => void;
  backgroundColor: string;
  /** Without one the button has no border, and a white text. */
  borderAndTextColor?: string;
  /**
   * Falls back to borderAndTextColor, then to white. The negative button passes it, because
   * without a color of its own it has a grey border but a chalkboard text.
   */
  textColor?: string;
  fontFamily?: string;
  disabled?: boolean;
  /**
   * Holds while the button isn't pressed. A press shows 0.2 whatever is given here.
   */
  opacity?: number;
};

/** Two large labels don't fit beside each other. */
const isStacked = () => PixelRatio.getFontScale() > 1.3;

function DialogButton({
  text,
  onPress,
  backgroundColor,
  borderAndTextColor,
  textColor = borderAndTextColor ?? colors.white,
  fontFamily = "ProximaNova-Regular",
  disabled,
  opacity,
}: Props) {
  // Stays undefined without a color, and then no border width is set either.
  const border = borderAndTextColor && { borderWidth: 1, borderColor: borderAndTextColor };
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [!isStacked() && styles.share, { opacity: pressed ? 0.2 : opacity }]}
    >
      <View style={[styles.box, { backgroundColor }, border]}>
        <Text style={{ fontFamily, fontSize: 14, color: textColor, textAlign: "center" }}>
          {text}
        </Text>
      </View>
    </Pressable>
  );
}

/** For a question before a cancellation: what keeps everything as it is stands out. */
export const holdingBack = {
  positiveBackgroundColor: colors.white,
  positiveBorderAndTextColor: colors.chalkboard,
  negativeBackgroundColor: colors.basil,
  negativeBorderAndTextColor: colors.white,
};

type RowProps = {
  /**
   * An empty text leaves the button out just as a missing one does. In a row the other button then
   * takes the whole width.
   */
  positiveText?: string;
  negativeText?: string;
  positiveBackgroundColor?: string;
  positiveBorderAndTextColor?: string;
  negativeBackgroundColor?: string;
  negativeBorderAndTextColor?: string;
  onPressPositive: () => void;
  onPressNegative: () => void;
  isPositiveBold?: boolean;
  /**
   * Reaches the positive button only, so a dialog that still waits for a tick or a reason can be
   * left by the negative one.
   */
  isDisabled?: boolean;
  positiveOpacity?: number;
};

/** The foot of every dialog: the negative button, then the positive one. */
export function DialogButtons(props: RowProps) {
  const { positiveText, negativeText, negativeBorderAndTextColor } = props;
  return (
    <View style={isStacked() ? styles.column : styles.row}>
      {negativeText ? (
        <DialogButton
          text={negativeText}
          onPress={props.onPressNegative}
          backgroundColor={props.negativeBackgroundColor ?? colors.white}
          borderAndTextColor={negativeBorderAndTextColor ?? "#979797"}
          textColor={negativeBorderAndTextColor ?? colors.chalkboard}
        />
      ) : null}
      {positiveText ? (
        <DialogButton
          text={positiveText}
          onPress={props.onPressPositive}
          backgroundColor={props.positiveBackgroundColor ?? colors.brandRed}
          borderAndTextColor={props.positiveBorderAndTextColor}
          fontFamily={props.isPositiveBold ? "ProximaNova-Bold" : undefined}
          disabled={props.isDisabled}
          opacity={props.positiveOpacity}
        />
      ) : null}
    </View>
  );
}

/**
 * The share style is for the row alone, where it gives both buttons the same width. The box grows
 * with its button, so two boxes stay equally high when one label breaks into more lines.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignSelf: "stretch" },
  column: { gap: 8, alignSelf: "stretch" },
  share: { flex: 1 },
  box: {
    flexGrow: 1,
    minHeight: 49,
    marginHorizontal: 2,
    paddingVertical: 4,
    paddingHorizontal: 8,
    alignItems: "center",
    justifyContent: "center",
  },
});
