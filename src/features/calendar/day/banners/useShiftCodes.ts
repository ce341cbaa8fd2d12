/*
 * Requests the codes that the state lacks for the given days, and returns one entry for each day
 * in the order given, with dashes where the codes aren't there yet.
 */
import type { Day } from "#/domain/time/calendar";
import { allOf } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useLoad } from "#/ui/hooks/useLoad";

const unknown = { shiftStartCode: "-", shiftEndCode: "-" };

/** The codes of each of these days. */
export function useShiftCodes(days: readonly Day[]) {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const codes = useBusinessState((state) => state.shiftCodes);
  useLoad(async () => {
    // Days already in the state aren't requested again: with codes for one of two days, a single
    // request goes out.
    const missing = days.filter((day) => !codes[day]);
    return allOf(
      await Promise.all(
        missing.map((day) =>
          dispatch(BusinessActions.getOrganizationShiftCodes(organizationId, day)),
        ),
      ),
    );
  }, days.join(" "));
  return days.map((day) => ({ day, ...(codes[day] ?? unknown) }));
}
