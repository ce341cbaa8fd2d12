/*
 * Lets the worker mark the free parts of a day on a sheet at the bottom of a window. `Picker`
 * starts a draft from the given availability, and each press on a `Choice` replaces it with what
 * `wholeDay` or `togglePart` returns. The caller gets the draft only through `onApply`; closing
 * passes nothing on.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { dayParts, togglePart, wholeDay } from "#/domain/offers/availability";
import type { DayAvailability, DayKey } from "#/domain/records/filters";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { useRoom } from "#/ui/windows/AppArea";
import { Window } from "#/ui/windows/Window";

/**
 * The type asks for all seven days, so a title can't lack its name.
 */
const days: Record<DayKey, string> = {
  sun: strings.sunday,
  mon: strings.monday,
  tue: strings.tuesday,
  wed: strings.wednesday,
  thu: strings.thursday,
  fri: strings.friday,
  sat: strings.saturday,
};

/**
 * Keyed by the entries of `dayParts`, so a part added there needs its name and hours here too. The
 * four spans of six hours make up a whole day. They are only shown, and nothing is calculated from
 * them.
 */
const parts: Record<(typeof dayParts)[number], [name: string, hours: string]> = {
  morningSelected: [strings.morning, "6AM-12PM"],
  afternoonSelected: [strings.afternoon, "12PM-6PM"],
  eveningSelected: [strings.evening, "6PM-12AM"],
  lateNightSelected: [strings.late_night, "12AM-6AM"],
};

type Props = {
  day: DayKey;
  /**
   * Read only when the picker mounts. A later change doesn't reach a draft that is already open.
   */
  dayAvailability: DayAvailability;
  /**
   * Gets the whole availability of the day, not just what changed. Closing afterwards is up to the
   * caller.
   */
  onApply: (dayAvailability: DayAvailability) => void;
  /**
   * Called for a press beside the sheet and when the window asks to close, but not after applying.
   */
  onClose: () => void;
};

/** In which parts of one day the worker is free. */
export const AvailabilityModal = (props: Props) => (
  <Window slides onRequestClose={props.onClose} visible>
    <Picker {...props} />
  </Window>
);

/**
 * The area that closes is drawn first and fills the ground. The sheet comes after it and lies on
 * top, so only presses beside the sheet reach that area.
 */
function Picker({ day, dayAvailability, onApply, onClose }: Props) {
  const [free, setFree] = useState(dayAvailability);
  // The upper room pads the ground, but the lower one pads the sheet itself, so that its white
  // reaches down to the edge.
  const { paddingTop, paddingBottom } = useRoom();
  const title = `${days[day]} ${strings.gig_availability}`;
  return (
    <View style={[styles.ground, { paddingTop }]}>
      <Pressable aria-label={strings.close} onPress={onClose} style={StyleSheet.absoluteFill} />
      <View
        role="dialog"
        aria-label={title}
        accessibilityViewIsModal
        style={[styles.sheet, { paddingBottom }]}
      >
        <View style={styles.choices}>
          <Header3 role="heading">{title}</Header3>
          <Choice
            name={strings.im_not_available}
            isOn={Boolean(free.notAvailableSelected)}
            onPress={() => setFree(wholeDay(false))}
          />
          <Choice
            name={strings.all_hours}
            isOn={Boolean(free.allHoursSelected)}
            onPress={() => setFree(wholeDay(true))}
          />
          {dayParts.map((part) => (
            <Choice
              key={part}
              name={parts[part][0]}
              hours={parts[part][1]}
              isOn={Boolean(free[part])}
              onPress={() => setFree(togglePart(free, part))}
            />
          ))}
        </View>
        <KelvoButton style={styles.apply} onPress={() => onApply(free)}>
          {strings.apply}
        </KelvoButton>
      </View>
    </View>
  );
}

/**
 * With `hours`, the name and the hours stand at opposite ends. Without them the name is centred,
 * as for the two choices that concern the whole day.
 */
type ChoiceProps = { name: string; hours?: string; isOn: boolean; onPress: () => void };

/**
 * The label holds only the name, so the hours are there for the eye alone.
 */
function Choice({ name, hours, isOn, onPress }: ChoiceProps) {
  const color = isOn ? colors.white : colors.grey;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isOn}
      aria-label={name}
      onPress={onPress}
      style={[styles.choice, isOn && styles.chosen, hours ? styles.spread : null]}
    >
      <BodyText1 bold style={{ color }}>
        {name}
      </BodyText1>
      {hours ? <BodyText1 style={{ color }}>{hours}</BodyText1> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: "flex-end", backgroundColor: "rgba(146, 146, 146, 0.5)" },
  sheet: { backgroundColor: colors.white },
  choices: { gap: 10, padding: 20 },
  choice: {
    flexDirection: "row",
    justifyContent: "center",
    padding: 13,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.ash,
  },
  chosen: { borderColor: colors.basil, backgroundColor: colors.basil },
  spread: { justifyContent: "space-between" },
  apply: { minHeight: 60, borderRadius: 0 },
});
