/*
 * Shows a wheel of months beside a wheel of years in a sheet, and hands the owner the month as
 * text on OK. Both wheels go through `turn`, which changes the held month and keeps it from
 * passing the current one. The state lives outside the window's content, and `date` is read only
 * for its first value.
 */
import { useState } from "react";
import { inZone, readMonth } from "#/domain/time/inZone";
import { writeMonth } from "#/domain/time/months";
import { strings } from "#/strings/tableB";
import { Window } from "../windows/Window";
import { count } from "./columns";
import { WheelRow } from "./DateWheels";
import { PickerSheet } from "./PickerSheet";
import { Wheel } from "./Wheel";

type Props = {
  /** A month like "Mar 2021", or nothing yet. */
  date?: string | null;
  visible: boolean;
  onRequestClose: () => void;
  /** Gives a month like "Mar 2021". The owner closes the picker. */
  onDateChange: (month: string) => void;
};

const months = [
  strings.jan,
  strings.feb,
  strings.march,
  strings.april,
  strings.may,
  strings.june,
  strings.july,
  strings.aug,
  strings.sep,
  strings.oct,
  strings.nov,
  strings.dec,
];

/**
 * The current year and the 59 before it.
 */
const YEARS = 60;

/** Asks for a month up to the current one. After a cancel the wheels stand where they were left. */
export function CommonMonthPicker({ date, visible, onRequestClose, onDateChange }: Props) {
  const now = inZone(new Date());
  const [held, setHeld] = useState(() => {
    const month = date ? readMonth(date) : now;
    return { year: month.year(), month: month.month() };
  });

  function turn(changed: Partial<typeof held>) {
    const next = { ...held, ...changed };
    // In March 2024, turning the year from 2023 to 2024 with October held would give a month to
    // come, so March 2024 is held instead.
    const isAhead = next.year === now.year() && next.month > now.month();
    setHeld(isAhead ? { year: now.year(), month: now.month() } : next);
  }

  return (
    <Window visible={visible} onRequestClose={onRequestClose}>
      <PickerSheet
        name={strings.select_a_date}
        onCancel={onRequestClose}
        onSubmit={() => onDateChange(writeMonth(new Date(held.year, held.month, 15, 12)))}
      >
        <WheelRow>
          <Wheel
            name={strings.month}
            options={months}
            index={held.month}
            onPick={(month) => turn({ month })}
          />
          <Wheel
            name={strings.year}
            options={count(YEARS, (back) => now.year() - back)}
            index={now.year() - held.year}
            onPick={(back) => turn({ year: now.year() - back })}
          />
        </WheelRow>
      </PickerSheet>
    </Window>
  );
}
