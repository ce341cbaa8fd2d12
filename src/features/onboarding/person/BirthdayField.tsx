/*
 * Shows the birthday in a field that can't be typed into and opens a date picker when pressed. A
 * picked day reaches the parent as text only if `isAdult` accepts it; otherwise a warning appears.
 */
import { useState } from "react";
import { isAdult, writeBirthday } from "#/domain/signUp/birthday";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { strings } from "#/strings/tableA";
import { CommonDatePicker } from "#/ui/dates/CommonDatePicker";
import { useDialog } from "#/ui/dialogs/useDialog";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";

type Props = {
  /** Such as "March 5, 1990", or empty. */
  birthday: string;
  onChange: (birthday: string) => void;
};

/** Asks for a birthday. Nobody under 18 can work. */
export function BirthdayField({ birthday, onChange }: Props) {
  const [isPicking, setIsPicking] = useState(false);
  const dialog = useDialog();

  // The picker closes for an accepted and a refused day alike. After a refusal `onChange` isn't
  // called, so the birthday from before stays.
  function pick(day: Date) {
    setIsPicking(false);
    if (isAdult(day)) return onChange(writeBirthday(day));
    dialog.show({
      title: strings.warning,
      subTitle: strings.birthday_warning,
      negativeText: strings.ok,
    });
  }

  return (
    <>
      <FloatingLabelTextInput
        placeholder={strings.birthday}
        editable={false}
        showArrowDownIcon
        value={birthday}
        onPressCell={() => {
          // Another field may still have the keyboard open, and pressing this one brings no text
          // input into focus.
          hideKeyboard();
          setIsPicking(true);
        }}
      />
      <CommonDatePicker
        date={birthday}
        maxDate={new Date()}
        visible={isPicking}
        onRequestClose={() => setIsPicking(false)}
        onDateChange={pick}
      />
    </>
  );
}
