/*
 * Draws the foot of a past gig's card in one of four states, tested in this order: never clocked
 * in, already rated, too late or not clocked out, and still open for a review. The last state
 * relies on the earlier tests having ruled out the others. Two states carry a button, one to text
 * support and one to open the review. The clock drives both the switch to expired and the time
 * that is left.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { getRating, getReviewDeadline, reviewExpired } from "#/domain/shifts/review";
import { formatDate } from "#/domain/time/format";
import { formatDistance } from "#/domain/time/fromNow";
import { navigate } from "#/navigation/navigation";
import { settings } from "#/platform/build/configuration";
import { textKelvo } from "#/shared/session/textKelvo";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useByClock } from "#/ui/hooks/useNow";
import { BodyText2 } from "#/ui/typography/Typography";
import { RatingPicture } from "../../body/OwnRating";

type Props = { gig: Shift; location?: Location };

/** What the worker thought of the place, or can still say. */
export function OwnReview({ gig, location }: Props) {
  const userId = useWorkerState(({ me }) => me.id);
  // Follows the clock, so the review button can give way to the expired text while the card is on
  // screen.
  const isExpired = useByClock((now) => reviewExpired(gig, now));
  const rating = getRating(gig, userId);

  if (!gig.clockedInAt) {
    return (
      <Foot
        text={strings.you_did_not_start_gig}
        button={strings.contact_us}
        onPress={() => textKelvo({ number: settings.CUSTOMER_SUPPORT_PHONE_NUMBER })}
      />
    );
  }
  // Tested before the deadline, so a rating stays visible after the time for reviews is over.
  if (rating) {
    // The day is that of the gig's timezone: a rating given at 02:00 UTC belongs to the evening
    // before when the gig is in Los Angeles.
    const day = formatDate(rating.created_at, gig.locationTimezone, { format: "MMMM D, YYYY" });
    return (
      <Foot text={`${strings.you_rated} ${day}`}>
        <RatingPicture rating={rating} />
      </Foot>
    );
  }
  // A gig without a clock-out ends here even if its deadline hasn't passed, so the review below
  // needs both a clock-in and a clock-out.
  if (isExpired || !gig.clockedOutAt) {
    return (
      <Foot text={strings.no_review_completed}>
        <BodyText2 style={styles.right}>{strings.review_time_expired}</BodyText2>
      </Foot>
    );
  }
  return (
    <Foot
      text={strings.no_review_completed}
      button={strings.complete_review}
      onPress={() => navigate("Review", { gig, location })}
    >
      <TimeLeft gig={gig} />
    </Foot>
  );
}

function TimeLeft({ gig }: { gig: Shift }) {
  // Read in a component of its own, so a change of the remaining time draws only this text again
  // and not the whole foot.
  const span = useByClock((now) => formatDistance(getReviewDeadline(gig), now));
  return <BodyText2 style={styles.right}>{strings.time_left(span)}</BodyText2>;
}

type FootProps = { text: string; children?: ReactNode; button?: string; onPress?: () => void };

/**
 * The button depends on its text alone, so an onPress without a button text has no effect.
 */
const Foot = ({ text, children, button, onPress }: FootProps) => (
  <View style={styles.foot}>
    <View style={styles.row}>
      <BodyText2 dark style={{ flexShrink: 1 }}>
        {text}
      </BodyText2>
      {children}
    </View>
    {button ? (
      <KelvoButton type="bordered" onPress={onPress} labelSize={12} style={styles.button}>
        {button}
      </KelvoButton>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  foot: {
    gap: 10,
    marginHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.ash,
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 10 },
  right: { flexShrink: 1, textAlign: "right" },
  button: { minHeight: 40, borderRadius: 3 },
});
