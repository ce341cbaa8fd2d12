/*
 * Draws a name in a rounded pill, with a button before it if the skill can be removed. A press
 * only calls `onRemove`; the parent has to take the tag away.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { SmallCloseIcon } from "../icons/marks";
import { Caption } from "../typography/Typography";

type Props = {
  name: string;
  /** Shows a cross. */
  onRemove?: () => void;
};

/**
 * The cross has no text, so its label joins the word for deleting with the name and tells several
 * tags apart.
 */
export const SkillTag = ({ name, onRemove }: Props) => (
  <View style={styles.pill}>
    {onRemove ? (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${strings.delete} ${name}`}
        hitSlop={8}
        onPress={onRemove}
        style={({ pressed }) => [styles.remove, pressed && { opacity: 0.2 }]}
      >
        <SmallCloseIcon tintColor={colors.chalkboard} />
      </Pressable>
    ) : null}
    <Caption color={colors.chalkboard} style={styles.name}>
      {name}
    </Caption>
  </View>
);

/**
 * A radius of 15 makes half circles at a height of 30. A long name shrinks and wraps instead of
 * leaving the pill.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "stretch",
    maxWidth: "100%",
    minHeight: 30,
    borderRadius: 15,
    backgroundColor: colors.ash,
  },
  remove: {
    justifyContent: "center",
    paddingHorizontal: 10,
    borderRightWidth: 1,
    borderRightColor: colors.salt,
  },
  name: { flexShrink: 1, alignSelf: "center", paddingVertical: 6, paddingHorizontal: 12 },
});
