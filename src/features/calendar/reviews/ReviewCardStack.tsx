/*
 * Draws the next shift to review as a card, with up to two strips beneath it that hint at more.
 * The top card shows the state of the list's load, an empty state, or the shift. For a shift,
 * NextReview reads the full record from the store and loads it by id, and ReviewCard formats it
 * and hands that full record, not the waiting one, to onPress.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { Shift } from "#/domain/records/shift";
import { formatTime, timezoneName } from "#/domain/time/format";
import { BusinessActions } from "#/state/business/actions";
import { isFake } from "#/state/business/shifts/days";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { ReviewsEmptyState } from "#/ui/artwork/emptyStates";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { BodyText1, BodyText2, Header2 } from "#/ui/typography/Typography";
import { proOf } from "../shift/pro";

/**
 * Used as a minimum, so the card doesn't shrink to the size of a spinner, while longer content can
 * still stretch it.
 */
const REVIEW_CARD_HEIGHT = 316;
/** How far each card behind looks out, and how much narrower it is at both sides. */
const STEP = 12;

type Load = ReturnType<typeof useLoad>;

type Props = {
  /** As long as nobody knows which shifts wait. */
  load: Load | null;
  /**
   * Missing when no shift waits. It is looked at only when load is null.
   */
  gig?: Shift;
  /**
   * Decides the strips: 1 draws none, 2 draws one, and 3 or more draw two, with side margins of 12
   * and 24.
   */
  reviewIdCount: number;
  onPress: (gig: Shift) => void;
};

/** The next shift to review, on top of those that follow. */
export const ReviewCardStack = ({ load, gig, reviewIdCount, onPress }: Props) => (
  <View>
    <View style={styles.card}>{renderTop({ load, gig, onPress })}</View>
    {reviewIdCount > 1 ? <View style={[styles.behind, { marginHorizontal: STEP }]} /> : null}
    {reviewIdCount > 2 ? (
      <View
        style={[styles.behind, { marginHorizontal: 2 * STEP, backgroundColor: colors.silver }]}
      />
    ) : null}
  </View>
);

/**
 * The load goes first, because a missing gig means nothing until the list is known. The other way
 * round, the card would say that there are no shifts to review while they are still loading.
 */
function renderTop({ load, gig, onPress }: Omit<Props, "reviewIdCount">) {
  if (load) return renderLoad(load);
  if (!gig) {
    return (
      <>
        <ReviewsEmptyState />
        <Header2>No shifts to review</Header2>
        <BodyText1 numberOfLines={2} style={{ width: 230, textAlign: "center" }}>
          Any shifts you have left to review will appear here.
        </BodyText1>
      </>
    );
  }
  return <NextReview waiting={gig} onPress={onPress} />;
}

/**
 * An error wins over the spinner. Spreading the load hands TryAgain both the error and the reload.
 */
const renderLoad = (load: Load) =>
  load.error ? <TryAgain {...load} /> : activityIndicator("large");

type CardProps = Pick<Props, "onPress">;

/** The list of those that wait tells neither names nor zone, so the first one is read by itself. */
function NextReview({ waiting: { id }, onPress }: CardProps & { waiting: Shift }) {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  // Undefined until the shift is in the store, and it may be a fake one, which the check below
  // keeps off the card.
  const gig = useBusinessState(({ gigs }) => gigs.byId[id]);
  // The id goes along with the call because this component can stay mounted while the waiting
  // shift changes to the next one.
  const load = useLoad(() => dispatch(BusinessActions.getGig(organizationId, id)), id);
  // The store is asked before the load, so a full shift that is already there shows at once, and
  // stays if loading it again fails.
  if (gig && !isFake(gig)) return <ReviewCard gig={gig} onPress={onPress} />;
  return renderLoad(load);
}

function ReviewCard({ gig, onPress }: CardProps & { gig: Shift }) {
  const pro = proOf(gig);
  // Times are formatted in the zone of the location, so they read the same wherever the user's
  // device is.
  const format = (time: string, pattern: string) =>
    formatTime(time, gig.locationTimezone, { format: pattern });
  const hours = `${format(gig.startsAt, "h:mm a")} - ${format(gig.endsAt, "h:mm a")}`;
  // The name is taken for the moment the shift starts, as it can differ between summer and winter.
  // If it is empty, the trim below removes the blank left at the end of the line.
  const zone = timezoneName(gig.locationTimezone, gig.startsAt);
  return (
    <>
      <AsyncImage source={{ uri: pro?.photoUrl }} size={70} />
      <Header2>{getFullName(pro)}</Header2>
      <View style={styles.facts}>
        <BodyText1 bold>{gig.roleName}</BodyText1>
        <BodyText2 dark>{gig.locationName}</BodyText2>
        <BodyText2 style={{ textAlign: "center" }}>
          {`${format(gig.startsAt, "MMM. D, YYYY")} • ${hours} ${zone}`.trim()}
        </BodyText2>
      </View>
      <KelvoButton onPress={() => onPress(gig)} style={{ alignSelf: "stretch" }}>
        COMPLETE REVIEW
      </KelvoButton>
    </>
  );
}

/**
 * Only the bottom corners are rounded, because the banner of ShiftReviewsScene sits right above
 * the card and rounds the top ones.
 */
const corners = { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 };

const styles = StyleSheet.create({
  card: {
    ...corners,
    minHeight: REVIEW_CARD_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    padding: 20,
    backgroundColor: colors.white,
  },
  facts: {
    alignSelf: "stretch",
    alignItems: "center",
    gap: 4,
    padding: 12,
    backgroundColor: colors.porcelain,
  },
  behind: { ...corners, height: STEP, backgroundColor: colors.lightGrey },
});
