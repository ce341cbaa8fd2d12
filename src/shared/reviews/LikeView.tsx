/*
 * Draws two thumbs beside each other, of which at most one is chosen. The choice isn't kept here:
 * a press calls onRating with true or false, and the look changes only when the parent passes a
 * new like.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { ThumbPicture } from "#/ui/artwork/ThumbPicture";

type Props = {
  /** Null while nothing is chosen. */
  like: boolean | null;
  /** Without it the choice stays as it is. */
  onRating?: (like: boolean) => void;
  /** The edge of each picture. */
  size?: number;
};

/** YES and NO of the reviews. */
export function LikeView({ like, onRating, size = 60 }: Props) {
  // Comparing with === keeps null apart from false. With null neither side is checked and both
  // labels fade to 0.59; with false only NO is checked. Pressing the chosen side reports the same
  // value again, so it never clears the choice.
  const renderSide = (isUp: boolean, label: string) => (
    <Pressable
      role="radio"
      aria-checked={like === isUp}
      accessibilityLabel={label}
      disabled={!onRating}
      onPress={() => onRating?.(isUp)}
      style={({ pressed }) => [styles.side, pressed && { opacity: 0.2 }]}
    >
      <ThumbPicture isUp={isUp} isActive={like === isUp} size={size} />
      <Text style={[styles.label, like !== isUp && { opacity: 0.59 }]}>{label}</Text>
    </Pressable>
  );
  return (
    <View role="radiogroup" style={styles.row}>
      {renderSide(true, strings.yes)}
      {renderSide(false, strings.no)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", width: 220 },
  side: { alignItems: "center" },
  label: {
    marginTop: 10,
    fontFamily: "ProximaNova-Regular",
    fontSize: 18,
    letterSpacing: 0.37,
    color: colors.chalkboard,
    textAlign: "center",
  },
});
