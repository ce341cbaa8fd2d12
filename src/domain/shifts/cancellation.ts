import { NCNS_EXPERIMENT_GROUP, type strikeCancellationType } from "#/domain/constants/shifts";

/** How often a Pro has canceled within the last 60 days: late, and on the same day. */
export type WorkerCancellationCount = {
  regularInfractionCount?: number | null;
  sameDayInfractionCount?: number | null;
};

type Warning = keyof typeof strikeCancellationType;

export type CancellationPolicy = {
  /** What this cancellation will cost. Without one the Pro is only asked whether they are sure. */
  warning: Warning | null;
  /** The limits before the start that have passed, in hours and in the order of their reports. */
  limits: readonly (72 | 12 | 2)[];
  needsReason: boolean;
  /** The next limit. What the Pro was told holds until so many hours before the start. */
  holdsUntil: number | null;
};

export const hasWarnings = (groupId: number) =>
  groupId === NCNS_EXPERIMENT_GROUP.ALL_MODALS ||
  groupId === NCNS_EXPERIMENT_GROUP.SHIFT_CANCELLATION_MODALS;

const plain: CancellationPolicy = {
  warning: null,
  limits: [],
  needsReason: false,
  holdsUntil: null,
};

/** What a Pro is told and asked who cancels so many hours before the start. */
export function getCancellationPolicy(
  groupId: number,
  hours: number,
  count: WorkerCancellationCount,
): CancellationPolicy {
  if (!hasWarnings(groupId) || Number.isNaN(hours)) return plain;
  const holdsUntil = [72, 12, 2].find((limit) => hours > limit) ?? null;
  if (hours > 72) return { ...plain, needsReason: true, holdsUntil };
  const onSameDay = count.sameDayInfractionCount ?? 0;
  const isSameDay = hours <= 12 && onSameDay > 0;
  const isLastMinute = hours <= 2;
  const isLate = (count.regularInfractionCount ?? 0) + onSameDay >= 2;
  const warning =
    (isSameDay && "SAME_DAY") || (isLate && "HOURS_72") || (isLastMinute && "HOURS_2") || null;
  return {
    warning,
    limits: [72, ...(isLastMinute ? ([2] as const) : []), ...(isSameDay ? ([12] as const) : [])],
    needsReason: warning !== null,
    holdsUntil,
  };
}
