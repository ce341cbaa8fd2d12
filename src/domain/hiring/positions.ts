import type { Interview, Position } from "#/domain/records/hiring";
import { at, type Instant } from "#/domain/time/instant";
import { strings } from "#/strings/tableA";

const weeklyHours: Record<string, string> = {
  hours_0_to_10: "1 - 10",
  hours_11_to_20: "11 - 20",
  hours_21_to_30: "21 - 30",
  hours_31_to_40: "31 - 40",
  hours_40_plus: "40+",
};

export const getHiringWeeklyHoursText = (code: string | null | undefined): string | undefined =>
  weeklyHours[code ?? ""];

/** One benefit alone is not worth a tag. */
export const hasBenefits = ({
  healthInsurance,
  health,
  _401k,
  pto,
}: Pick<Position, "healthInsurance" | "health" | "_401k" | "pto">) =>
  [healthInsurance || health, _401k, pto].filter(Boolean).length >= 2;

const weekdays: Record<string, string> = {
  sunday: strings.sunday_lowercased,
  monday: strings.monday_lowercased,
  tuesday: strings.tuesday_lowercased,
  wednesday: strings.wednesday_lowercased,
  thursday: strings.thursday_lowercased,
  friday: strings.friday_lowercased,
  saturday: strings.saturday_lowercased,
};

/** Names the day of a required shift, which the server calls "monday". */
export const getLocalizedDay = (day: string) => weekdays[day] ?? "invalid day";

type Times = Pick<Interview, "startsAt"> & { endsAt?: string | null };

/** Until then whoever is late still needs the address. */
export const isInterviewOver = ({ startsAt, endsAt }: Times, now: Instant = Date.now()) =>
  at(endsAt ?? startsAt) <= at(now);

/** A record that came without the field owes nothing. */
export const pastInterviewNeedsReview = (
  interviews: readonly Pick<Interview, "candidateReviewedAt">[] | null | undefined,
) => (interviews ?? []).some(({ candidateReviewedAt }) => candidateReviewedAt === null);
