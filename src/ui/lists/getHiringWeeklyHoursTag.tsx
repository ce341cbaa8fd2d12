import { getHiringWeeklyHoursText } from "#/domain/hiring/positions";
import { GigMetadata } from "../display/GigMetadata";

/** The hours of a full-time position, like "21 - 30 hrs / wk". */
export function getHiringWeeklyHoursTag(code: string | null | undefined) {
  const hours = getHiringWeeklyHoursText(code);
  return hours ? <GigMetadata semiboldTextCopy={hours} regularTextCopy="hrs / wk" /> : null;
}
