import { StyleSheet, View } from "react-native";
import { formatTime } from "#/domain/time/format";
import { CheckPicture } from "#/ui/artwork/CheckPicture";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { type Accent, accentBar } from "./accent";

type Props = {
  startsAt: string;
  endsAt: string;
  /** Without one, the times are the phone's. */
  timezone?: string | null;
  /** Beside times that could be taken for those of another clock. */
  zoneName?: string;
  /** In cents per hour. */
  rate?: number;
  /** With it, a bar of this colour stands at the left. */
  accent?: Accent;
  /** For a row that can be chosen. */
  isSelected?: boolean;
};

/** One line of a list of gigs or interviews: when, and for how much. */
export function GigScheduleAndRateView({
  startsAt,
  endsAt,
  timezone,
  zoneName = "",
  rate,
  accent,
  isSelected,
}: Props) {
  const format = (time: string, pattern: string) => formatTime(time, timezone, { format: pattern });
  return (
    <View style={styles.row}>
      {isSelected === undefined ? null : <CheckPicture isChecked={isSelected} />}
      <View style={[styles.times, accent && accentBar(accent)]}>
        <BodyText1 bold>{format(startsAt, "ddd MMM D, YYYY")}</BodyText1>
        <BodyText2>
          {`${format(startsAt, "h:mma")} - ${format(endsAt, "h:mma")} ${zoneName}`.trim()}
        </BodyText2>
      </View>
      {rate ? <MoneyLabel rate={rate} unit="/HR" isDark={accent === "secondary"} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 14 },
  times: { flex: 1 },
});
