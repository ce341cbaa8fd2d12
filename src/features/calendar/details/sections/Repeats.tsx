/*
 * Describes the rhythm of a standing shift. The series is asked for through useAnswer, and nothing
 * shows until it has arrived or if the request fails.
 */
import { getRepetition } from "#/domain/shifts/repetition";
import { BusinessActions } from "#/state/business/actions";
import type { AnyShift } from "#/state/business/shifts/days";
import { BodyText2 } from "#/ui/typography/Typography";
import { useAnswer } from "../useAnswer";
import { Section } from "./Section";

/** On which days a standing shift comes back, and for how long. */
export function Repeats({ gig }: { gig: AnyShift }) {
  // The parent renders this just for shifts with a recurrence id, so the 0 merely satisfies the
  // type.
  const id = gig.shiftRecurrenceId ?? 0;
  const series = useAnswer(BusinessActions.getLocationRecurringShift(gig.locationId, id), id);
  if (!series) return null;
  const { pattern, span, length } = getRepetition(series, gig.locationTimezone);
  return (
    <Section title="REPEATS">
      <BodyText2 dark>{pattern}</BodyText2>
      <BodyText2>{span}</BodyText2>
      {length ? <BodyText2>{length}</BodyText2> : null}
    </Section>
  );
}
