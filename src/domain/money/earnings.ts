import type {
  BalanceSummary,
  Collection,
  EarningRecord,
  PendingPaymentRecord,
} from "#/domain/records/account";
import { comingMonday } from "#/domain/time/days";
import { formatTime } from "#/domain/time/format";
import { at, isoDay } from "#/domain/time/instant";

/** The gigs whose earnings the worker has looked at, with null for a payment without a gig. */
type Seen = readonly (number | null)[] | null;

const listOf = <Item>(items: Collection<Item> | null | undefined): Item[] =>
  Object.values(items ?? []);

const isUnseen = (shiftId: number | null | undefined, seen?: Seen) =>
  !seen?.includes(shiftId ?? null);

/** The place may have a comment in brackets, and the date may be missing. */
const memoPattern =
  /^(?<role>.+?) @ (?<place>.+?)(?:, ?(?<date>.*?))? \((?<hours>\d+(?:\.\d+)?)[^()]*\$(?<rate>\d+(?:\.\d+)?)\//;

function readMemo(memo: string | null | undefined) {
  const { role, place, date, hours, rate } = memoPattern.exec(memo ?? "")?.groups ?? {};
  const shiftDurationHours = Number(hours);
  const shiftOfferRate = Math.round(Number(rate) * 100);
  if (!shiftDurationHours || !shiftOfferRate) return null;
  return { role, locationName: place, shiftDate: date, shiftDurationHours, shiftOfferRate };
}

/** Payments on their way, by gig. What one gig pays in several parts is one record. */
export function generatePendingPaymentRecords(
  payments: Collection<PendingPaymentRecord> | null | undefined,
  seen?: Seen,
  now = new Date(),
): EarningRecord[] {
  const balanceSummaryCreated = formatTime(comingMonday(now), null, { format: "MM/DD/YYYY" });
  const records = new Map<number | string, EarningRecord>();
  for (const { id, shiftId, amount, memo } of listOf(payments)) {
    const work = readMemo(memo);
    // What can't be read is still the worker's money: it counts as a payment without a gig.
    if (!work) {
      const paymentRecord = { amount: amount ?? 0, memo };
      const payment = { id, shiftId: null, balanceSummaryCreated, isPendingPayment: true };
      records.set(`payment ${id}`, { ...payment, paymentRecord, isUnseen: isUnseen(null, seen) });
      continue;
    }
    const key = shiftId ?? `payment ${id}`;
    const first = records.get(key) ?? {
      id,
      shiftId,
      ...work,
      balanceSummaryCreated,
      isPendingPayment: true,
      isUnseen: isUnseen(shiftId, seen),
    };
    const sum = (first.paymentRecord?.amount ?? 0) + (amount ?? 0);
    records.set(key, { ...first, paymentRecord: { amount: sum } });
  }
  const order = ({ shiftId }: EarningRecord) => shiftId ?? Number.MAX_SAFE_INTEGER;
  return [...records.values()].sort((one, other) => order(one) - order(other));
}

/** All that the worker has earned, newest week first. What has no date comes last. */
export function generateEarningsRecords(
  earnings: Record<string, BalanceSummary> | null | undefined,
  seen?: Seen,
  pendingPayments?: Collection<PendingPaymentRecord> | null,
  now = new Date(),
): EarningRecord[] {
  const paid = listOf(earnings)
    .flatMap(({ records }) => listOf(records))
    .flatMap(({ balanceSummaryCreated, shiftRecords, nonShiftRecords }) =>
      [...listOf(shiftRecords), ...listOf(nonShiftRecords)].map((record) => ({
        balanceSummaryCreated,
        ...record,
        isUnseen: isUnseen(record.shiftId, seen),
      })),
    );
  const week = (record: EarningRecord) => at(isoDay(record.balanceSummaryCreated ?? "")) || 0;
  return [...paid, ...generatePendingPaymentRecords(pendingPayments, seen, now)].sort(
    (one, other) => week(other) - week(one),
  );
}
