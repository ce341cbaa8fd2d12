/*
 * Shows a review under a heading, with a line below like that of an input. It is a button all the
 * same: nothing is typed here, and a press only calls onPress.
 */
import { Pressable, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { BodyText2 } from "#/ui/typography/Typography";
import { wrapped } from "#/ui/typography/wrapped";

type Props = {
  /**
   * May be empty. The heading then stands alone, and trim takes the loose space off the end of the
   * accessibility label.
   */
  text: string;
  /** Opens the page on which it is written. Without it the text stays as it is. */
  onPress?: () => void;
};

/** Shows a review. */
export const ReviewTextLabel = ({ text, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${strings.write_a_review} ${text}`.trim()}
    disabled={!onPress}
    onPress={onPress}
    style={styles.field}
  >
    <BodyText2 style={{ fontFamily: "ProximaNova-Semibold" }}>
      {strings.write_a_review.toUpperCase()}
    </BodyText2>
    <BodyText2 dark style={styles.text}>
      {text}
    </BodyText2>
  </Pressable>
);

const styles = StyleSheet.create({
  field: {
    gap: 10,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  text: { fontSize: 18, lineHeight: wrapped(21), letterSpacing: 0.51 },
});
