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

/** The earnings come with days like 03/24/2024. As 2024-03-24 every reader understands them. */
export const isoDay = (day: string) => day.replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, "$3-$1-$2");
