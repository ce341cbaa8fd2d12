/*
 * Shows the shifts that wait for a review in a sliding window: a banner with their count and a
 * stack with the first one on top. The shifts come from useWaitingReviews, while the load passed
 * in only tells how far the list can be relied on. Pressing the card hands the shift to onReview,
 * so the review itself is opened by the caller.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { useWaitingReviews } from "#/shared/reviews/useWaitingReviews";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import type { useLoad } from "#/ui/hooks/useLoad";
import { ReviewsIcon } from "#/ui/icons/ratings";
import { FieldScrollView } from "#/ui/keyboard/FieldScrollView";
import { Caption, Header3 } from "#/ui/typography/Typography";
import { useRoom } from "#/ui/windows/AppArea";
import { Window } from "#/ui/windows/Window";
import { ReviewCardStack } from "./ReviewCardStack";

type Props = {
  visible: boolean;
  load: ReturnType<typeof useLoad>;
  onRequestClose: () => void;
  onReview: (gig: Shift) => void;
};

/** The shifts whose Pro waits for a review, one after the other. */
export const ShiftReviewsScene = (props: Props) => (
  <Window slides blurs visible={props.visible} onRequestClose={props.onRequestClose}>
    <Content {...props} />
  </Window>
);

/**
 * Kept apart from the window so that its hooks run in a child of Window instead of around it.
 */
function Content({ load, onRequestClose, onReview }: Props) {
  const waiting = useWaitingReviews();
  const count = waiting.length;
  // Waiting shifts are shown even if the load failed, but a count of 0 is believed only after a
  // first load without an error. So 2 shifts and an error give the card, and 0 shifts and an error
  // give TryAgain with an empty banner.
  const isKnown = count > 0 || !(load.isFirst || load.error);
  return (
    <View role="dialog" aria-label="Shift Reviews" style={[{ flex: 1 }, useRoom()]}>
      <PresentedNavigationBar
        showClose
        leftIconColor="white"
        onPressLeft={onRequestClose}
        style={styles.bar}
      />
      <FieldScrollView contentContainerStyle={{ padding: 20 }}>
        <View style={styles.title}>
          <ReviewsIcon tintColor={colors.white} />
          <Header3 role="heading" style={{ color: colors.white }}>
            Shift Reviews
          </Header3>
        </View>
        <View style={styles.banner}>
          {isKnown ? (
            <Caption color={colors.chalkboard}>
              {`${count} ${count === 1 ? "SHIFT NEEDS REVIEW" : "SHIFTS NEED REVIEW"}`}
            </Caption>
          ) : null}
        </View>
        <ReviewCardStack
          load={isKnown ? null : load}
          gig={waiting[0]}
          reviewIdCount={count}
          onPress={onReview}
        />
      </FieldScrollView>
    </View>
  );
}

/**
 * The banner is the head of the card below it: it rounds the top corners, and its bottom line
 * divides it from the stack, which rounds the bottom ones.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: "transparent", borderBottomWidth: 0 },
  title: { flexDirection: "row", alignItems: "center", gap: 10, marginBottom: 16 },
  banner: {
    alignItems: "center",
    paddingVertical: 14,
    borderTopWidth: 4,
    borderTopColor: colors.lightningYellow,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
    backgroundColor: colors.white,
  },
});
