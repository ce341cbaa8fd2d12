/*
 * Edits the recurrence part of a schedule: the kind of repetition, its length for a standing
 * shift, and the weekdays when it repeats on certain ones. Each choice builds a new schedule and
 * passes it to onChange, and the fields shown follow from the schedule that comes back. Which list
 * is open is kept here and announced through onOpen, so that the parent can bring the fields into
 * view.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import {
  isStanding,
  type Recurrence,
  type Schedule,
  setRecurrence,
} from "#/domain/booking/schedule";
import { getLength } from "#/domain/booking/summary";
import { RECURRENCE_OPTIONS, WEEK_DATE, WEEKLY_ON_CERTAIN_DAYS } from "#/domain/constants/booking";
import { colors } from "#/domain/constants/colors";
import { recurrenceDuration } from "#/domain/time/recurrenceDuration";
import { device } from "#/platform/device/device";
import { DropDownList } from "#/ui/inputs/DropDownList";
import { Tooltip } from "#/ui/tooltips/Tooltip";

type Props = {
  schedule: Schedule;
  /** That of the location. */
  zone: string | undefined;
  onChange: (schedule: Schedule) => void;
  /** Gets what has to be seen while a list is open, and else null. */
  onOpen: (list: View | null) => void;
};

/** Whether the shift comes back, for how long, and on which days of the week. */
export function RepeatFields({ schedule, zone, onChange, onOpen }: Props) {
  // One state for both lists, so opening one closes the other.
  const [open, setOpen] = useState<"repeat" | "length" | null>(null);
  // Spans all the fields and not just the open list, so that is what the parent gets to show.
  const fields = useRef<View>(null);
  // As an effect event it calls the latest onOpen without making it a reason to run again. While a
  // list is open it passes the view, otherwise null, also once after mounting. Called from an
  // effect, it finds the ref already set.
  const showList = useEffectEvent(() => onOpen(open && fields.current));
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever a list opens or closes.
  useEffect(() => showList(), [open]);
  // Worked out anew on each render from the first date, so the lengths on offer follow it when it
  // changes.
  const lengths = recurrenceDuration(schedule.days[0]);
  return (
    <View ref={fields} style={styles.fields}>
      <DropDownList
        title="Repeat"
        options={RECURRENCE_OPTIONS}
        value={schedule.recurrence}
        editMode={open === "repeat"}
        onOpen={() => setOpen("repeat")}
        onSelect={(option) => {
          setOpen(null);
          // Choosing the current option only closes the list; setRecurrence is not run on a
          // schedule that already has it.
          if (option !== schedule.recurrence) {
            onChange(setRecurrence(schedule, option as Recurrence, zone));
          }
        }}
        infoView={
          <Tooltip label={"This option allows you to book\n a shift on a recurring basis."} />
        }
      />
      {isStanding(schedule) ? (
        <DropDownList
          title="Length"
          options={lengths.map(({ length }) => length)}
          value={getLength(schedule)?.length}
          editMode={open === "length"}
          onOpen={() => setOpen("length")}
          onSelect={(label) => {
            setOpen(null);
            // The list deals in labels, while the schedule stores the value, so the label is
            // traced back to its entry. Labels must therefore be unique: of two equal ones the
            // first would be taken.
            const chosen = lengths.find(({ length }) => length === label);
            if (chosen) onChange({ ...schedule, recurrenceLength: chosen.value });
          }}
        />
      ) : null}
      {schedule.recurrence === WEEKLY_ON_CERTAIN_DAYS ? (
        <View style={styles.week}>
          {WEEK_DATE.map(({ abbr, name }, index) => {
            const isOn = schedule.certainDays[index] === true;
            // `with` returns a copy, so the schedule of the parent stays untouched until the
            // press. It throws for an index outside the array, so certainDays needs an entry for
            // each day of WEEK_DATE, in the same order.
            const certainDays = schedule.certainDays.with(index, !isOn);
            return (
              <Pressable
                key={name}
                role="checkbox"
                aria-checked={isOn}
                accessibilityLabel={name}
                onPress={() => onChange({ ...schedule, certainDays })}
                style={[styles.day, isOn && { borderColor: colors.basil }]}
              >
                <Text style={[styles.letter, isOn && { color: colors.basil }]}>{abbr}</Text>
              </Pressable>
            );
          })}
        </View>
      ) : null}
    </View>
  );
}

/**
 * Calculated once, when the module loads. A window 380 wide gives (380 - 100) / 7 = 40, and half
 * of that as radius makes the square a circle. If the row gets too narrow later, the days shrink
 * and the aspect ratio keeps them round.
 */
const size = (device.window.width - 100) / 7;

const styles = StyleSheet.create({
  fields: { gap: 24 },
  week: { flexDirection: "row", justifyContent: "space-between" },
  day: {
    // In a split screen the window gets narrower.
    flexShrink: 1,
    width: size,
    aspectRatio: 1,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: size / 2,
    borderColor: colors.separator,
  },
  letter: { fontFamily: "ProximaNova-Regular", fontSize: 16, color: colors.chalkboard },
});
