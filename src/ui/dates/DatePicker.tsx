import { MINUTE } from "#/domain/time/instant";
import { type DatePickerProps, SystemWheels } from "#/platform/inputs/datePicker";
import { DateWheels } from "./DateWheels";

const Wheels = SystemWheels ?? DateWheels;

/** Picks a day, or a moment to the minute, on the calendar and clock of any zone. */
export const DatePicker = ({ onChange, ...rest }: DatePickerProps) => (
  <Wheels
    {...rest}
    onChange={(date) => onChange(new Date(Math.floor(date.getTime() / MINUTE) * MINUTE))}
  />
);
