/*
 * Creates the full-time positions and the interviews of user 101 that a world starts with. All
 * times are relative to `now`, so some interviews lie ahead and others are over whenever the world
 * is created. The interviews hold the position objects themselves, which is why the positions are
 * built first.
 */
import type { Interview, Position } from "#/domain/records/hiring";
import type { Location } from "#/domain/records/organization";
import { DAY, HOUR } from "#/domain/time/instant";

/** Full-time jobs. */
export type Hiring = {
  positions: Position[];
  interviews: (Interview & { userId: number })[];
};

export function createHiring(now: number, locations: Location[]): Hiring {
  // Negative days lie in the past, and the hours are added on top: `at(2, 1)` is one hour after
  // `at(2)`.
  const at = (days: number, hours = 0) => new Date(now + days * DAY + hours * HOUR).toISOString();
  // One slot of an hour per day given, with ids counting up: `times(811, 2, 3)` gives 811 in two
  // days and 812 in three. Leave enough room before the next range of ids.
  const times = (id: number, ...days: number[]) =>
    days.map((day, i) => ({ id: id + i, startsAt: at(day), endsAt: at(day, 1) }));

  const positions: Position[] = [
    {
      id: 801,
      name: "Line Cook",
      role: 110,
      location: locations[0],
      compensationAmountMin: 2200,
      compensationAmountMax: 2600,
      compensationTimeFrame: "hourly",
      compensationTips: true,
      expectedHours: "hours_31_to_40",
      description: "You run the grill station five evenings a week.",
      mealFree: true,
      healthInsurance: true,
      pto: true,
      contact: "Dana Reyes",
      availableInterviews: times(811, 2, 3),
      positionRequiredShifts: ["monday", "tuesday", "friday"].map((day, i) => ({
        id: 821 + i,
        day,
        startTime: "16:00:00",
        endTime: "23:00:00",
      })),
    },
    {
      id: 802,
      name: "Bar Manager",
      role: 200,
      location: locations[1],
      compensationAmountMin: 6_500_000,
      compensationAmountMax: 7_800_000,
      compensationTimeFrame: "yearly",
      expectedHours: "hours_40_plus",
      seasonal: true,
      description: "You lead a team of six and write the menu of drinks.",
      contact: "Dana Reyes",
      availableInterviews: times(831, 4),
      positionRequiredShifts: [],
    },
  ];

  // `more` is spread last so that it can override the defaults.
  const interview = (id: number, position: Position | undefined, day: number, more = {}) => ({
    id,
    userId: 101,
    startsAt: at(day),
    endsAt: at(day, 1),
    status: "ACCEPTED",
    active: true,
    confirmedAt: null,
    clockedInAt: null,
    clockedOutAt: null,
    candidateReviewedAt: null,
    interviewLocation: "At the bar",
    position,
    location: position?.location,
    ...more,
  });

  // One interview is five days ahead, one was three days ago and has no review, and one was twenty
  // days ago and was reviewed a day later.
  return {
    positions,
    interviews: [
      interview(841, positions[1], 5),
      interview(842, positions[0], -3),
      interview(843, positions[1], -20, { candidateReviewedAt: at(-19) }),
    ],
  };
}
