/*
 * Lists the dates of a shift in rows, from which one can be opened, added or deleted. It holds no
 * state: `onUpdate` gets a whole new array, and the rows follow once the parent passes it back.
 * The add button stands beside the date if there is just one, and otherwise in the title row.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { type Day, formatCalendarDay, moveDay } from "#/domain/time/calendar";
import { isSecondTap } from "#/ui/buttons/isSecondTap";
import { AddIcon, DeleteIcon } from "#/ui/icons/actions";
import { oneLine } from "#/ui/typography/oneLine";
import { FieldTitle } from "./FieldTitle";

type Props = {
  title: string;
  /** In their order, each once. */
  days: readonly Day[];
  /** Opens the calendar for this day. */
  onPress: (day: Day) => void;
  /** Without it days can neither be added nor deleted. */
  onUpdate?: (days: Day[]) => void;
  /** Whether another day can be added now. */
  canAdd?: boolean;
};

/** The dates of a shift. */
export function EditDatesCell({ title, days, onPress, onUpdate, canAdd = false }: Props) {
  // A single date has no delete button, so the list can't be emptied from here.
  const isSingle = days.length === 1;
  // Appends the day after the last one: the 3rd and 4th are followed by the 5th. This keeps the
  // order and repeats no date, as long as `days` came in order.
  const add = onUpdate && canAdd && (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Add a date"
      hitSlop={10}
      onPress={() => onUpdate([...days, moveDay(days.at(-1) ?? "", 1)])}
    >
      <AddIcon />
    </Pressable>
  );
  return (
    <View>
      <FieldTitle title={title}>{isSingle ? null : add}</FieldTitle>
      {days.map((day) => {
        const text = formatCalendarDay(day);
        // After a deletion the next row moves up under the finger, where a quick second tap would
        // delete that date too. `isSecondTap` holds it back.
        return (
          <View key={day} style={styles.row}>
            <Pressable accessibilityRole="button" onPress={() => onPress(day)} style={styles.day}>
              <Text numberOfLines={oneLine()} style={styles.text}>
                {text}
              </Text>
            </Pressable>
            {isSingle ? (
              add
            ) : (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`Delete ${text}`}
                hitSlop={10}
                onPress={() => isSecondTap(300) || onUpdate?.(days.filter((one) => one !== day))}
              >
                <DeleteIcon />
              </Pressable>
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  day: { flex: 1, justifyContent: "center", minHeight: 48 },
  text: { fontFamily: "ProximaNova-Regular", fontSize: 24, color: colors.blackTitle },
});
