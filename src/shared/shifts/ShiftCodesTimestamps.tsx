/*
 * Draws up to four labeled rows, start and end of the work, each followed by its code if the gig
 * requires codes. Every time passes through one helper, so all rows share the same zone and
 * format, and a time that formats to nothing is replaced by words.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { Shift } from "#/domain/records/shift";
import { formatTime } from "#/domain/time/format";
import { strings } from "#/strings/tableB";
import { BodyText2, Caption } from "#/ui/typography/Typography";

type Props = { gig: Shift; hideTitle?: boolean; style?: StyleProp<ViewStyle> };

/** When the work started and ended, and when the codes were entered, on the clock of the location. */
export function ShiftCodesTimestamps({ gig, hideTitle = false, style }: Props) {
  // An adjusted time takes precedence over the clocked one; the end below follows the same rule.
  const start = gig.adjustedStartTime || gig.clockedInAt;
  // Before the start there is nothing to record, so not even the title is drawn.
  if (!start) return null;
  const clock = (time: string | null | undefined) =>
    formatTime(time, gig.locationTimezone, { format: "h:mma" });
  const end = gig.adjustedEndTime || gig.clockedOutAt;
  const code = (time: string | null | undefined) => clock(time) || strings.code_not_entered;
  return (
    <View style={style}>
      {hideTitle ? null : (
        <Caption color="#444444" style={{ marginBottom: 5 }}>
          {strings.check_in_out_records}
        </Caption>
      )}
      <Row label={strings.started_gig} value={clock(start)} />
      {gig.startEndCodeRequired ? (
        <Row label={strings.start_code_entered} value={code(gig.startCodeSubmittedAt)} />
      ) : null}
      <Row label={strings.ended_gig} value={clock(end) || strings.shift_not_ended} />
      {gig.startEndCodeRequired ? (
        <Row label={strings.end_code_entered} value={code(gig.endCodeSubmittedAt)} />
      ) : null}
    </View>
  );
}

const Row = ({ label, value }: { label: string; value: string }) => (
  <BodyText2 dark>
    <BodyText2 bold>{label}</BodyText2>
    {value}
  </BodyText2>
);
