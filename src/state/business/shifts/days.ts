import type { FakeShift } from "#/domain/records/booking";
import type { Shift } from "#/domain/records/shift";
import { getStartDate } from "#/domain/shifts/days";
import { replace } from "../../merge";
import type { Id } from "../../schemas/normalize";

export type AnyShift = Shift | FakeShift;

export const isFake = (shift: AnyShift): shift is FakeShift => "isFake" in shift;

/** Shifts, and their ids by the day on which they start where they take place ("YYYY-MM-DD"). */
export type Days = {
  byId: Record<Id, AnyShift>;
  byStartDate: Record<string, Id[]>;
};

/** Adds shifts, or what is new about them. One that was moved changes its day. */
export function file(days: Days, shifts: readonly AnyShift[]): Days {
  let { byId, byStartDate } = days;
  for (const shift of shifts) {
    const held = byId[shift.id];
    const next = held ? renew(held, shift) : shift;
    if (next === held) continue;
    if (byId === days.byId) {
      byId = { ...byId };
      byStartDate = { ...byStartDate };
    }
    byId[next.id] = next;
    const day = getStartDate(next);
    if (held && getStartDate(held) === day) continue;
    if (held) unlist(byStartDate, held);
    byStartDate[day] = [...(byStartDate[day] ?? []), next.id];
  }
  // Otherwise the store would walk through all records, to freeze them.
  return { byId: Object.freeze(byId) as Days["byId"], byStartDate };
}

/** Takes in the answer to a change, which may leave out names, zone and holder: they stay as they were. */
export function revise(days: Days, { id, ...fresh }: Partial<Shift> & Pick<Shift, "id">): Days {
  const held = days.byId[id];
  return held ? file(days, [{ ...held, ...fresh } as AnyShift]) : days;
}

/** What the answer about a single shift leaves out. */
const onlyInLists = [
  "acceptedShiftOffer",
  "isProFavorited",
  "isProReturning",
  "shiftPromoCode",
] as const;

/** The answer takes the place of the held shift: another Pro or contact must not get the last one's photo. */
function renew(held: AnyShift, fresh: AnyShift): AnyShift {
  const isSamePro = held.acceptedShiftOfferId === fresh.acceptedShiftOfferId;
  const kept = isSamePro ? onlyInLists.filter((field) => field in held && !(field in fresh)) : [];
  if (kept.length === 0) return replace(held, fresh);
  return replace(held, {
    ...fresh,
    ...Object.fromEntries(kept.map((field) => [field, held[field]])),
  });
}

export function remove(days: Days, isGone: (shift: AnyShift) => boolean): Days {
  const gone = Object.values(days.byId).filter(isGone);
  const byId = { ...days.byId };
  const byStartDate = { ...days.byStartDate };
  for (const shift of gone) {
    delete byId[shift.id];
    unlist(byStartDate, shift);
  }
  return { byId, byStartDate };
}

function unlist(byStartDate: Days["byStartDate"], shift: AnyShift) {
  const day = getStartDate(shift);
  byStartDate[day] = (byStartDate[day] ?? []).filter((id) => id !== shift.id);
}
