/*
 * Draws one offer as a cell, with the basic facts and the pay on top and a wrapping row of chips
 * for schedule, distance and traits below. The offer gives the organization and the rate, the gig
 * gives the role, the times and the employment type, and the location is looked up in the store by
 * the gig's locationId. Traits reads its experiment flag from the store itself and adds its tags
 * to the same row.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { DistanceFilter } from "#/domain/records/filters";
import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import { daysToAccept } from "#/domain/shifts/actions";
import {
  isGigExclusiveForFavorites,
  isGigExclusiveForFavoritesAndPastPros,
} from "#/domain/shifts/traits";
import { shouldDisplayOvertimeString } from "#/domain/shifts/workRules";
import { BasicGigCell } from "#/shared/places/BasicGigCell";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { Tag } from "#/ui/lists/Tag";
import { Caption } from "#/ui/typography/Typography";
import { TarvexTooltip } from "../../body/TarvexTooltip";
import { SchedulePill } from "../SchedulePill";
import { GoogleMatrixLabel } from "./GoogleMatrixLabel";
import { IconTag } from "./IconTag";

type Props = { offer: ShiftOffer; gig: Shift; distanceFrom?: DistanceFilter["distanceFrom"] };

/** Who offers a gig, where, when and for how much. */
export function OfferListCell({ offer, gig, distanceFrom }: Props) {
  // The store may have no entry under this id, hence the optional access and the fallback timezone
  // below.
  const location = useWorkerState(({ entities }) => entities.locations[gig.locationId]);
  // Both the overtime caption and the W2 tag hang on this, so a gig of another type shows neither,
  // whatever its rates are.
  const isW2 = gig.employmentType === EMPLOYMENT_TYPE.W2;
  return (
    <View style={styles.cell}>
      <BasicGigCell
        title={getRoleName(gig)}
        location={location}
        organization={offer.organization}
        showDistance={false}
      >
        <MoneyLabel rate={offer.rate} unit="/HR" />
        {isW2 && shouldDisplayOvertimeString(gig.rates ?? []) ? (
          <Caption>{`+ ${strings.overtime}`}</Caption>
        ) : null}
        {isW2 ? <Tag basil extraPadding copy={strings.w2.toUpperCase()} /> : null}
        {gig.tarvex ? <TarvexTooltip /> : null}
      </BasicGigCell>
      <View style={styles.chips}>
        <SchedulePill gig={gig} timezone={location?.timezone || "America/Los_Angeles"} />
        <GoogleMatrixLabel location={location} distanceFrom={distanceFrom} />
        <Traits gig={gig} />
      </View>
    </View>
  );
}

/**
 * Returns a fragment, so each tag is a chip of its own in the parent's row and follows its gap and
 * wrapping. The conditions are tested one by one: a gig that is exclusive for favorites and has 2
 * days to accept gets both tags, while 1 day gives no multiday tag.
 */
function Traits({ gig }: { gig: Shift }) {
  // A missing ProExclusivity experiment counts as off, and then the multiday tag is hidden along
  // with the exclusive ones.
  const isOn = useWorkerState(({ me }) => me.experiments.ProExclusivity?.proExclusivityEnabled);
  if (!isOn) return null;
  return (
    <>
      {isGigExclusiveForFavoritesAndPastPros(gig) ? (
        <IconTag icon="returning" textString={strings.exclusive_for_returning_pros} />
      ) : null}
      {isGigExclusiveForFavorites(gig) ? (
        <IconTag icon="favorites" textString={strings.exclusive_for_favorites} />
      ) : null}
      {daysToAccept(gig).length > 1 ? (
        <IconTag icon="multiday" textString={strings.multiday} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  cell: {
    paddingBottom: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors.ash,
    backgroundColor: colors.white,
  },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8, paddingHorizontal: 20 },
});
