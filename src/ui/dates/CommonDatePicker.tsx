import { useEffect, useEffectEvent, useState } from "react";
import { readDay } from "#/domain/time/inZone";
import { askForDay } from "#/platform/inputs/datePicker";
import { strings } from "#/strings/tableB";
import { Window } from "../windows/Window";
import { DatePicker } from "./DatePicker";
import { PickerSheet } from "./PickerSheet";

type Props = {
  /** A day like "March 5, 1990". Any other text counts as no day yet. */
  date?: string;
  /** The last day that can be picked. */
  maxDate?: Date;
  visible?: boolean;
  onRequestClose?: () => void;
  /** A day was picked. The owner closes the picker. */
  onDateChange?: (date: Date) => void;
};

/** Asks for a day: on Android in the phone's own dialog, elsewhere in a sheet. */
export const CommonDatePicker = (props: Props) =>
  askForDay ? <Dialog {...props} /> : <Sheet {...props} />;

function Dialog({ date = "", maxDate, visible = false, onRequestClose, onDateChange }: Props) {
  const finish = useEffectEvent((day: Date | null) =>
    day ? onDateChange?.(day) : onRequestClose?.(),
  );
  const ask = useEffectEvent(() =>
    askForDay?.({ date: readDay(date) ?? new Date(), maxDate }).then((day) => finish(day)),
  );
  useEffect(() => {
    if (visible) ask();
  }, [visible]);
  return null;
}

const Sheet = ({ visible = false, ...content }: Props) => (
  <Window visible={visible} onRequestClose={() => content.onRequestClose?.()}>
    <Content {...content} />
  </Window>
);

/** There while the sheet is open, so each opening starts from the owner's day. */
function Content({ date = "", maxDate, onRequestClose, onDateChange }: Props) {
  const [held, setHeld] = useState(() => readDay(date) ?? new Date());
  return (
    <PickerSheet
      name={strings.select_a_date}
      onCancel={onRequestClose}
      onSubmit={() => onDateChange?.(held)}
    >
      <DatePicker mode="date" date={held} maxDate={maxDate} onChange={setHeld} />
    </PickerSheet>
  );
}
