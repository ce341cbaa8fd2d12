import type { Shift } from "#/domain/records/shift";
import { MultidayShiftSchedule } from "#/shared/shifts/MultidayShiftSchedule";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useLoad } from "#/ui/hooks/useLoad";
import { Section } from "./Section";

/** The days of a shift that lasts for several. */
export function MultidaySet({ gig }: { gig: Shift }) {
  const dispatch = useAppDispatch();
  const withSet = useBusinessState(({ multidayShift }) => multidayShift[gig.id]);
  useLoad(
    () => dispatch(BusinessActions.getMultidayShift(gig.organizationId, gig.id)),
    `${gig.id} ${gig.startsAt}`,
  );
  if (!withSet) return null;
  return (
    <Section>
      <MultidayShiftSchedule
        isBook
        showHeader
        gig={{ ...withSet, locationTimezone: gig.locationTimezone }}
      />
    </Section>
  );
}
