/*
 * Renders the block that names a gig: its role, its place and one line with day, times and zone,
 * with an optional title above, a running clock below and a pay rate at the right. A single zone
 * is worked out first and used for every time and for the zone's name, so the parts of that line
 * can't disagree. The ticking is left to TimeLabel, so this component sets no timer itself.
 */
import { StyleSheet, View } from "react-native";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import { formatTime, timezoneName } from "#/domain/time/format";
import { strings } from "#/strings/tableA";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { type Accent, accentBar } from "./accent";
import { TimeLabel } from "./TimeLabel";

type Props = {
  /** An interview has no zone: its times are the phone's. */
  gig: Pick<
    Shift,
    "startsAt" | "endsAt" | "roleCode" | "roleName" | "locationName" | "clockedInAt"
  > & {
    locationTimezone?: string | null;
  };
  /** For a record that doesn't name its place. */
  location?: Partial<Pick<Location, "name" | "timezone">> | null;
  /** In place of the gig's own. */
  roleName?: string;
  theme?: Accent;
  /** In cents per hour. */
  rate?: number | null;
  shouldShowScheduledTimeTitle?: boolean;
  shouldShowTimeElapsed?: boolean;
};

/** Says at the top of a modal which gig it is about. */
export function KelvoModalGigInfo({
  gig,
  location,
  roleName = getRoleName(gig),
  theme,
  rate,
  shouldShowScheduledTimeTitle = false,
  shouldShowTimeElapsed = false,
}: Props) {
  // With `||`, an empty zone on the gig falls through to the location's as well. The gig wins
  // here, while for the name of the place `location` wins.
  const zone = gig.locationTimezone || location?.timezone;
  const format = (time: string, pattern: string) => formatTime(time, zone, { format: pattern });
  // Only the start gives the day: a gig from 10:00pm on March 3 to 6:00am shows March 3 alone.
  const day = format(gig.startsAt, "MMM D, YYYY");
  const times = `${format(gig.startsAt, "h:mma")} - ${format(gig.endsAt, "h:mma")}`;
  // A rate of 0 draws no money label, just like null. The trim drops the last space when the zone
  // has no name.
  return (
    <View>
      {shouldShowScheduledTimeTitle ? (
        <BodyText2 style={styles.title}>{strings.scheduled_time}</BodyText2>
      ) : null}
      <View style={styles.row}>
        <View style={[styles.gig, accentBar(theme)]}>
          <Header2>{roleName}</Header2>
          <BodyText2 dark>{location?.name ?? gig.locationName}</BodyText2>
          <BodyText2>{`${day} • ${times} ${timezoneName(zone, gig.startsAt)}`.trim()}</BodyText2>
          {shouldShowTimeElapsed ? (
            <BodyText2>
              {`${strings.time_elapsed}: `}
              <TimeLabel gig={gig} />
            </BodyText2>
          ) : null}
        </View>
        {rate ? <MoneyLabel rate={rate} unit="/HR" /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  row: { flexDirection: "row", justifyContent: "space-between", gap: 10 },
  gig: { flex: 1, gap: 3 },
});
