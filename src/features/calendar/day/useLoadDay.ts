import { useRef } from "react";
import { useStore } from "react-redux";
import type { Shift } from "#/domain/records/shift";
import { getStartDate } from "#/domain/shifts/days";
import { type Day, spanOfDays } from "#/domain/time/calendar";
import { rowsOf } from "#/state/answers";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { isFake } from "#/state/business/shifts/days";
import { shiftExpand } from "#/state/business/shifts/gigs";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import type { Standing } from "#/ui/hooks/usePages";
import { isOn, shiftsOn } from "./shiftsOn";

const SHIFTS_PAGE_LIMIT = 10;

/** What is on screen is renewed in one piece, as far as the servers give it. */
export const MOST_AT_ONCE = 100;

/** About as many cards as a phone shows. */
const SCREENFUL = 5;

/** Reads the shifts of a day, page by page. */
export function useLoadDay(zones: readonly (string | null)[]) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<BusinessAppState>();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const refreshing = useRef(new Map<Day, Promise<unknown>>());

  /**
   * Goes on until all rows up to there are read and there is something new to see: a page may hold
   * canceled shifts alone, or those of the evening before in another zone. Placeholders stand there at once,
   * so among them it reads all: a later page would come above the reader.
   */
  async function read(day: Day, offset: number, wanted = offset) {
    const shifts: Shift[] = [];
    const isToSee = (shift: Shift) => isOn(shift) && getStartDate(shift) === day;
    for (;;) {
      const until = shiftsOn(getState().gigs, day).some(isFake) ? Number.POSITIVE_INFINITY : wanted;
      const next = offset + shifts.length;
      const limit = Math.min(Math.max(until - next, SHIFTS_PAGE_LIMIT), MOST_AT_ONCE);
      const query = {
        offset: next,
        limit,
        ...spanOfDays(day, day, zones),
        expand: shiftExpand,
        checkFavorite: true,
        checkReturning: true,
        order: "ASC",
        field: "starts_at",
      };
      const result = await dispatch(BusinessActions.findGigs(organizationId, query, day));
      if (!isSuccess(result)) return { result, shifts, isAll: false };
      const page = rowsOf(result.response);
      shifts.push(...page);
      const isAll = page.length < limit;
      const isEnough = shifts.filter(isToSee).length >= SCREENFUL && next + page.length >= until;
      if (isAll || isEnough) return { result, shifts, isAll };
    }
  }

  const heldOn = (day: Day) =>
    shiftsOn(getState().gigs, day).filter((shift): shift is Shift => !isFake(shift));

  /** Every page that is on screen, and one more: what was just booked may start last. */
  async function renew(day: Day): Promise<ApiResult> {
    const { byStartDate, gigsOffset } = getState().gigs;
    const known = Math.max(byStartDate[day]?.length ?? 0, gigsOffset[day] ?? 0);
    const { result, shifts, isAll } = await read(day, 0, known + SHIFTS_PAGE_LIMIT);
    if (!isSuccess(result)) return result;
    // One that is missing has been moved to another day, and would stay here for good.
    const ids = new Set(shifts.map(({ id }) => id));
    const last = shifts.at(-1)?.startsAt ?? "";
    const missing = heldOn(day).filter((one) => !ids.has(one.id) && (isAll || one.startsAt < last));
    await Promise.all(
      missing.map(({ id }) => dispatch(BusinessActions.getGig(organizationId, id))),
    );
    return result;
  }

  return {
    refresh(day: Day) {
      const answer = renew(day);
      refreshing.current.set(day, answer);
      return answer;
    },

    /** The next page, which a refresh under way may move. */
    async readOn(day: Day): Promise<ApiResult> {
      await refreshing.current.get(day);
      return (await read(day, getState().gigs.gigsOffset[day] ?? 0)).result;
    },

    standing(day: Day): Standing {
      const { gigs } = getState();
      return {
        count: shiftsOn(gigs, day).length,
        offset: gigs.gigsOffset[day] ?? 0,
        isComplete: gigs.gigsLimitReached[day] ?? false,
      };
    },
  };
}
