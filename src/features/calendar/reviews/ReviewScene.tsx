/*
 * Reviews a Pro on a single page that grows with the answer. The answer, the comment and what is
 * known about the favorite come from useRating, and only the wish for a new favorite is kept here.
 * SUBMIT tracks the attempt, sends the review with that wish, reloads the shift after a success
 * and goes back.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { withoutPeople } from "#/analytics/withoutPeople";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import { useScreen } from "#/navigation/useScreen";
import { LikeView } from "#/shared/reviews/LikeView";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { useAct } from "#/ui/hooks/useAct";
import { LikeIcon, UnLikeIcon } from "#/ui/icons/ratings";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { FieldScrollView } from "#/ui/keyboard/FieldScrollView";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { proOf } from "../shift/pro";
import { BlockWarning } from "./BlockWarning";
import { Comment } from "./Comment";
import { useRating } from "./useRating";

/**
 * One value names the screen and marks the event, so the two can't drift apart.
 */
const view = "review";

/** The review of a Pro on one page. */
export function ReviewScene() {
  const dispatch = useAppDispatch();
  const { params, goBack } = useScreen("Review");
  // The Pro of the shift is used when the params name no user.
  const { gig, user = proOf(gig) } = params;
  // An organization in the params goes before the one of the shift.
  const organizationId = params.organization?.id ?? gig.organizationId;
  const { firstName = "", photoUrl } = user ?? {};
  // The id comes from the user if there is one, then from the accepted offer, and is 0 if both are
  // missing.
  const userId = user?.id ?? gig.acceptedShiftOfferUserId ?? 0;
  // The ids stand after the spread so that they replace those of the shift. Put before it, the
  // shift's organizationId would win.
  const review = useRating({ ...gig, organizationId, userId });
  const { recommends, isSent } = review;
  // Handed over at submit. It has an effect only with a "yes": if the box is ticked and the answer
  // then changes to "no", useRating blocks the Pro and ignores the tick.
  const [isFavoriteWanted, setIsFavoriteWanted] = useState(false);

  useEffect(() => KelvoAnalytics.screen(view), []);

  const submitting = useAct(async () => {
    // Tracked before sending, so it counts attempts: a failed try followed by a good one gives two
    // events.
    KelvoAnalytics.track("submittedReview", {
      shift: withoutPeople(gig),
      userId,
      organizationId,
      active: isFavoriteWanted,
      recommends,
      view,
    });
    const result = await review.submit(isFavoriteWanted);
    // Runs before goBack, so the shift has been asked for again by the time the page closes. The
    // outcome of this reload isn't looked at; the result of the review alone is returned.
    if (isSuccess(result)) await dispatch(BusinessActions.getGig(organizationId, gig.id));
    return result;
  }, goBack);

  // What shows depends on the answer. With null there is neither comment nor warning, and SUBMIT
  // is disabled. False adds the comment and the warning. True adds the comment and, unless the Pro
  // is known to be a favorite, the box to make them one; while the lookup runs or after it failed,
  // isFavorite is undefined and the box shows.
  return (
    <View style={styles.page}>
      <PresentedNavigationBar showBack title="Review" onPressLeft={goBack} />
      <FieldScrollView contentContainerStyle={styles.content}>
        <BodyText1>Thanks for using Kelvo!</BodyText1>
        <BodyText1 dark style={{ textAlign: "center" }}>
          {"Would you like to work with "}
          <BodyText1 bold>{getFullName(user)}</BodyText1>
          {" again?"}
        </BodyText1>
        <AsyncImage source={{ uri: photoUrl }} size={80} />
        <Header3 style={{ textAlign: "center" }}>{getFullName(user)}</Header3>
        <LikeView like={recommends} onRating={isSent ? undefined : review.setRecommends} />
        {recommends === null ? null : <Comment review={review} />}
        {recommends === false ? <BlockWarning firstName={firstName} /> : null}
        {recommends && !review.isFavorite ? (
          <Pressable
            role="checkbox"
            aria-checked={isFavoriteWanted}
            aria-label={`Add ${firstName} to Your Favorite Pros`}
            onPress={() => setIsFavoriteWanted(!isFavoriteWanted)}
            style={styles.favorite}
          >
            <BodyText1 dark style={{ flexShrink: 1 }}>
              {"Add "}
              <BodyText1 bold>{firstName}</BodyText1>
              {" to Your Favorite Pros"}
            </BodyText1>
            {isFavoriteWanted ? <UnLikeIcon tintColor={colors.pomodoro} /> : <LikeIcon />}
          </Pressable>
        ) : null}
      </FieldScrollView>
      <ActionButtonView
        fixed
        title="SUBMIT"
        isDisabled={recommends === null}
        isLoading={submitting.isBusy}
        onPress={submitting.run}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { alignItems: "center", gap: 18, padding: 20 },
  favorite: { flexDirection: "row", alignItems: "center", gap: 12 },
});
