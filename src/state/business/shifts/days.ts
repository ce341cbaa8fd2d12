import type { FakeShift } from "#/domain/records/booking";
import type { Shift } from "#/domain/records/shift";
import { getStartDate } from "#/domain/shifts/days";
import { merge } from "../../merge";
import type { Id } from "../../schemas/normalize";

/** Shifts, and their ids by the day on which they start where they take place ("YYYY-MM-DD"). */
export type Days = {
  byId: Record<Id, Shift | FakeShift>;
  byStartDate: Record<string, Id[]>;
};

/** Adds shifts, or what is new about them. One that was moved changes its day. */
export function file({ byId, byStartDate }: Days, shifts: (Shift | FakeShift)[]) {
  for (const shift of shifts) {
    const held = byId[shift.id];
    const day = held && getStartDate(held);
    const next = merge(held ?? shift, shift);
    byId[shift.id] = next;
    if (getStartDate(next) === day) continue;
    if (day) unlist(byStartDate, day, shift.id);
    byStartDate[getStartDate(next)] = [...(byStartDate[getStartDate(next)] ?? []), shift.id];
  }
}

export function removeFakes({ byId, byStartDate }: Days, isGone: (fake: FakeShift) => boolean) {
  for (const shift of Object.values(byId)) {
    if (!("isFake" in shift) || !isGone(shift)) continue;
    delete byId[shift.id];
    unlist(byStartDate, getStartDate(shift), shift.id);
  }
}

function unlist(byStartDate: Days["byStartDate"], day: string, id: Id) {
  byStartDate[day] = (byStartDate[day] ?? []).filter((one) => one !== id);
}
