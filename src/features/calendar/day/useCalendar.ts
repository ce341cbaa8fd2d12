import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { canClockOut } from "#/domain/shifts/actions";
import { getCalendarDay, isPickOver, type Picked } from "#/domain/shifts/calendarDay";
import { type Day, dayIn, formatCalendarDay, moveDay, spanOfDays } from "#/domain/time/calendar";
import { at } from "#/domain/time/instant";
import { inZone } from "#/domain/time/inZone";
import { useScreen } from "#/navigation/useScreen";
import { nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { seriesExpand } from "#/state/business/shifts/standingShifts";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useAsk } from "#/ui/hooks/useAsk";
import { useFreshList } from "#/ui/hooks/useFreshList";
import { useNews } from "#/ui/hooks/useNews";
import { useByClock } from "#/ui/hooks/useNow";
import { useRenewal } from "#/ui/hooks/useRenewal";
import { useShiftsOn } from "./shiftsOn";
import { useLoadDay } from "./useLoadDay";
import { useMarkedDays } from "./useMarkedDays";
import { useStandingShifts } from "./useStandingShifts";
import { useZones } from "./useZones";

const view = "calendar";

/** When a day begins on the phone's clock. */
const startOf = (day: Day) => inZone(day).utc().format();

const monthOf = (day: Day) => day.replace(/\d\d$/, "01");

/** The selected day and month, and what is booked there. It stays fresh by itself. */
export function useCalendar() {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const gigs = useBusinessState((state) => state.gigs);
  const zones = useZones();
  const loadDay = useLoadDay(zones);

  const today = useByClock((now) => dayIn(null, now));
  const isLastNightOn = useShiftsOn(moveDay(today, -1)).some(canClockOut);
  const [picked, setPicked] = useState<Picked | null>(null);
  const [otherMonth, setOtherMonth] = useState<Day | null>(null);
  const day = useByClock((now) => getCalendarDay(picked, at(now), isLastNightOn));
  const month = otherMonth ?? monthOf(day);
  function pick(selected: Day, isOrdered: boolean) {
    setPicked({ day: selected, at: Date.now(), isOrdered });
    setOtherMonth(null);
  }
  const { params, setParams } = useScreen("Calendar");
  useNews(params.selectedDate, (selected) => {
    pick(selected, true);
    setParams({ selectedDate: undefined });
  });

  const lastOfMonth = moveDay(monthOf(moveDay(month, 31)), -1);
  /** It changes with the zones only where they matter. */
  const spanOf = (first: Day, last: Day) => Object.values(spanOfDays(first, last, zones)).join();

  useStandingShifts(day, zones);
  // Once the series are known, a day ahead is read anew: as a whole, if they are on it.
  const hasSeries = day > today && gigs.shiftRecurrences.length > 0;
  const booked = useFreshList(() => loadDay.refresh(day), gigs, `${spanOf(day, day)} ${hasSeries}`);
  const standing = useFreshList(
    () =>
      dispatch(
        BusinessActions.getOrganizationShiftRecurrences(organizationId, { expand: seriesExpand }),
      ),
    gigs,
  );
  // Below another day, too, the notice about today's codes follows what is booked and canceled.
  const todaysShifts = useFreshList(
    async () => (day === today ? nothingToAsk : loadDay.refresh(today)),
    gigs,
    spanOf(today, today),
  );
  const dots = useFreshList(
    () =>
      dispatch(
        BusinessActions.getOrganizationShiftCountDaily(
          organizationId,
          spanOfDays(month, lastOfMonth, zones),
          month.slice(0, 7),
        ),
      ),
    gigs,
    spanOf(month, lastOfMonth),
  );
  // A bank account that isn't verified yet shows a notice.
  const findMethods = () => dispatch(BusinessActions.findChargeMethods(organizationId));
  useAsk([findMethods]);
  // A colleague may have verified it, or changed how to enter a location.
  useRenewal(() => {
    if (picked && isPickOver(picked, Date.now())) {
      setPicked(null);
      setOtherMonth(null);
    }
    findMethods();
    dispatch(BusinessActions.getOrgLocations(organizationId));
  });
  const reviews = useFreshList(async () => {
    const [pending] = await Promise.all([
      dispatch(BusinessActions.getPendingShiftRatings(organizationId)),
      dispatch(BusinessActions.getActivatedShift(organizationId)),
    ]);
    return pending;
  }, gigs);

  const refresh = () =>
    Promise.all([booked, standing, todaysShifts, dots, reviews].map(({ reload }) => reload()));

  return {
    today,
    day,
    /** A day that is picked again is another visit. */
    visit: `${day} ${picked?.at}`,
    month,
    reviews,
    markedDays: useMarkedDays(month, lastOfMonth, today),
    /** Something that may stand on the selected day hasn't come yet. */
    isFirst: booked.isFirst || standing.isFirst,
    error: booked.error ?? standing.error,
    pages: {
      refresh: () => loadDay.refresh(day),
      find: () => loadDay.readOn(day),
      standing: () => loadDay.standing(day),
    },
    refresh,

    selectDay(selected: Day) {
      pick(selected, false);
      if (selected === day) refresh();
      // A colleague may have ordered a standing shift. Nothing else is read anew to find it on that day.
      else if (!standing.isFirst) standing.reload();
      KelvoAnalytics.track("selectDate", { date: selected, utc: startOf(selected), view });
    },
    /** The selected day stays. */
    selectMonth(firstDay: Day) {
      setOtherMonth(firstDay === monthOf(day) ? null : firstDay);
      const date = formatCalendarDay(firstDay, "MMMM YYYY");
      KelvoAnalytics.track("selectMonth", { date, utc: startOf(firstDay), view });
    },
  };
}
