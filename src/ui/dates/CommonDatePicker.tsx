import { useEffect, useEffectEvent, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { readDay } from "#/domain/time/inZone";
import { askForDay } from "#/platform/inputs/datePicker";
import { strings } from "#/strings/tableB";
import { useRoom } from "../windows/AppArea";
import { Window } from "../windows/Window";
import { DatePicker } from "./DatePicker";

type Props = {
  /** A day like "March 5, 1990". Any other text counts as no day yet. */
  date?: string;
  /** The last day that can be picked. */
  maxDate?: Date;
  visible?: boolean;
  onRequestClose?: () => void;
  /** A day was picked. The owner closes the picker. */
  onDateChange?: (date: Date) => void;
};

/** Asks for a day: on Android in the phone's own dialog, elsewhere in a sheet. */
export const CommonDatePicker = (props: Props) =>
  askForDay ? <Dialog {...props} /> : <Sheet {...props} />;

function Dialog({ date = "", maxDate, visible = false, onRequestClose, onDateChange }: Props) {
  const finish = useEffectEvent((day: Date | null) =>
    day ? onDateChange?.(day) : onRequestClose?.(),
  );
  const ask = useEffectEvent(() =>
    askForDay?.({ date: readDay(date) ?? new Date(), maxDate }).then((day) => finish(day)),
  );
  useEffect(() => {
    if (visible) ask();
  }, [visible]);
  return null;
}

const Sheet = ({ visible = false, ...content }: Props) => (
  <Window visible={visible} onRequestClose={() => content.onRequestClose?.()}>
    <Content {...content} />
  </Window>
);

/** There while the sheet is open, so each opening starts from the owner's day. */
function Content({ date = "", maxDate, onRequestClose, onDateChange }: Props) {
  const [held, setHeld] = useState(() => readDay(date) ?? new Date());
  const { paddingBottom } = useRoom();
  return (
    <View style={styles.mask}>
      <Pressable accessible={false} onPress={onRequestClose} style={{ flex: 1 }} />
      <View
        role="dialog"
        aria-label={strings.select_a_date}
        style={[styles.sheet, { paddingBottom }]}
      >
        <View style={styles.bar}>
          <Text accessibilityRole="button" onPress={onRequestClose} style={styles.button}>
            {strings.cancel}
          </Text>
          <Text
            accessibilityRole="button"
            onPress={() => onDateChange?.(held)}
            style={[styles.button, { color: colors.basil }]}
          >
            {strings.ok}
          </Text>
        </View>
        <DatePicker mode="date" date={held} maxDate={maxDate} onChange={setHeld} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mask: { flex: 1, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  sheet: { backgroundColor: colors.white },
  bar: {
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  button: {
    paddingVertical: 10,
    fontFamily: "ProximaNova-Regular",
    fontSize: 17,
    color: colors.chalkboard,
  },
});
