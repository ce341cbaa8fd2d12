import { BusinessActions } from "#/state/business/actions";
import { seriesExpand } from "#/state/business/shifts/standingShifts";
import { notFetching } from "#/state/fetching";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useFreshList } from "#/ui/hooks/useFreshList";
import { useReloadOnReturn } from "#/ui/hooks/useReloadOnReturn";

/** What is known of a shift shows at once. It is read again on opening, each minute and on return. */
export function useShift(organizationId: number, gigId: number | string) {
  const dispatch = useAppDispatch();
  const gig = useBusinessState(({ gigs }) => gigs.byId[gigId]);
  const load = useFreshList(
    async () =>
      typeof gigId === "number"
        ? dispatch(BusinessActions.getGig(organizationId, gigId))
        : // A series has no shift of this day yet.
          dispatch(
            BusinessActions.getOrganizationShiftRecurrences(organizationId, {
              expand: seriesExpand,
            }),
          ),
    notFetching,
    gigId,
  );
  useReloadOnReturn(load);
  return { gig, ...load };
}
