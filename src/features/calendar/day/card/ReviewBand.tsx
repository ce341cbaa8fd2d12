/*
 * Draws the strip on a shift card that either counts down the time left to review the Pro or says
 * that it has run out. One clock reading yields a text or null, and that value alone picks the
 * view. A press hands the shift back to the parent through onReview.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { getDifferenceBetweenDatetimesString } from "#/domain/shifts/duration";
import { getReviewDeadline, reviewExpired } from "#/domain/shifts/review";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useByClock } from "#/ui/hooks/useNow";
import { BodyText2 } from "#/ui/typography/Typography";

type Props = { gig: Shift; onReview: (gig: Shift) => void };

/** How long the business can still review the Pro of a shift. */
export function ReviewBand({ gig, onReview }: Props) {
  // Null means expired, so the state and the text come from the same moment and can't contradict
  // each other.
  const timeLeft = useByClock((now) =>
    reviewExpired(gig, now)
      ? null
      : getDifferenceBetweenDatetimesString(getReviewDeadline(gig), now),
  );
  if (timeLeft === null) {
    return (
      <View style={styles.band}>
        <BodyText2 dark>Review time expired</BodyText2>
      </View>
    );
  }
  return (
    <View style={styles.band}>
      <BodyText2 dark>
        {"You have "}
        <BodyText2 bold>{timeLeft}</BodyText2>
        {" to complete this review"}
      </BodyText2>
      <KelvoButton type="bordered" labelSize={12} onPress={() => onReview(gig)}>
        START REVIEW
      </KelvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 10, padding: 15, borderTopWidth: 1, borderTopColor: colors.separator },
});
