/*
 * Turns the dates of a schedule into edits of it. Changes made in the cell go straight through
 * setDays to onChange, while a press on a date stores it in `edited`, which mounts the calendar,
 * whose answer goes through `replace`. The schedule itself stays with the parent, and onPress runs
 * first on both ways in.
 */
import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { canAddDays, isStanding, type Schedule, setDays } from "#/domain/booking/schedule";
import type { Day } from "#/domain/time/calendar";
import { useDialog } from "#/ui/dialogs/useDialog";
import { CalendarModal } from "../fields/CalendarModal";
import { EditDatesCell } from "../fields/EditDatesCell";

const view = "shiftRequest";

type Props = {
  schedule: Schedule;
  /** That of the location. */
  zone: string | undefined;
  onChange: (schedule: Schedule) => void;
  /** Before the calendar opens. */
  onPress: () => void;
};

/** The dates of the order, or the first one of a standing shift. */
export function DatesField({ schedule, zone, onChange, onPress }: Props) {
  const [edited, setEdited] = useState<Day | null>(null);
  const dialog = useDialog();
  const { days } = schedule;

  function replace(old: Day, day: Day) {
    // Closing comes first, so the calendar goes away on each path below, also when the day is
    // refused.
    setEdited(null);
    // Has to precede the search for duplicates: the old day is still in `days`, so submitting it
    // unchanged would bring up the warning.
    if (day === old) return;
    if (days.includes(day)) {
      const subTitle = "You have already selected this date.";
      dialog.show({ title: "Warning", subTitle, negativeText: "CLOSE" });
      KelvoAnalytics.track("viewedModal", { modalType: "warning", modalMessage: subTitle, view });
      return;
    }
    // The new day goes to the end: with Mon, Wed and Fri, moving Wed to Thu hands setDays Mon,
    // Fri, Thu. The report takes its dates from the result, not from this list.
    const changed = setDays(schedule, [...days.filter((one) => one !== old), day], zone);
    onChange(changed);
    KelvoAnalytics.track("setDate", { dateStrings: changed.days, view });
  }

  return (
    <>
      <EditDatesCell
        title={isStanding(schedule) ? "START DATE" : "DATE OF SHIFT"}
        days={days}
        canAdd={canAddDays(schedule)}
        onUpdate={(changed) => {
          onPress();
          onChange(setDays(schedule, changed, zone));
        }}
        onPress={(day) => {
          onPress();
          setEdited(day);
        }}
      />
      {edited ? (
        <CalendarModal
          day={edited}
          isStanding={isStanding(schedule)}
          zone={zone}
          onSubmit={(day) => replace(edited, day)}
          onRequestClose={() => setEdited(null)}
        />
      ) : null}
    </>
  );
}
