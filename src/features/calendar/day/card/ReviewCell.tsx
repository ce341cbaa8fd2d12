/*
 * Shows the review that a business left for a shift: thumb, verdict, date and, if there is one, a
 * comment that folds. The rating is read from the store by shift id. When it isn't there, the load
 * hook dispatches a request for it, and the cell draws a spinner or nothing until the store has an
 * entry.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { formatDate } from "#/domain/time/format";
import { nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { ThumbPicture } from "#/ui/artwork/ThumbPicture";
import { activityIndicator } from "#/ui/display/indicators";
import { useLoad } from "#/ui/hooks/useLoad";
import { ArrowDown, ArrowUp } from "#/ui/icons/arrows";
import { Divider } from "#/ui/typography/Divider";
import { BodyText2, Caption } from "#/ui/typography/Typography";

/** What the business thought of the Pro of a shift. */
export function ReviewCell({ shiftId }: { shiftId: number }) {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  // No list and an empty list both end as undefined here, and of several ratings the first one
  // counts.
  const rating = useBusinessState(({ shiftRatings }) => shiftRatings[shiftId]?.[0]);
  // A rating already in the store makes the loader answer nothingToAsk without dispatching a
  // request.
  const { isFirst } = useLoad(
    async () =>
      rating ? nothingToAsk : dispatch(BusinessActions.getShiftRating(organizationId, shiftId)),
    shiftId,
  );
  // The list uses the same cell again for another shift.
  const [openId, setOpenId] = useState<number | null>(null);
  // Comparing ids folds a reused cell by itself: opened for shift 12 and then given shift 15, 12
  // === 15 is false.
  const isOpen = openId === shiftId;

  if (!rating) {
    // As high as the row will be, so that the list doesn't move.
    return isFirst ? (
      <View style={[styles.cell, styles.loading]}>{activityIndicator("small")}</View>
    ) : null;
  }
  const recommends = Boolean(rating.recommends);
  // A comment of blanks alone trims to an empty string, so the divider, the quote and the toggle
  // are all left out.
  const comments = rating.comments?.trim();
  return (
    <View style={styles.cell}>
      <View style={styles.row}>
        <ThumbPicture isActive isUp={recommends} size={24} />
        <BodyText2 dark style={{ flex: 1 }}>
          {`Would ${recommends ? "" : "not "}work with again`}
        </BodyText2>
        <BodyText2>{formatDate(rating.created_at, null, { format: "MMMM D YYYY" })}</BodyText2>
      </View>
      {comments ? (
        <>
          <Divider />
          <BodyText2 dark numberOfLines={isOpen ? undefined : 2}>{`"${comments}"`}</BodyText2>
          <Pressable
            role="button"
            hitSlop={10}
            onPress={() => setOpenId(isOpen ? null : shiftId)}
            style={styles.more}
          >
            <Caption>{isOpen ? "SHOW LESS" : "SHOW MORE"}</Caption>
            {isOpen ? <ArrowUp /> : <ArrowDown />}
          </Pressable>
        </>
      ) : null}
    </View>
  );
}

/**
 * The loading height adds up from the row: 15 + 15 padding, 24 for the thumb and 1 for the border
 * make 55. Change them together.
 */
const styles = StyleSheet.create({
  loading: { height: 55 },
  cell: { gap: 10, padding: 15, borderTopWidth: 1, borderTopColor: colors.separator },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  more: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6 },
});
