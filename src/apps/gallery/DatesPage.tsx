/*
 * Shows the date and time widgets, each fed from state of the page and reporting back into it. The
 * text field only displays the birthday and opens the picker, which closes itself through the
 * page's flag. The two month grids share their month and selected day, so they move together
 * though their limits and titles differ.
 */
import { useState } from "react";
import { dayIn, moveDay } from "#/domain/time/calendar";
import { formatDate } from "#/domain/time/format";
import { strings } from "#/strings/tableB";
import { ClockWheels } from "#/ui/dates/ClockWheels";
import { CommonDatePicker } from "#/ui/dates/CommonDatePicker";
import { DatePicker } from "#/ui/dates/DatePicker";
import { MonthGrid } from "#/ui/dates/MonthGrid";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { BodyText2 } from "#/ui/typography/Typography";
import { Sample, Samples } from "./Samples";

const zone = "America/New_York";

export function DatesPage() {
  // Kept as text, in the same form that `onDateChange` writes below, because this one value feeds
  // both the text field and the picker's `date`.
  const [birthday, setBirthday] = useState("March 5, 1990");
  const [isOpen, setIsOpen] = useState(false);
  const [time, setTime] = useState(new Date());
  // The calendar day in New York, which near midnight can differ from the day on the device. It is
  // worked out again on each render, while the states started from it keep their first value.
  const today = dayIn(zone);
  const [clock, setClock] = useState("14:30");
  // Holds a day and not a month number: it starts as today, whatever day of the month that is.
  const [month, setMonth] = useState(today);
  // Starts at tomorrow, which lies after the `minDay` of the second grid, so the first selection
  // is valid in both.
  const [day, setDay] = useState(moveDay(today, 1));
  return (
    <Samples>
      <Sample name="CommonDatePicker">
        <FloatingLabelTextInput
          placeholder={strings.select_a_date}
          value={birthday}
          editable={false}
          onPressCell={() => setIsOpen(true)}
        />
        <CommonDatePicker
          date={birthday}
          maxDate={new Date()}
          visible={isOpen}
          onRequestClose={() => setIsOpen(false)}
          onDateChange={(date) => {
            setIsOpen(false);
            // Picking the fifth of March 1990 stores "March 5, 1990". No zone is passed here,
            // whereas the last sample prints its time in New York next to the same instant in UTC
            // from `toISOString`.
            setBirthday(formatDate(date, null, { format: "MMMM D, YYYY" }));
          }}
        />
      </Sample>
      <Sample name="MonthGrid: with dots, and with a first day">
        <MonthGrid
          month={month}
          onChangeMonth={setMonth}
          today={today}
          selectedDay={day}
          onPressDay={setDay}
          markedDays={{ [today]: true, [moveDay(today, 2)]: true }}
        />
        <MonthGrid
          month={month}
          onChangeMonth={setMonth}
          today={today}
          selectedDay={day}
          onPressDay={setDay}
          minDay={today}
          titleFormat="MMM YYYY"
          previousText="  PREVIOUS"
          nextText="NEXT  "
        />
      </Sample>
      <Sample name={`ClockWheels: ${clock}`}>
        <ClockWheels clock={clock} onChange={setClock} />
      </Sample>
      <Sample name="DatePicker with a time, in New York">
        <DatePicker mode="datetime" date={time} zone={zone} onChange={setTime} />
        <BodyText2>{`${formatDate(time, zone, { format: "LLLL z" })}, ${time.toISOString()}`}</BodyText2>
      </Sample>
    </Samples>
  );
}
