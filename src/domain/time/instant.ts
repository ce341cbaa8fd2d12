/** A moment, as the servers, the phone and the clock write it. */
export type Instant = string | number | Date;

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/**
 * The milliseconds of a moment. A missing one gives NaN, which is neither before nor after anything.
 */
export function at(time: Instant | null | undefined): number {
  return time === null || time === undefined ? Number.NaN : new Date(time).getTime();
}

/** Sorts what was changed last to the top. A record without a date counts as the oldest. */
export const latestFirst = <Changed extends { updated_at?: string | null }>(
  one: Changed,
  other: Changed,
) => (at(other.updated_at) || 0) - (at(one.updated_at) || 0);

/** The earnings come with days like 03/24/2024. As 2024-03-24 every reader understands them. */
export const isoDay = (day: string) => day.replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, "$3-$1-$2");
