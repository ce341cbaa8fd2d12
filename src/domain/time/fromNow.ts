import type { Instant } from "./instant";
import { inZone } from "./inZone";

/** "3 days ago", "in 2 hours". */
export const formatTimeFromNow = (time: Instant, now: Date) => inZone(time).from(inZone(now));

/** "3 days", whichever way. */
export const formatDistance = (time: Instant, now: Date) => inZone(time).from(inZone(now), true);
