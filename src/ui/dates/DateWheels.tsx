import { type PropsWithChildren, useReducer, useRef, useState } from "react";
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
export function DateWheels({ mode, date, zone, maxDate, onChange }: DatePickerProps) {
  // Two wheels can come to rest before the owner has drawn the first change.
  const latest = useRef(date);
  latest.current = date;
  // The owner may take another date than the one that was rolled to, or stay with its own.
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  const [opened] = useState(date.getTime());
  const [earliest, last] =
    mode === "date"
      ? [FIRST_DAY, new Date()]
      : [new Date(opened - REACH), new Date(opened + REACH)];
  const getColumns = mode === "date" ? getDayColumns : getClockColumns;
  const columns = getColumns(
    inZone(date, zone),
    inZone(earliest, zone),
    inZone(maxDate ?? last, zone),
  );

  return (
    <WheelRow>
      {columns.map(({ pick, ...column }) => (
        <Wheel
          {...column}
          key={column.name}
          onPick={(row) => {
            latest.current = pick(inZone(latest.current, zone), row).toDate();
            onChange(latest.current);
            redraw();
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
