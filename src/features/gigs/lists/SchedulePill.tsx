/*
 * Formats a gig's start and end in the timezone passed in, puts the zone's name after them and
 * hands the whole to GigMetadata as one text.
 */
import type { Shift } from "#/domain/records/shift";
import { formatTime, timezoneName } from "#/domain/time/format";
import { GigMetadata } from "#/ui/display/GigMetadata";
import { useByClock } from "#/ui/hooks/useNow";

type Props = { gig: Pick<Shift, "startsAt" | "endsAt">; timezone: string };

/** "9:00am - 5:30pm (EST)", as the clock shows where the gig takes place. */
export function SchedulePill({ gig: { startsAt, endsAt }, timezone }: Props) {
  const format = (time: string) => formatTime(time, timezone, { format: "h:mma" });
  const times = `${format(startsAt)} - ${format(endsAt)}`;
  const zone = useByClock(() => timezoneName(timezone, startsAt));
  // An empty zone name would leave a space at the end, which trim removes.
  return <GigMetadata semiboldTextCopy={`${times} ${zone}`.trim()} />;
}
