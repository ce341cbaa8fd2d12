/*
 * Shows a text as a chip with a cross beside it. It keeps no state: a press calls `onDelete`, and
 * the parent takes the chip away.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { SmallCloseIcon } from "../../icons/marks";

/** A text that counts as one piece, with a cross that removes it. */
export const TokenField = ({ tag, onDelete }: { tag: string; onDelete: () => void }) => (
  <View style={styles.chip}>
    <Text numberOfLines={1} style={styles.tag}>
      {tag}
    </Text>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${strings.delete} ${tag}`}
      hitSlop={10}
      onPress={onDelete}
      style={styles.delete}
    >
      <SmallCloseIcon />
    </Pressable>
  </View>
);

/**
 * Chip and text may shrink but the cross may not, so a long text is cut and the cross stays in
 * reach. With the `hitSlop` of 10, its 15 by 20 can be pressed over 35 by 40.
 */
const styles = StyleSheet.create({
  chip: {
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: colors.porcelain,
  },
  tag: {
    flexShrink: 1,
    fontFamily: "ProximaNova-Semibold",
    fontSize: 16,
    color: colors.blackTitle,
  },
  delete: { width: 15, height: 20, alignItems: "flex-end", justifyContent: "center" },
});
