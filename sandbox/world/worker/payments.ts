import { centsFor, formatDollars } from "#/domain/money/dollars";
import type { PendingPaymentRecord } from "#/domain/records/account";
import { DAY } from "#/domain/time/instant";
import type { WorldShift } from "../records/shift";
import type { World } from "../world";

export const workedBy = ({ shifts }: World, userId: number) =>
  shifts.filter((shift) => shift.acceptedShiftOfferUserId === userId && shift.clockedOutAt);

const isPaid = ({ status }: WorldShift) => status === "PROCESSED";

const amountOf = ({ acceptedShiftOfferRate, shiftDurationHours }: WorldShift) =>
  centsFor(acceptedShiftOfferRate ?? 0, shiftDurationHours ?? 0);

/** Like "03/24/2024". */
const dayText = (time: string | number, timeZone = "UTC") =>
  new Date(time).toLocaleDateString("en-US", {
    timeZone,
    year: "numeric",
    month: "2-digit",
    day: "2-digit",
  });

function memoOf(shift: WorldShift) {
  const { roleName, locationName, startsAt, locationTimezone } = shift;
  const day = dayText(startsAt, locationTimezone);
  const rate = formatDollars(shift.acceptedShiftOfferRate ?? 0);
  return `${roleName} @ ${locationName}, ${day} (${shift.shiftDurationHours} hours at ${rate}/hr)`;
}

/** What was worked, but not paid yet. */
export const pendingPayments = (world: World, userId: number): PendingPaymentRecord[] =>
  workedBy(world, userId)
    .filter((shift) => !isPaid(shift))
    .map((shift) => ({
      id: shift.id,
      shiftId: shift.id,
      amount: amountOf(shift),
      memo: memoOf(shift),
    }));

/** A week is paid on the Monday after it. */
function paidOn({ endsAt }: WorldShift) {
  const end = new Date(endsAt);
  const daysToMonday = (8 - end.getUTCDay()) % 7 || 7;
  return dayText(end.getTime() + daysToMonday * DAY);
}

export function balanceHistory(world: World, userId: number) {
  const paid = workedBy(world, userId).filter(isPaid);
  const total = paid.reduce((sum, shift) => sum + amountOf(shift), 0);
  return {
    records: [...new Set(paid.map(paidOn))].map((balanceSummaryCreated) => ({
      balanceSummaryCreated,
      shiftRecords: paid
        .filter((shift) => paidOn(shift) === balanceSummaryCreated)
        .map((shift) => ({
          id: shift.id,
          shiftId: shift.id,
          adjustedStartTime: shift.clockedInAt,
          role: shift.roleName,
          locationName: shift.locationName,
          shiftOfferRate: shift.acceptedShiftOfferRate,
          shiftDurationHours: shift.shiftDurationHours,
          paymentRecord: { amount: amountOf(shift), memo: memoOf(shift) },
        })),
      nonShiftRecords: [],
    })),
    ytd: { amount: total },
  };
}
