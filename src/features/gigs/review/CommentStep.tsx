/*
 * Collects a written comment and, from workers who would come back, whether the place should be a
 * favourite. Submitting runs two requests in order, first the review and then the favourite, and
 * calls `onDone` only when nothing failed. The parent holds `isSent`, which locks the text, while
 * a ref here remembers that the review is stored, so that another try goes straight to the
 * favourite.
 */
import { useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { REVIEW_COMMENT_MAX_LENGTH } from "#/domain/constants/shifts";
import type { Shift } from "#/domain/records/shift";
import { isRated } from "#/domain/shifts/review";
import { ReviewQuestionWidget } from "#/shared/reviews/ReviewQuestionWidget";
import { ReviewTextLabel } from "#/shared/reviews/ReviewTextLabel";
import { isSuccess } from "#/state/api/call";
import { carryOut } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { gigIs } from "#/state/worker/gigs/gigIs";
import { strings } from "#/strings/tableA";
import { ThumbPicture } from "#/ui/artwork/ThumbPicture";
import { CheckBox } from "#/ui/choices/CheckBox";
import { tellFailure } from "#/ui/dialogs/notify";
import { useBusy } from "#/ui/hooks/useBusy";
import { UnLikeIcon } from "#/ui/icons/ratings";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { TextModal } from "#/ui/modals/TextModal";
import { BodyText1, Caption, Header3 } from "#/ui/typography/Typography";

type Props = {
  isShown: boolean;
  gig: Shift;
  placeName: string;
  recommends: boolean;
  /**
   * While true, the comment can't be opened for editing.
   */
  isSent: boolean;
  /** From sending on the review stays as it is, unless it was surely not stored. */
  onSend: (isSent: boolean) => void;
  /** No other step follows. */
  isLast: boolean;
  onDone: () => Promise<void>;
};

/** What the worker has to say, and whether they want to come back. */
export function CommentStep({
  isShown,
  gig,
  placeName,
  recommends,
  isSent,
  onSend,
  isLast,
  onDone,
}: Props) {
  const dispatch = useAppDispatch();
  const { id, locationId, organizationId } = gig;
  const userId = useWorkerState(({ me }) => me.id) ?? 0;
  // An entry that is no longer active doesn't count, so a place that was once a favourite shows as
  // unticked.
  const isFavorite = useWorkerState(({ entities }) =>
    Object.values(entities.favorites).some(
      (favorite) => favorite.active && favorite.locationId === locationId,
    ),
  );
  const [comments, setComments] = useState("");
  const [isWriting, setIsWriting] = useState(false);
  // Undefined until the worker taps the box, which until then follows the store. If the place is a
  // favourite, the box starts ticked; one tap makes the wish false, which differs from the store
  // and is sent on submit.
  const [wish, setWish] = useState<boolean>();
  const saveToFavorites = wish ?? isFavorite;
  const submitting = useBusy<true>();
  /** A review is sent once, also when the favourite needs another try. */
  const isStored = useRef(false);

  async function submit() {
    // A ref rather than state, because nothing on the page depends on it and the next submit must
    // see the new value.
    if (!isStored.current) {
      // Locks the text before the request starts, so that what is shown stays the same as what was
      // sent.
      onSend(true);
      // Only the length of the comment is reported, not its words.
      const length = comments.length;
      const reported = { recommends, comments: length, favorite: saveToFavorites };
      KelvoAnalytics.track("submitGigReview", { scene: "reviewScene", ...reported });
      const request = WorkerActions.postReview(id, { recommends, comments });
      const review = await dispatch(
        carryOut(
          request,
          gigIs(id, (fresh) => isRated(fresh, userId)),
        ),
      );
      if (!isSuccess(review)) {
        // If the review may have been stored after all, the text stays locked. After a definite
        // failure it can be edited again.
        onSend(review.isInDoubt === true);
        return tellFailure(review);
      }
      isStored.current = true;
      // Not awaited: the fresh gig goes to the store on its own, and the worker needn't wait for
      // it.
      dispatch(WorkerActions.getGig(id));
    }
    // The favourite is left alone if the worker wouldn't come back, as the box isn't shown then,
    // or if the wish equals what the store already has.
    if (recommends && saveToFavorites !== isFavorite) {
      const favorite = await dispatch(
        WorkerActions.postRestaurantFavorites(locationId, organizationId, saveToFavorites),
      );
      // The review is already marked as stored here, so pressing the button again repeats only
      // this request.
      if (!isSuccess(favorite)) return tellFailure(favorite);
    }
    await onDone();
  }

  // Comes after all hooks, which React needs in the same order on each render. The component stays
  // mounted while hidden, so the comment and the wish are still there when the step is shown
  // again.
  if (!isShown) return null;
  return (
    <>
      <ScrollView style={{ flex: 1 }} contentContainerStyle={styles.content}>
        <Header3>{strings.tell_us_a_little_bit_more}</Header3>
        <ReviewQuestionWidget
          placeholderImg={<ThumbPicture isUp={recommends} isActive size={35} />}
          question={
            <BodyText1 dark>
              {`${recommends ? strings.you_would_work_at : strings.you_would_not_work_at} `}
              <BodyText1 bold>{placeName}</BodyText1>
              {` ${strings.again}.`}
            </BodyText1>
          }
        />
        <ReviewTextLabel text={comments} onPress={isSent ? undefined : () => setIsWriting(true)} />
        {recommends ? (
          <Pressable
            role="checkbox"
            aria-checked={saveToFavorites}
            aria-label={strings.add_to_my_favorites}
            disabled={submitting.busy !== null}
            onPress={() => setWish(!saveToFavorites)}
            style={styles.favorite}
          >
            <CheckBox disabled isChecked={saveToFavorites} />
            <View style={styles.heart}>
              <UnLikeIcon tintColor={colors.pomodoro} scale={0.5} />
            </View>
            <Caption style={{ flexShrink: 1 }}>{strings.add_to_my_favorites}</Caption>
          </Pressable>
        ) : null}
      </ScrollView>
      <ActionButtonView
        title={isLast ? strings.submit : strings.next}
        isDisabled={comments === ""}
        isLoading={submitting.busy !== null}
        onPress={() => submitting.run(true, submit)}
      />
      <TextModal
        visible={isWriting}
        title={strings.review}
        text={comments}
        maxLength={REVIEW_COMMENT_MAX_LENGTH}
        onRequestClose={() => setIsWriting(false)}
        onSubmit={(text) => {
          setComments(text);
          setIsWriting(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 28, padding: 20 },
  // It is drawn in a corner of its canvas.
  heart: { marginRight: -12, marginBottom: -12 },
  favorite: { flexDirection: "row", alignItems: "center", gap: 8 },
});
