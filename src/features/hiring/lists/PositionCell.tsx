/*
 * Draws one job as a card for both the openings and the interviews. `interview` decides the shape:
 * with one, the card adds pay, benefits, tips and the time, and it can carry a rating. The upper
 * part is pressable and opens the details, while `Review` sits outside it, so its button has a
 * press of its own. All data comes from the props.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { hasBenefits } from "#/domain/hiring/positions";
import type { Interview, Position } from "#/domain/records/hiring";
import { formatTime, phoneZoneName } from "#/domain/time/format";
import type { Point } from "#/platform/location/point";
import { getHiringWeeklyHoursTag } from "#/shared/hiring/getHiringWeeklyHoursTag";
import { MoneyRangeLabel } from "#/shared/hiring/MoneyRangeLabel";
import { PositionTips } from "#/shared/hiring/PositionTips";
import { BasicGigCell } from "#/shared/places/BasicGigCell";
import { MilesAwayLabel } from "#/shared/places/MilesAwayLabel";
import { strings } from "#/strings/tableA";
import { GigMetadata } from "#/ui/display/GigMetadata";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { Tag } from "#/ui/lists/Tag";
import { BodyText2 } from "#/ui/typography/Typography";

type Props = {
  /**
   * May be missing even when there is an interview. Pay, benefits and tips are then left out, and
   * the rest of the card still draws.
   */
  position?: Position | null;
  /** Without one it is an opening. */
  interview?: Interview;
  /** From where it is measured. Without it no distance shows. */
  origin?: Point;
  onPress: () => void;
  /** For an interview that is over. */
  onRate?: () => void;
};

/** A job as a card: an opening, or an interview for one. */
export function PositionCell({ position, interview, origin, onPress, onRate }: Props) {
  // The interview's own place wins over the job's, so the distance is the one to where the
  // interview is held.
  const location = interview?.location ?? position?.location;
  // The distance built into `BasicGigCell` is switched off, since `MilesAwayLabel` shows it among
  // the pills, measured from `origin`. Leaving both on would show it twice.
  return (
    <View style={styles.card}>
      <Pressable accessibilityRole="button" onPress={onPress}>
        <BasicGigCell title={position?.name} location={location} showDistance={false}>
          {interview && position ? (
            <>
              <MoneyRangeLabel {...position} />
              {hasBenefits(position) ? <Tag basil copy={strings.benefits} /> : null}
              {position.compensationTips ? (
                <PositionTips compensationTips={position.compensationTips} />
              ) : null}
            </>
          ) : null}
        </BasicGigCell>
        <View style={styles.pills}>
          {interview ? <Times interview={interview} /> : null}
          {getHiringWeeklyHoursTag(position?.expectedHours)}
          {origin ? (
            <MilesAwayLabel
              location={location}
              addressLatitude={origin.lat}
              addressLongitude={origin.lng}
            />
          ) : null}
        </View>
      </Pressable>
      {interview && onRate ? <Review interview={interview} onRate={onRate} /> : null}
    </View>
  );
}

/** On the phone's clock. Where another one runs at the place, the zone says so. */
function Times({ interview: { startsAt, endsAt, location } }: { interview: Interview }) {
  // Used for both ends, so they read alike: an interview from 14:00 to 14:30 on the phone becomes
  // `2:00pm - 2:30pm`.
  const write = (time: string) => formatTime(time, null, { format: "h:mma" });
  // An empty zone name is turned into undefined, so that the label gets no second text instead of
  // a blank one.
  return (
    <GigMetadata
      semiboldTextCopy={`${write(startsAt)} - ${write(endsAt)}`}
      regularTextCopy={phoneZoneName(location?.timezone, startsAt) || undefined}
    />
  );
}

/**
 * `candidateReviewedAt` is both the switch and the date shown. Once it is set, the button gives
 * way to a line with the day of the rating, which for the fifth of March begins `Mar. 5`. So an
 * interview that has been rated offers no second rating here.
 */
const Review = ({ interview, onRate }: { interview: Interview; onRate: () => void }) =>
  interview.candidateReviewedAt ? (
    <BodyText2 style={styles.rated}>
      {`${strings.you_rated_this_interview} `}
      <BodyText2 bold>
        {formatTime(interview.candidateReviewedAt, null, { format: "MMM. D, YYYY" })}
      </BodyText2>
    </BodyText2>
  ) : (
    <ActionButtonView fixed isSmall title={strings.rate_interview} onPress={onRate} />
  );

const styles = StyleSheet.create({
  card: {
    borderBottomWidth: 5,
    borderBottomColor: colors.porcelain,
    backgroundColor: colors.white,
  },
  pills: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 8,
    paddingHorizontal: 20,
    paddingBottom: 14,
  },
  rated: {
    marginHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.ash,
  },
});
