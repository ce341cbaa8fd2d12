import { getHiringWeeklyHoursText } from "#/domain/hiring/positions";
import { GigMetadata } from "#/ui/display/GigMetadata";

/** "21 - 30 hrs / wk" on a position. A code that is newer than this app shows no tag. */
export function getHiringWeeklyHoursTag(code: string | null | undefined) {
  const hours = getHiringWeeklyHoursText(code);
  return hours ? <GigMetadata semiboldTextCopy={hours} regularTextCopy="hrs / wk" /> : null;
}
