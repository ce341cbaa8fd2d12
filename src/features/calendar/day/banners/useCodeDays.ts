import { getCodeDay, getCodeTime } from "#/domain/shifts/codes";
import { type Day, dayIn, moveDay } from "#/domain/time/calendar";
import { DAY } from "#/domain/time/instant";
import { inZone } from "#/domain/time/inZone";
import { rowsOf } from "#/state/answers";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { shiftExpand } from "#/state/business/shifts/gigs";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useLoad } from "#/ui/hooks/useLoad";
import { useByClock } from "#/ui/hooks/useNow";
import { usePolling } from "#/ui/hooks/usePolling";
import { useShiftsOn } from "../shiftsOn";
import { MOST_AT_ONCE } from "../useLoadDay";

/** The days whose codes the Pros need now: that of today, and until the last night shift ends that of yesterday. */
export function useCodeDays(): Day[] {
  const today = useByClock((now) => dayIn(null, getCodeTime(now)));
  // Where a shift takes place it may be another day than on the phone.
  const [last, present, next] = [
    useShiftsOn(moveDay(today, -1)),
    useShiftsOn(today),
    useShiftsOn(moveDay(today, 1)),
  ];
  const days = useByClock((now) => {
    const all = [...last, ...present, ...next].map((shift) => getCodeDay(shift, now));
    return [...new Set(all)].filter(Boolean).sort().join(" ");
  });
  useCodedShifts(today, days !== "" && days < today);
  return days.split(" ").filter(Boolean);
}

/**
 * Reads all shifts that may need codes, ten pages at most: the calendar holds only the first page of a busy day.
 * Those that have gone on over midnight are followed until they are over.
 */
function useCodedShifts(today: Day, isAnyOn: boolean) {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const shifts = useLoad(async () => {
    const query = {
      limit: MOST_AT_ONCE,
      startsAtOrAfter: new Date(Date.now() - DAY).toISOString(),
      startsAtOrBefore: inZone(moveDay(today, 1)).toISOString(),
      expand: shiftExpand,
      checkFavorite: true,
      checkReturning: true,
      order: "ASC",
      field: "starts_at",
    };
    for (let offset = 0; ; offset += MOST_AT_ONCE) {
      const result = await dispatch(BusinessActions.findGigs(organizationId, { offset, ...query }));
      const hasMore = isSuccess(result) && rowsOf(result.response).length === MOST_AT_ONCE;
      if (!hasMore || offset === 9 * MOST_AT_ONCE) return result;
    }
  }, today);
  usePolling(() => isAnyOn && shifts.reload());
}
