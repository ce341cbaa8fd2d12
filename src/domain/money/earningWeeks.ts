import type { EarningRecord } from "#/domain/records/account";
import { at, isoDay } from "../time/instant";

/** Amounts and hours may come as text: "6250.00". */

/** In cents. A payment can come in several parts. */
export const amountOf = ({ paymentRecord, paymentRecords }: EarningRecord) =>
  [paymentRecord, ...(paymentRecords ?? [])].reduce(
    (sum, part) => sum + Number(part?.amount ?? 0),
    0,
  );

export const hoursOf = ({ shiftDurationHours }: EarningRecord) => Number(shiftDurationHours ?? 0);

/** When the gig was, or when a payment without one was made. */
const timeOf = ({ adjustedStartTime, balanceSummaryCreated }: EarningRecord) =>
  at(adjustedStartTime ?? isoDay(balanceSummaryCreated ?? "")) || 0;

/**
 * What was paid together, the newest first, apart from what is on its way. The records come sorted by
 * their week.
 */
export function weeksOf(records: readonly EarningRecord[]): EarningRecord[][] {
  const weeks = new Map<string, EarningRecord[]>();
  for (const record of records) {
    const week = `${record.balanceSummaryCreated ?? ""} ${record.isPendingPayment ?? false}`;
    weeks.set(week, [...(weeks.get(week) ?? []), record]);
  }
  return [...weeks.values()].map((week) =>
    [...week].sort((one, other) =>
      one.isPendingPayment || other.isPendingPayment ? 0 : timeOf(other) - timeOf(one),
    ),
  );
}

export const sumUp = (records: readonly EarningRecord[]) => ({
  gigs: records.filter(({ shiftId }) => shiftId).length,
  hours: records.reduce((sum, record) => sum + hoursOf(record), 0),
  earnings: records.reduce((sum, record) => sum + amountOf(record), 0),
  isPending: records.some(({ isPendingPayment }) => isPendingPayment),
});
