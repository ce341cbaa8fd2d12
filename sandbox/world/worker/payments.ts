/*
 * Works out what a Pro has earned, from gigs that they clocked out of and from extra payments, and
 * splits it into pending and paid. A gig counts as paid by its status, an extra payment by its
 * paidOn. payAll changes both in place, after which they move from pendingPayments to
 * balanceHistory. The amount of a gig isn't stored but computed from its rate and hours at each
 * call.
 */
import { centsFor, formatDollars } from "#/domain/money/dollars";
import type { PaidRecord, PendingPaymentRecord } from "#/domain/records/account";
import { DAY } from "#/domain/time/instant";
import type { WorldShift } from "../records/shift";
import type { World } from "../world";

/**
 * A gig that was accepted but has no clock-out yet is left out, so it is neither pending nor paid.
 */
export const workedBy = ({ shifts }: World, userId: number) =>
  shifts.filter((shift) => shift.acceptedShiftOfferUserId === userId && shift.clockedOutAt);

const isPaid = ({ status }: WorldShift) => status === "PROCESSED";

const amountOf = ({ acceptedShiftOfferRate, shiftDurationHours }: WorldShift) =>
  centsFor(acceptedShiftOfferRate ?? 0, shiftDurationHours ?? 0);

const extrasFor = ({ pros }: World, userId: number) =>
  pros.extraPayments.filter((payment) => payment.userId === userId);

/** Like "03/24/2024". */
const dayText = (time: string | number, timeZone = "UTC") =>
  new Date(time).toLocaleDateString("en-US", {
    timeZone,
    year: "numeric",
    month: "2-digit",
    day: "2-digit",
  });

export function memoOf(shift: WorldShift) {
  const { roleName, locationName, startsAt, locationTimezone } = shift;
  // The day is that of the gig's place: a start at 02:00 UTC on a Tuesday is still a Monday in San
  // Francisco.
  const day = dayText(startsAt, locationTimezone);
  const rate = formatDollars(shift.acceptedShiftOfferRate ?? 0);
  return `${roleName} @ ${locationName}, ${day} (${shift.shiftDurationHours} hours at ${rate}/hr)`;
}

/** What was earned, but not paid yet. */
export const pendingPayments = (world: World, userId: number): PendingPaymentRecord[] => [
  ...workedBy(world, userId)
    .filter((shift) => !isPaid(shift))
    .map((shift) => ({
      id: shift.id,
      shiftId: shift.id,
      amount: amountOf(shift),
      memo: memoOf(shift),
    })),
  ...extrasFor(world, userId)
    .filter(({ paidOn }) => !paidOn)
    .map(({ id, shiftId, amount, memo }) => ({ id, shiftId, amount, memo })),
];

/** A week is paid on the Monday after it. */
export function payday(time: string) {
  const end = new Date(time);
  // Sunday is 0 and gives 8 % 7 = 1 day, Wednesday gives 5. Monday gives 0, which becomes 7, so
  // what ends on a Monday waits for the next one. Weekday and text both go by UTC.
  const daysToMonday = (8 - end.getUTCDay()) % 7 || 7;
  return dayText(end.getTime() + daysToMonday * DAY);
}

/** The business has approved the hours, and the money leaves. */
export function pay(shift: WorldShift) {
  shift.status = "PROCESSED";
  shift.adjustedStartTime = shift.clockedInAt;
  shift.adjustedEndTime = shift.clockedOutAt;
}

/** Moves all that is on its way into the weeks that were paid. */
export function payAll(world: World, userId: number) {
  // Gigs that are paid already are skipped, so their adjusted times aren't overwritten.
  for (const shift of workedBy(world, userId)) if (!isPaid(shift)) pay(shift);
  const now = new Date().toISOString();
  // Only a missing paidOn is filled in, so a second call leaves earlier paydays as they are.
  for (const payment of extrasFor(world, userId)) payment.paidOn ??= payday(now);
}

export function balanceHistory(world: World, userId: number) {
  const paid = workedBy(world, userId).filter(isPaid);
  const extras = extrasFor(world, userId).filter(({ paidOn }) => paidOn);
  const partsOf = (shift: WorldShift) => extras.filter(({ shiftId }) => shiftId === shift.id);
  const ofGig = (shift: WorldShift): PaidRecord => ({
    id: shift.id,
    shiftId: shift.id,
    adjustedStartTime: shift.clockedInAt,
    role: shift.roleName,
    locationName: shift.locationName,
    shiftOfferRate: shift.acceptedShiftOfferRate,
    shiftDurationHours: shift.shiftDurationHours,
    paymentRecord: { amount: amountOf(shift), memo: memoOf(shift) },
    paymentRecords: partsOf(shift).map(({ amount }) => ({ amount })),
  });
  // Extras with a shiftId are shown under their gig instead, in the week of the gig's end and not
  // of their own paidOn.
  const others = extras.filter(({ shiftId }) => !shiftId);
  // Weeks are matched as text, so paidOn has to be written the way payday writes it. They come in
  // the order in which they first appear, those of gigs first.
  const weeks = [...paid.map(({ endsAt }) => payday(endsAt)), ...others.map((one) => one.paidOn)];
  // Takes extras and not just others, so the parts that belong to a gig count in the sum too.
  const amounts = [...paid.map(amountOf), ...extras.map(({ amount }) => amount)];
  return {
    records: [...new Set(weeks)].map((week) => ({
      balanceSummaryCreated: week,
      shiftRecords: paid.filter(({ endsAt }) => payday(endsAt) === week).map(ofGig),
      nonShiftRecords: others
        .filter(({ paidOn }) => paidOn === week)
        .map(({ id, amount, memo }): PaidRecord => ({ id, paymentRecord: { amount, memo } })),
    })),
    ytd: { amount: amounts.reduce((sum, amount) => sum + amount, 0) },
  };
}
