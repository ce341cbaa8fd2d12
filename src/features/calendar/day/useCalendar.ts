import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { canClockOut } from "#/domain/shifts/actions";
import { type Day, dayIn, formatCalendarDay, moveDay, spanOfDays } from "#/domain/time/calendar";
import { HOUR } from "#/domain/time/instant";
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

/** A service that goes on after midnight keeps its day until then. */
const NIGHT_ENDS_AT = 4;

/** The night belongs to the day before. */
const workingDayOf = (time: number) => dayIn(null, time - NIGHT_ENDS_AT * HOUR);

/** When a day begins on the phone's clock. */
const startOf = (day: Day) => inZone(day).utc().format();

/** By a tap, or by an order that has led there. */
type Picked = { day: Day; at: number; isOrdered: boolean };

/** After a longer absence. The morning after an order, too, people look for who comes today. */
function isOver({ day, at, isOrdered }: Picked) {
  if (isOrdered) return workingDayOf(at) < workingDayOf(Date.now());
  const today = dayIn();
  return dayIn(null, at) < today && day < today;
}

const monthOf = (day: Day) => day.replace(/\d\d$/, "01");

/** The selected day and month, and what is booked there. It stays fresh by itself. */
export function useCalendar() {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const gigs = useBusinessState((state) => state.gigs);
  const zones = useZones();
  const loadDay = useLoadDay(zones);

  const today = useByClock((now) => dayIn(null, now));
  const lastNight = moveDay(today, -1);
  const isNight = useByClock((now) => inZone(now).hour() < NIGHT_ENDS_AT);
  const isStillOn = useShiftsOn(lastNight).some(canClockOut) && isNight;
  const [picked, setPicked] = useState<Picked | null>(null);
  const [otherMonth, setOtherMonth] = useState<Day | null>(null);
  // Who looks at today goes on doing so after midnight, once the last Pros have gone.
  const isToday = !picked || (picked.day === dayIn(null, picked.at) && picked.day !== today);
  const day = isToday ? (isStillOn ? lastNight : today) : picked.day;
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
    if (picked && isOver(picked)) {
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
    refresh: () =>
      Promise.all([booked, standing, todaysShifts, dots, reviews].map(({ reload }) => reload())),

    selectDay(selected: Day) {
      pick(selected, false);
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
