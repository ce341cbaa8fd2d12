/*
 * Asks for a review in two steps within one card: first whether to work with the Pro again, then
 * for a comment. The button at the foot turns to the second step and there submits through
 * useRating. After a success it finds out whether the Pro is a favorite and hands both facts to
 * onRated, which leads on. The answers live in useRating, so they outlast the change of step.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { getFullName } from "#/domain/getFullName";
import type { Shift } from "#/domain/records/shift";
import { getScheduleText } from "#/domain/shifts/texts";
import { formatDate } from "#/domain/time/format";
import { device } from "#/platform/device/device";
import { LikeView } from "#/shared/reviews/LikeView";
import { askForRating } from "#/shared/session/askForRating";
import { isSuccess } from "#/state/api/call";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { useAct } from "#/ui/hooks/useAct";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { PageDots } from "#/ui/pager/PageDots";
import { BodyText1, BodyText2, Header2 } from "#/ui/typography/Typography";
import { Card } from "../shift/Card";
import { proOf } from "../shift/pro";
import { BlockWarning } from "./BlockWarning";
import { Comment } from "./Comment";
import { useRating } from "./useRating";

type Props = {
  shift: Shift;
  onClose: () => void;
  /** Leads on to the next step, which takes the place of this one. */
  onRated: (recommends: boolean, isFavorite: boolean) => Promise<void>;
};

/** Whether the business would work with the Pro again, and what else it has to say. */
export function ReviewModal({ shift, onClose, onRated }: Props) {
  const pro = proOf(shift);
  // Without a Pro the name is an empty string and the photo is undefined, so the card can still be
  // drawn.
  const { firstName = "", photoUrl } = pro ?? {};
  // The hook needs the shift and the id of its Pro in one object; 0 takes the place of a missing
  // id.
  const review = useRating({ ...shift, userId: shift.acceptedShiftOfferUserId ?? 0 });
  const { recommends, comments } = review;
  // Nothing sets this back to false, so the comment is the last step and the first answer can't be
  // changed from there.
  const [isCommenting, setIsCommenting] = useState(false);
  // The second callback is empty because onRated has already moved on or closed by the time the
  // action is done.
  const submitting = useAct(
    async () => {
      const result = await review.submit();
      if (isSuccess(result)) {
        // Waits for the lookup that useRating began on mount. Only when that gives undefined does
        // the flag on the shift decide: undefined with a flag of true gives true, but a false from
        // the lookup stays false.
        const isFavorite = (await review.findFavorite()) ?? shift.isProFavorited === true;
        // Awaited, so the button stays busy until the next step is ready. The answer can't be null
        // here, since the button is disabled until there is one.
        await onRated(recommends === true, isFavorite);
      }
      // After a failure onRated isn't called, so the card stays with its answers, and the result
      // goes to useAct.
      return result;
    },
    () => {},
  );

  // Only a "yes" on iOS calls askForRating; either answer then leads to the comment.
  function comment() {
    if (recommends && device.os === "ios") askForRating();
    setIsCommenting(true);
  }

  // The day is that of the location: a shift at 11 in the evening there keeps its date for a user
  // further east.
  const day = formatDate(shift.startsAt, shift.locationTimezone, { format: "MMMM D, YYYY" });
  return (
    <Card
      name="Review"
      onRequestClose={onClose}
      foot={
        <ActionButtonView
          fixed
          title={isCommenting ? (comments ? "SUBMIT" : "SKIP") : "NEXT"}
          isDisabled={recommends === null}
          isLoading={submitting.isBusy}
          onPress={isCommenting ? submitting.run : comment}
        />
      }
    >
      <View style={styles.center}>
        <AsyncImage source={{ uri: photoUrl }} size={80} />
        <Header2>{getFullName(pro)}</Header2>
        <BodyText2 bold numberOfLines={2} style={styles.text}>
          {`${shift.roleName ?? ""} at ${shift.locationName ?? ""}`}
        </BodyText2>
        <BodyText2 style={styles.text}>{`${day}, ${getScheduleText(shift)}`}</BodyText2>
      </View>
      {isCommenting ? (
        <View style={styles.step}>
          <BodyText1 dark style={styles.text}>
            {"Tell us more about your experience with "}
            <BodyText1 bold>{firstName}</BodyText1>
          </BodyText1>
          <Comment review={review} />
        </View>
      ) : (
        <View style={[styles.step, styles.center]}>
          <BodyText1 dark style={styles.text}>
            {`Would you like to work with ${firstName} again?`}
          </BodyText1>
          <LikeView like={recommends} onRating={review.isSent ? undefined : review.setRecommends} />
          {recommends === false ? <BlockWarning firstName={firstName} /> : null}
        </View>
      )}
      <PageDots count={2} index={isCommenting ? 1 : 0} onPress={() => {}} />
    </Card>
  );
}

const styles = StyleSheet.create({
  center: { alignItems: "center", gap: 8 },
  text: { textAlign: "center" },
  step: { minHeight: 190, gap: 18, paddingTop: 10 },
});
