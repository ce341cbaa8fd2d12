import { type Instant, MINUTE } from "#/domain/time/instant";
import { nearestReading } from "#/domain/time/nearestReading";
import { type DatePickerProps, SystemWheels } from "#/platform/inputs/datePicker";
import { DateWheels } from "./DateWheels";

type Props = DatePickerProps & {
  /** In the night when the clocks go back, an hour comes twice. Then the time next to this one is meant. */
  near?: Instant;
};

/** Picks a day, or a moment to the minute, on the calendar and clock of any zone. */
export function DatePicker({ near, onChange, ...rest }: Props) {
  const { zone, maxDate } = rest;
  function change(picked: Date) {
    const meant = near === undefined ? picked : nearestReading(picked, near, zone);
    const date = maxDate && meant > maxDate ? maxDate : meant;
    onChange(new Date(Math.floor(date.getTime() / MINUTE) * MINUTE));
  }
  // Those of iPhones don't tell that they still roll, and a gig is paid by the time on them.
  const Wheels = (rest.mode === "date" && SystemWheels) || DateWheels;
  return <Wheels {...rest} onChange={change} />;
}
