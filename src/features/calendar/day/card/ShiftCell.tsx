/*
 * Draws one card in the day's list, for real shifts and for placeholders alike. The gig comes from
 * the parent, while its location, role and pending review are looked up in the store by the gig's
 * ids. Touches go back up through onPress and onReview. The card is memoized, so it gains from a
 * parent that keeps the same gig object and the same callbacks between renders.
 */
import { memo, type ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Line } from "react-native-svg";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { getShortHours } from "#/domain/shifts/texts";
import { deviceTimeZone } from "#/platform/device/timeZone";
import { type AnyShift, isFake } from "#/state/business/shifts/days";
import { useBusinessState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { GigMetadata } from "#/ui/display/GigMetadata";
import { useByClock } from "#/ui/hooks/useNow";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { GigAddressView } from "../../shift/GigAddressView";
import { ProCellNetwork } from "../../shift/ProCellNetwork";
import { lookOf, ProStatusBar } from "../../shift/ProStatusBar";
import { AppliedCode } from "./AppliedCode";
import { ReviewBand } from "./ReviewBand";
import { ReviewCell } from "./ReviewCell";

type Props = {
  gig: AnyShift;
  onPress: (gig: AnyShift) => void;
  /**
   * Takes real shifts only, so the review band is drawn behind an isFake check that also narrows
   * the type.
   */
  onReview: (gig: Shift) => void;
};

/** A shift of the day: where it stands, who works it, and what the business thinks of them. */
export const ShiftCell = memo(function ShiftCell({ gig, onPress, onReview }: Props) {
  // After a flight the hours name their zone.
  useByClock(deviceTimeZone);
  const location = useBusinessState(
    ({ locationEntities }) => locationEntities.locations[gig.locationId],
  );
  const role = useBusinessState(({ typeEntities }) => typeEntities.roles[gig.role]);
  // A placeholder is ruled out before the pending list is searched, so it can't match an entry
  // there.
  const isReviewPending = useBusinessState(
    ({ ratings }) => !isFake(gig) && ratings.pending.some(({ id }) => id === gig.id),
  );
  // On a slow line the list of locations comes later.
  const place = location ?? (gig.locationName ? { name: gig.locationName } : null);
  // Without a stored location and without a name on the shift there is nothing to head the card,
  // so it draws nothing. Hooks have to stay above this return, or their order would change between
  // renders.
  if (!place) return null;
  // The shift's own role name wins over the stored role. If both are missing, the empty string is
  // filtered out of the accessibility label, which then begins with the place name instead of a
  // stray comma.
  const roleName = gig.roleName ?? role?.name ?? "";
  const open = () => onPress(gig);
  // An open shift that still carries an acceptance time gets the extra band below the status bar.
  // Both parts are needed: an open shift without that time shows no band.
  const isReplacing = gig.status === "OPEN" && gig.acceptedAt;
  // Both pressables call the same function, and the inner one takes the touches on its own area,
  // so a tap opens the shift once. The review band and the review cell hang on separate data, the
  // pending list and the rating id on the shift.
  return (
    // The upper half is the button for those who don't see the card. One around the others would hide them.
    <Pressable
      accessible={false}
      focusable={false}
      onPress={open}
      style={({ pressed }) => [styles.card, pressed && { opacity: 0.6 }]}
    >
      <Pressable
        role="button"
        accessibilityLabel={[roleName, place.name, getShortHours(gig), lookOf(gig).text]
          .filter(Boolean)
          .join(", ")}
        onPress={open}
        style={({ pressed }) => pressed && { opacity: 0.6 }}
      >
        <View style={styles.head}>
          <View style={styles.row}>
            <Header2>{roleName}</Header2>
            <GigMetadata semiboldTextCopy={getShortHours(gig)} />
          </View>
          <GigAddressView short location={place} />
        </View>
        <ProStatusBar {...gig} />
        {isReplacing ? (
          <>
            <DashedLine />
            <Band>
              <BodyText2 dark>{strings.pro_unaccepted_shift_status}</BodyText2>
            </Band>
          </>
        ) : null}
      </Pressable>
      <View style={{ paddingHorizontal: 15 }}>
        <ProCellNetwork
          gig={gig}
          onPress={() => !isFake(gig) && bookAnalytics.onShiftProCellSelect(gig.id)}
        />
      </View>
      {gig.shiftPromoCode ? (
        <AppliedCode promoCode={gig.shiftPromoCode.organizationPromoCode.promoCode} />
      ) : null}
      {isReviewPending && !isFake(gig) ? <ReviewBand gig={gig} onReview={onReview} /> : null}
      {gig.organizationShiftRatingId && !isFake(gig) ? <ReviewCell shiftId={gig.id} /> : null}
    </Pressable>
  );
});

const Band = ({ children }: { children: ReactNode }) => <View style={styles.band}>{children}</View>;

/**
 * The line is 1 point thick by default, so at y 0.5 it just fills the height of 1; at 0 half of it
 * would be cut off. A dash and its gap take 20 points, which gives 15 dashes on a width of 300.
 */
const DashedLine = () => (
  <Svg width="100%" height={1}>
    <Line x2="100%" y1={0.5} y2={0.5} stroke={colors.lightGrey} strokeDasharray="12.5 7.5" />
  </Svg>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginTop: 10,
    borderWidth: 1,
    borderColor: colors.separator,
    borderRadius: 2,
    backgroundColor: colors.white,
  },
  head: { gap: 6, padding: 15 },
  // The book button floats over the right edge, and must not cover the hours.
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 10,
    paddingRight: 60,
  },
  band: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: colors.porcelain },
});
