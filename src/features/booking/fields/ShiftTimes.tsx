import { StyleSheet, Text, View } from "react-native";
import { endAt, formatClock, type ShiftHours, startAt } from "#/domain/booking/hours";
import { colors } from "#/domain/constants/colors";
import { useBackKey } from "#/navigation/useBackKey";
import { ClockWheels } from "#/ui/dates/ClockWheels";
import { useAfterRoll } from "#/ui/dates/useAfterRoll";
import { useSpoken } from "#/ui/hooks/useSpoken";
import { SelectionCell } from "#/ui/inputs/SelectionCell";

/** Which end of the shift the wheels turn. */
export type OpenWheels = "start" | "end" | null;

type Props = {
  hours: ShiftHours | null;
  /** What is wrong with them. */
  warning: string;
  open: OpenWheels;
  /** Without hours the form proposes some. */
  onOpen: (open: OpenWheels) => void;
  onChange: (hours: ShiftHours) => void;
};

/** The start and the end of a shift, on the clock of its location. */
export function ShiftTimes({ hours, warning, open, onOpen, onChange }: Props) {
  useSpoken(warning);
  const change = useAfterRoll(onOpen);
  useBackKey(open ? () => change(null) : undefined);
  const cell = (end: "start" | "end") => ({
    text: hours ? formatClock(hours[end]) : "",
    selected: open === end,
    onPress: () => change(open === end ? null : end),
  });
  const nextDay = hours?.endsNextDay ? " (Next Day)" : "";
  return (
    <View>
      <View style={styles.row}>
        <SelectionCell title="START TIME" placeholder="Start time" {...cell("start")} />
        <SelectionCell title={`END TIME${nextDay}`} placeholder="End time" {...cell("end")} />
      </View>
      {warning ? (
        <Text role="alert" style={styles.warning}>
          {warning}
        </Text>
      ) : null}
      {hours && open ? (
        <ClockWheels
          key={open}
          clock={hours[open]}
          onChange={(clock) => onChange((open === "start" ? startAt : endAt)(hours, clock))}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // With large text one of the titles may need a second line.
  row: { flexDirection: "row", alignItems: "flex-end", gap: 20 },
  warning: {
    marginTop: 8,
    fontFamily: "ProximaNova-Regular",
    fontSize: 14,
    color: colors.brandRed,
  },
});
