import { type PropsWithChildren, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { DAY } from "#/domain/time/instant";
import { inZone } from "#/domain/time/inZone";
import type { DatePickerProps } from "#/platform/inputs/datePicker";
import { getClockColumns, getDayColumns } from "./columns";
import { Wheel } from "./Wheel";

const FIRST_DAY = new Date(1900, 0, 1);
const REACH = 60 * DAY;

/** Wheels for a day, or for a day and a time. */
export function DateWheels({ mode, date, zone, minDate, maxDate, onChange }: DatePickerProps) {
  // Two wheels can come to rest before the owner has drawn the first change.
  const latest = useRef(date);
  latest.current = date;

  const [opened] = useState(date.getTime());
  const [earliest, last] =
    mode === "date"
      ? [FIRST_DAY, new Date()]
      : [new Date(opened - REACH), new Date(opened + REACH)];
  const getColumns = mode === "date" ? getDayColumns : getClockColumns;
  const columns = getColumns(
    inZone(date, zone),
    inZone(minDate ?? earliest, zone),
    inZone(maxDate ?? last, zone),
  );

  return (
    <WheelRow>
      {columns.map(({ name, options, index, pick }) => (
        <Wheel
          key={name}
          name={name}
          options={options}
          index={index}
          onPick={(row) => {
            const picked = pick(inZone(latest.current, zone), row).toDate();
            latest.current = clamp(picked, minDate, maxDate);
            onChange(latest.current);
          }}
        />
      ))}
    </WheelRow>
  );
}

/** Wheels beside each other, with a bar behind what is picked. */
export const WheelRow = ({ children }: PropsWithChildren) => (
  <View style={styles.wheels}>
    <View style={styles.middle} pointerEvents="none" />
    {children}
  </View>
);

function clamp(date: Date, min?: Date, max?: Date) {
  if (min && date < min) return min;
  if (max && date > max) return max;
  return date;
}

const styles = StyleSheet.create({
  wheels: { flexDirection: "row", justifyContent: "center", paddingHorizontal: 12 },
  middle: {
    position: "absolute",
    top: 72,
    left: 12,
    right: 12,
    height: 36,
    borderRadius: 8,
    backgroundColor: colors.porcelain,
  },
});
