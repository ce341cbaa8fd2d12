/*
 * Lists the days of a shift that spans several. The set is loaded into the store and read back
 * from there by the id of the shift.
 */
import type { Shift } from "#/domain/records/shift";
import { openDaysOf } from "#/domain/shifts/traits";
import { MultidayShiftSchedule } from "#/shared/shifts/MultidayShiftSchedule";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { Section } from "./Section";

/** The days of a shift that lasts for several, as long as they aren't canceled. */
export function MultidaySet({ gig }: { gig: Shift }) {
  const dispatch = useAppDispatch();
  const withSet = useBusinessState(({ multidayShift }) => multidayShift[gig.id]);
  // The start is part of the key, so a shift moved to another time has its days fetched again.
  useFreshRecord(
    () => dispatch(BusinessActions.getMultidayShift(gig.organizationId, gig.id)),
    `${gig.id} ${gig.startsAt}`,
  );
  if (!withSet) return null;
  const days = openDaysOf(withSet);
  // One day is no schedule: if a set of three has one open day left, the section disappears.
  if (days.length < 2) return null;
  return (
    <Section>
      <MultidayShiftSchedule
        isBook
        showHeader
        gig={{ multidaySet: days, locationTimezone: gig.locationTimezone }}
      />
    </Section>
  );
}
