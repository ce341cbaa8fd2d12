import { HOUR } from "#/domain/time/instant";

/** The time in so many hours, or so many hours ago: the seeds never get out of date. */
export type At = (hours: number) => string;

export const hoursFrom =
  (now: number): At =>
  (hours) =>
    new Date(now + hours * HOUR).toISOString();

export const nextFullHour = (time: string) =>
  new Date(Math.ceil(Date.parse(time) / HOUR) * HOUR).toISOString();
