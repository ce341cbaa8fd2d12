import { Pressable, StyleSheet, View } from "react-native";
import { strings } from "#/strings/tableB";
import { SmallCloseIcon } from "../icons/marks";
import { Palette } from "../typography/Palette";
import { Caption } from "../typography/Typography";

type Props = {
  name: string;
  /** Shows a cross. */
  onRemove?: () => void;
};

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
        <SmallCloseIcon tintColor={Palette.Chalkboard} />
      </Pressable>
    ) : null}
    <Caption color={Palette.Chalkboard} style={styles.name}>
      {name}
    </Caption>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "stretch",
    maxWidth: "100%",
    minHeight: 30,
    borderRadius: 15,
    backgroundColor: Palette.Ash,
  },
  remove: {
    justifyContent: "center",
    paddingHorizontal: 10,
    borderRightWidth: 1,
    borderRightColor: Palette.Salt,
  },
  name: { flexShrink: 1, alignSelf: "center", paddingVertical: 6, paddingHorizontal: 12 },
});
