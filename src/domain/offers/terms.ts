import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { daysToAccept } from "#/domain/shifts/actions";
import { clashesWith } from "#/domain/shifts/lists";
import { at } from "#/domain/time/instant";

type Hours = Pick<Shift, "startsAt" | "endsAt">;
type Pay = Pick<ShiftOffer, "rate">;

const hoursOf = ({ startsAt, endsAt }: Hours) => `${at(startsAt)}-${at(endsAt)}`;

/** What a worker says yes to, hours and pay, to compare it with what the business asks for by now. */
export const termsOf = (gig: Hours & Pay) => `${hoursOf(gig)}: ${gig.rate}`;

/** The same for a gig that may be a set, whose days have hours and pay of their own. */
export const termsOfAll = (gig: Shift, { rate }: Pay) =>
  String(
    [
      rate,
      ...daysToAccept(gig).map(hoursOf),
      ...(gig.multidaySet ?? []).map((day) => `${day.shiftId}: ${day.rate}`),
    ].sort(),
  );

/** Whether the worker holds something at the same time as the gig, or as another day that comes with it. */
export function hasClash(gig: Shift, held: readonly Shift[]) {
  const days = daysToAccept(gig);
  const others = held.filter(({ id }) => days.every((day) => day.id !== id));
  return days.some((day) => clashesWith(day, others));
}
