import type { ShiftCancellationReasonType } from "#/domain/records/types";
import { strings } from "#/strings/tableA";

/** The reason that has to be typed. */
const OTHER = 40;

/** By value, in the order in which each app lists them. */
const offered = { worker: [10, 20, 30, OTHER], business: [50, 60, 70, OTHER] };

const labels: Record<string, string> = {
  BOOKED_BY_ACCIDENT: strings.book_gig_by_accident,
  GIG_TOO_FAR: strings.gig_too_far_away,
  OTHER_GIG_TOO_CLOSE_TO_START_AND_END_TIME: strings.scheduling_conflict,
  USED_OTHER_SERVICE: strings.used_other_service,
  UNSURE_SHIFT_WOULD_BE_FILLED: strings.unsure_shift_would_be_filled,
  FILLED_BY_CURRENT_EMPLOYEE: strings.filled_by_current_employee,
  OTHER: strings.other,
};

/** Why somebody cancels, as far as the servers know the reason. */
export const reasonsFor = (
  app: keyof typeof offered,
  types: Record<number, ShiftCancellationReasonType>,
) =>
  offered[app].flatMap((value) => {
    const type = types[value];
    return type ? { value, label: labels[type.code], needsText: value === OTHER } : [];
  });
