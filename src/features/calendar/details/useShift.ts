import { BusinessActions } from "#/state/business/actions";
import { seriesExpand } from "#/state/business/shifts/standingShifts";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";

/** What is known of a shift shows at once, and follows what happens to it. */
export function useShift(organizationId: number, gigId: number | string) {
  const dispatch = useAppDispatch();
  const gig = useBusinessState(({ gigs }) => gigs.byId[gigId]);
  const load = useFreshRecord(
    async () =>
      typeof gigId === "number"
        ? dispatch(BusinessActions.getGig(organizationId, gigId))
        : // A series has no shift of this day yet.
          dispatch(
            BusinessActions.getOrganizationShiftRecurrences(organizationId, {
              expand: seriesExpand,
            }),
          ),
    gigId,
  );
  return { gig, ...load };
}
