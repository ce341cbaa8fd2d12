import { deviceTimeZone } from "#/platform/device/timeZone";
import { formatDate } from "./format";
import { at, HOUR, type Instant } from "./instant";
import { inZone, readMonth } from "./inZone";

const format = "MMM YYYY";

/** The month on the phone's calendar, such as "Mar 2021". */
export const writeMonth = (time: Instant) => formatDate(time, null, { format });

/**
 * The month of a job as the servers have it. They keep midnight on the clock of the phone that wrote
 * it, which may be the day before: a day later is in this month everywhere.
 */
export const storedMonth = (time: Instant) => inZone(at(time) + 24 * HOUR, "UTC").format(format);

/** The same for the servers: midnight of its first day on the phone's clock. */
export const monthToStore = (month: string) =>
  readMonth(month).tz(deviceTimeZone(), true).toISOString();

/** Negative if the first one is earlier. */
export const compareMonths = (one: string, other: string) =>
  readMonth(one).valueOf() - readMonth(other).valueOf();
