/*
 * Shows the rating that getRating finds for the signed-in worker on a gig, with its age, and
 * nothing when there is none. RatingPicture is exported on its own and draws whichever rating it
 * is given: a thumb when recommends is a boolean, so also for false, and stars otherwise.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift, ShiftRating } from "#/domain/records/shift";
import { getRating } from "#/domain/shifts/review";
import { formatTimeFromNow } from "#/domain/time/fromNow";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { ThumbPicture } from "#/ui/artwork/ThumbPicture";
import { useNow } from "#/ui/hooks/useNow";
import { StarIcon } from "#/ui/icons/ratings";
import { BodyText2 } from "#/ui/typography/Typography";

/** What the worker thought of this gig. */
export function OwnRating({ gig }: { gig: Shift }) {
  const userId = useWorkerState(({ me }) => me.id);
  const rating = getRating(gig, userId);
  if (!rating) return null;
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <BodyText2 dark>{strings.you_rated}</BodyText2>
        <TimeAgo time={rating.created_at} />
      </View>
      <RatingPicture rating={rating} />
    </View>
  );
}

/** A thumb. Older ratings have stars. */
export const RatingPicture = ({ rating }: { rating: ShiftRating }) =>
  typeof rating.recommends === "boolean" ? (
    <ThumbPicture isUp={rating.recommends} isActive size={24} />
  ) : (
    <Stars count={rating.scaleValue ?? 0} />
  );

/**
 * The clock is read here and not in OwnRating, so that a new minute redraws this text alone.
 */
function TimeAgo({ time }: { time: string }) {
  return <BodyText2>{formatTimeFromNow(time, useNow("minute"))}</BodyText2>;
}

/**
 * Places up to count are filled: a count of 3 fills 1, 2 and 3 and is labelled "3 / 5". A rating
 * without scaleValue arrives as 0 and leaves all five empty.
 */
const Stars = ({ count }: { count: number }) => (
  <View role="img" aria-label={`${count} / 5`} style={{ flexDirection: "row" }}>
    {[1, 2, 3, 4, 5].map((place) => (
      <StarIcon key={place} stared={place <= count} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: {
    gap: 8,
    padding: 17,
    borderTopWidth: 14,
    borderTopColor: colors.porcelain,
    backgroundColor: colors.white,
  },
  head: { flexDirection: "row", justifyContent: "space-between" },
});
