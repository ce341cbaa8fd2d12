/*
 * Supplies the text of two dialogs, for a worker who is too far away and for a gig that is over,
 * both ending in the same line of help. That line offers a text message, already filled in with
 * the gig's id, place and scheduled times, or a phone call. Neither component opens a dialog
 * itself.
 */
import { StyleSheet, Text, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { formatWithDashes } from "#/domain/phone/phone";
import type { Shift } from "#/domain/records/shift";
import { formatTime } from "#/domain/time/format";
import { settings } from "#/platform/build/configuration";
import { openUrl } from "#/platform/links/links";
import { textKelvo } from "#/shared/session/textKelvo";
import { strings } from "#/strings/tableA";
import { BodyText1 } from "#/ui/typography/Typography";

/** Where the worker has to be, and who helps if they are there. */
export const TooFar = ({ gig }: { gig: Shift }) => (
  <View style={styles.lines}>
    <Line>{`${strings.you_must_be_at} ${gig.locationName} ${strings.to_start_your_gig}.`}</Line>
    <Line>{strings.if_you_think}</Line>
    <Helpers gig={gig} />
  </View>
);

/** For a worker who couldn't start the gig in time, and wants to be paid. */
export const TooLate = ({ gig }: { gig: Shift }) => (
  <View style={styles.lines}>
    <Line>{strings.if_you_worked_it}</Line>
    <Helpers gig={gig} />
  </View>
);

function Helpers({ gig }: { gig: Shift }) {
  const { id, startsAt, endsAt, locationName } = gig;
  const write = (time: string) => formatTime(time, null, { format: "HH:mma MM-DD-YYYY" });

  async function text() {
    const result = await textKelvo({
      text:
        `${strings.gig} #${id} ${strings.location_first_cap}: ${locationName} ` +
        `${strings.scheduled_start_time}: ${write(startsAt)} ` +
        `${strings.scheduled_end_time}: ${write(endsAt)}`,
    });
    // Tracked after the wait, because the event carries the result of the message. The view name
    // is the same whichever of the two texts holds the link.
    KelvoAnalytics.track("sentSmsLocation", { view: "myGigCell", result });
  }

  // The call uses the number just as the settings hold it; the dashes are only for display.
  return (
    <Line>
      <Text role="link" style={styles.link} onPress={text}>
        {strings.text_us}
      </Text>
      {` ${strings.or_call} `}
      <Text
        role="link"
        style={styles.link}
        onPress={() => openUrl(`tel:${settings.WORKER_CONTACT}`)}
      >
        {formatWithDashes(settings.WORKER_CONTACT)}
      </Text>
    </Line>
  );
}

/**
 * `dark` stands before the props and can be overridden. The style stands after them, so one passed
 * by a caller would be replaced, not merged.
 */
const Line = (props: React.ComponentProps<typeof BodyText1>) => (
  <BodyText1 dark {...props} style={{ textAlign: "center" }} />
);

const styles = StyleSheet.create({
  lines: { marginTop: 20 },
  link: { color: colors.basil },
});
