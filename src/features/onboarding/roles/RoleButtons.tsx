/*
 * Sorts the offered roles by their displayed names and splits them into two columns of checkboxes.
 * It keeps no selection itself: a press reports the role, and the parent has to pass a new
 * `selected` before the button changes its look.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { useRoleNames } from "#/shared/roles/useRoleNames";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = {
  offered: readonly number[];
  /**
   * An id in here that isn't in `offered` gets no button.
   */
  selected: readonly number[];
  onPress: (role: number) => void;
};

/** Roles to pick from, down the left column and then down the right one. */
export function RoleButtons({ offered, selected, onPress }: Props) {
  const nameOf = useRoleNames();
  // Copied first because `sort` works in place and `offered` belongs to the caller. The order
  // follows the names, so it can differ between languages.
  const sorted = [...offered].sort((one, other) => nameOf(one).localeCompare(nameOf(other)));
  // Rounded up, so the left column gets the odd one: 5 roles give 3 and 2. A single role gives 1
  // and 0, and as the empty column isn't rendered, that one button takes the full width.
  const half = Math.ceil(sorted.length / 2);
  return (
    <View style={styles.columns}>
      {[sorted.slice(0, half), sorted.slice(half)].map((column, index) =>
        column.length === 0 ? null : (
          <View key={index === 0 ? "left" : "right"} style={styles.column}>
            {column.map((role) => {
              const isSelected = selected.includes(role);
              return (
                <Pressable
                  key={role}
                  role="checkbox"
                  aria-checked={isSelected}
                  accessibilityLabel={nameOf(role)}
                  onPress={() => onPress(role)}
                  style={({ pressed }) => [
                    styles.button,
                    isSelected && { backgroundColor: colors.basil },
                    pressed && { opacity: 0.8 },
                  ]}
                >
                  <BodyText1
                    bold
                    maxFontSizeMultiplier={1.3}
                    style={[styles.label, isSelected && { color: colors.white }]}
                  >
                    {nameOf(role)}
                  </BodyText1>
                </Pressable>
              );
            })}
          </View>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: "row", gap: 10 },
  column: { flex: 1, gap: 10 },
  button: {
    minHeight: 50,
    alignItems: "center",
    justifyContent: "center",
    padding: 8,
    borderWidth: 1,
    borderColor: colors.basil,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  label: { color: colors.basil, textAlign: "center" },
});
