import PhonePicker, { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import type { ComponentType } from "react";
import { device } from "../device/device";

export type DatePickerProps = {
  mode: "date" | "datetime";
  date: Date;
  /** Whose calendar and clock it shows. Without one they are the phone's. */
  zone?: string | null;
  maxDate?: Date;
  onChange: (date: Date) => void;
};

/** The wheels of iPhones. Android has none that can stand on a page. */
export const SystemWheels: ComponentType<DatePickerProps> | null =
  device.os === "ios"
    ? ({ mode, date, zone, maxDate, onChange }) => (
        <PhonePicker
          display="spinner"
          themeVariant="light"
          style={{ alignSelf: "center" }}
          mode={mode}
          value={date}
          timeZoneName={zone ?? undefined}
          maximumDate={maxDate}
          onValueChange={(_event, picked) => onChange(picked)}
        />
      )
    : null;

type AskForDay = (options: { date: Date; maxDate?: Date }) => Promise<Date | null>;

/** Android's own dialog for a day. It gives null when it is dismissed. */
export const askForDay: AskForDay | null =
  device.os === "android"
    ? ({ date, maxDate }) =>
        new Promise((done) =>
          DateTimePickerAndroid.open({
            mode: "date",
            display: "spinner",
            value: date,
            // Without one it begins in 1970, and most birthdays of older people would be another day.
            minimumDate: new Date(1900, 0, 1),
            maximumDate: maxDate,
            onValueChange: (_event, picked) => done(picked),
            onDismiss: () => done(null),
            onError: () => done(null),
          }),
        )
    : null;
