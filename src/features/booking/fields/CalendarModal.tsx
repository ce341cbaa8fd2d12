/*
 * Lets the user pick one date in a month grid and hands it over only on OK. The earliest date
 * allowed follows from the zone, the current minute and whether the shift is standing, and it
 * limits both the grid and the result. Taps and paging stay in local state, so Cancel leaves the
 * caller's date as it was. Nothing here closes the window: it is visible as long as it is mounted,
 * and the caller has to unmount it.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { getFirstDay, getFirstStandingDay, laterDay } from "#/domain/booking/days";
import { type Day, dayIn } from "#/domain/time/calendar";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { MonthGrid } from "#/ui/dates/MonthGrid";
import { DialogCard } from "#/ui/dialogs/DialogCard";
import { useNow } from "#/ui/hooks/useNow";
import { BodyText1 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";

type Props = {
  /** The date to change. */
  day: Day;
  /** Whether a standing shift begins on it. */
  isStanding?: boolean;
  /** That of the location. */
  zone?: string | null;
  /**
   * OK calls this alone and not `onRequestClose`, so the receiver has to close the calendar as
   * well.
   */
  onSubmit: (day: Day) => void;
  onRequestClose: () => void;
};

/** Picks one date of a shift. Draw it while it is open. */
export const CalendarModal = (props: Props) => (
  <Window visible onRequestClose={props.onRequestClose}>
    <Calendar {...props} />
  </Window>
);

function Calendar({ day, isStanding = false, zone, onSubmit, onRequestClose }: Props) {
  const now = useNow("minute");
  const minDay = (isStanding ? getFirstStandingDay : getFirstDay)(zone, now);
  // Set once per mount, so a later `day` isn't taken over. With the 3rd as `day` and the 5th as
  // the minimum, it starts on the 5th.
  const [selectedDay, setSelectedDay] = useState(() => laterDay(day, minDay));
  const [month, setMonth] = useState(selectedDay);
  const question = isStanding
    ? "Please select when you would like your standing shifts to begin."
    : "Please tap the date you would like to book shifts for.";
  // OK compares with the minimum again, since that moves on with `now` and may have passed the
  // selection while the dialog stood open, for instance over midnight.
  return (
    <DialogCard name={question} padding={16}>
      <BodyText1 dark role="heading" style={{ textAlign: "center" }}>
        {question}
      </BodyText1>
      <View style={styles.grid}>
        <MonthGrid
          month={month}
          onChangeMonth={setMonth}
          today={dayIn(zone, now)}
          selectedDay={selectedDay}
          onPressDay={setSelectedDay}
          minDay={minDay}
          titleFormat="MMM YYYY"
          previousText="  PREVIOUS"
          nextText="NEXT  "
        />
      </View>
      <View style={styles.buttons}>
        <KelvoButton type="bordered" style={styles.button} onPress={onRequestClose}>
          Cancel
        </KelvoButton>
        <KelvoButton style={styles.button} onPress={() => onSubmit(laterDay(selectedDay, minDay))}>
          OK
        </KelvoButton>
      </View>
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  grid: { alignSelf: "stretch", marginVertical: 12 },
  buttons: { alignSelf: "stretch", flexDirection: "row", gap: 10 },
  button: { flex: 1, borderRadius: 4 },
});
