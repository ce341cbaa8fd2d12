/*
 * Fills the bar above the calendar: past Pros on the left, a title or the day in the middle,
 * waiting reviews on the right. The middle hangs on day alone, where null gives a fixed heading
 * and a day gives a button. The bar opens the past Pros itself, but leaves the month and the
 * reviews to its parent through callbacks.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { type Day, formatCalendarDay } from "#/domain/time/calendar";
import { navigate } from "#/navigation/navigation";
import { useWaitingReviews } from "#/shared/reviews/useWaitingReviews";
import { useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { Badge } from "#/ui/display/Badge";
import { ArrowDown } from "#/ui/icons/arrows";
import { ReviewsIcon } from "#/ui/icons/ratings";
import { PastProsIcon } from "#/ui/icons/status";
import { Caption } from "#/ui/typography/Typography";

type Props = {
  /** Null while the month is open below. */
  day: Day | null;
  /**
   * Can't fire while day is null, since the heading shown then takes no presses.
   */
  onPressDay: () => void;
  onPressReviews: () => void;
};

/** The day, and the ways to the past Pros and to the reviews that wait. */
export function DayBar({ day, onPressDay, onPressReviews }: Props) {
  const reviewCount = useWaitingReviews().length;
  // May be missing; a press on the past Pros then does nothing, as the route is only opened with
  // an organization to hand over.
  const organization = useBusinessState(ownOrganization);

  // The reviews open through a flag in the parent and not through navigate; their screen view is
  // reported here, just before the parent is told.
  function openReviews() {
    KelvoAnalytics.screen("outstandingReviewsScene");
    onPressReviews();
  }

  return (
    <PresentedNavigationBar
      leftView={
        <Pressable
          role="button"
          accessibilityLabel="Past Pros"
          onPress={() => organization && navigate("Pros", { organization })}
          style={styles.icon}
        >
          <PastProsIcon />
        </Pressable>
      }
      customView={
        day === null ? (
          <Caption role="heading" color={colors.chalkboard} style={{ textAlign: "center" }}>
            SHIFTS
          </Caption>
        ) : (
          <Pressable role="button" hitSlop={12} onPress={onPressDay} style={styles.day}>
            <DayWidget dateString={formatCalendarDay(day)} />
            <ArrowDown />
          </Pressable>
        )
      }
      rightView={
        <View accessibilityLabel={`Shift reviews: ${reviewCount}`}>
          <ReviewsIcon />
          <Badge badgeNumber={reviewCount} style={styles.badge} />
        </View>
      }
      onPressRight={openReviews}
    />
  );
}

const DayWidget = ({ dateString }: { dateString: string }) => (
  <Caption color={colors.chalkboard} style={{ marginRight: 6 }}>
    {dateString}
  </Caption>
);

const styles = StyleSheet.create({
  icon: { flex: 1, alignItems: "center", justifyContent: "center" },
  day: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  badge: { top: -6, right: -8 },
});
