import type {
  BalanceSummary,
  Collection,
  EarningRecord,
  PendingPaymentRecord,
} from "#/domain/records/account";
import { statementOf } from "#/domain/time/days";
import { formatTime } from "#/domain/time/format";
import { at, isoDay } from "#/domain/time/instant";

/** The gigs whose earnings the worker has looked at, with null for a payment without a gig. */
type Seen = readonly (number | null)[] | null;

const listOf = <Item>(items: Collection<Item> | null | undefined): Item[] =>
  Object.values(items ?? []);

const isUnseen = (shiftId: number | null | undefined, seen?: Seen) =>
  !seen?.includes(shiftId ?? null);

/**
 * Such as "Cook @ Nopa, Jan 9, 2024 (6 hours at $15.00/hr)". The words around hours and rate vary. The
 * place may have brackets and commas of its own, and the date may be missing.
 */
const workPattern = /^(?<role>.+?) @ (?<where>.+) \((?<hours>\d+(?:\.\d+)?)(?:h|\b)/;
const datePattern = /, ?(?<date>\p{L}+ \d+, ?\d{4}|[^,]*)$/u;
const ratePattern = /\$ ?(?<rate>\d+(?:\.\d+)?) ?\//;

function readMemo(memo: string | null | undefined) {
  const { role, where = "", hours } = workPattern.exec(memo ?? "")?.groups ?? {};
  const { rate } = ratePattern.exec(memo ?? "")?.groups ?? {};
  const shiftDurationHours = Number(hours);
  const shiftOfferRate = Math.round(Number(rate) * 100);
  if (!shiftDurationHours || !shiftOfferRate) return null;
  const locationName = where.replace(datePattern, "");
  const shiftDate = datePattern.exec(where)?.groups?.date;
  return { role, locationName, shiftDate, shiftDurationHours, shiftOfferRate };
}

/** Payments on their way, by gig. What one gig pays in several parts is one record. */
export function generatePendingPaymentRecords(
  payments: Collection<PendingPaymentRecord> | null | undefined,
  seen?: Seen,
  now = new Date(),
): EarningRecord[] {
  const weekOf = (day?: string) =>
    formatTime(statementOf(day, now), null, { format: "MM/DD/YYYY" });
  const records = new Map<number | string, EarningRecord>();
  for (const { id, shiftId, amount, memo } of listOf(payments)) {
    const work = readMemo(memo);
    // What can't be read is still the worker's money: it counts as a payment without a gig.
    if (!work) {
      const paymentRecord = { amount: Number(amount ?? 0), memo };
      const balanceSummaryCreated = weekOf();
      const payment = { id, shiftId: null, balanceSummaryCreated, isPendingPayment: true };
      records.set(`payment ${id}`, { ...payment, paymentRecord, isUnseen: isUnseen(null, seen) });
      continue;
    }
    const key = shiftId ?? `payment ${id}`;
    const first = records.get(key) ?? {
      id,
      shiftId,
      ...work,
      balanceSummaryCreated: weekOf(work.shiftDate),
      isPendingPayment: true,
      isUnseen: isUnseen(shiftId, seen),
    };
    const sum = (first.paymentRecord?.amount ?? 0) + Number(amount ?? 0);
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
  return [...generatePendingPaymentRecords(pendingPayments, seen, now), ...paid].sort(
    (one, other) => week(other) - week(one),
  );
}
