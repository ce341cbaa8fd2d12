/*
 * Shows the two date pickers with live state. The first is opened by a read-only input and passes
 * its date around as text; the second edits a `Date` in a fixed zone, with the result printed
 * below it.
 */
import { useState } from "react";
import { formatDate } from "#/domain/time/format";
import { strings } from "#/strings/tableB";
import { CommonDatePicker } from "#/ui/dates/CommonDatePicker";
import { DatePicker } from "#/ui/dates/DatePicker";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { BodyText2 } from "#/ui/typography/Typography";
import { Sample, Samples } from "./Samples";

const zone = "America/New_York";

export function DatesPage() {
  // This text is both the input's value and the picker's date, so it has to keep the "MMMM D,
  // YYYY" form that `onDateChange` writes, such as "July 9, 2001".
  const [birthday, setBirthday] = useState("March 5, 1990");
  const [isOpen, setIsOpen] = useState(false);
  // An instant, not a wall-clock time: 12:00 UTC in July is printed as 8:00 AM for New York, while
  // `toISOString` still says 12:00.
  const [time, setTime] = useState(new Date());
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
            setBirthday(formatDate(date, null, { format: "MMMM D, YYYY" }));
          }}
        />
      </Sample>
      <Sample name="DatePicker with a time, in New York">
        <DatePicker mode="datetime" date={time} zone={zone} onChange={setTime} />
        <BodyText2>{`${formatDate(time, zone, { format: "LLLL z" })}, ${time.toISOString()}`}</BodyText2>
      </Sample>
    </Samples>
  );
}
