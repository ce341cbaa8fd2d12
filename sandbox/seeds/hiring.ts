import type { Position } from "#/domain/records/hiring";
import { nextId } from "../world/nextId";
import type { World } from "../world/world";
import { ANA, BARTENDER, CHELSEA, LINE_COOK, MISSION } from "./common";
import type { At } from "./times";

/** Full-time jobs, and interviews for them: one to come, and two of the past. */
export function hiring(world: World, at: At) {
  const slot = (day: number) => ({
    id: nextId(world, "interview"),
    startsAt: at(day * 24),
    endsAt: at(day * 24 + 1),
  });
  const locationOf = (id: number) => world.locations.find((one) => one.id === id);

  const cook: Position = {
    id: nextId(world, "position"),
    name: "Line Cook",
    role: LINE_COOK,
    location: locationOf(MISSION),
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
    availableInterviews: [slot(2), slot(3)],
    positionRequiredShifts: ["monday", "tuesday", "friday"].map((day) => ({
      id: nextId(world, "positionShift"),
      day,
      startTime: "16:00:00",
      endTime: "23:00:00",
    })),
  };
  const manager: Position = {
    id: nextId(world, "position"),
    name: "Bar Manager",
    role: BARTENDER,
    location: locationOf(CHELSEA),
    compensationAmountMin: 6_500_000,
    compensationAmountMax: 7_800_000,
    compensationTimeFrame: "yearly",
    expectedHours: "hours_40_plus",
    seasonal: true,
    description: "You lead a team of six and write the menu of drinks.",
    contact: "Dana Reyes",
    availableInterviews: [slot(4)],
    positionRequiredShifts: [],
  };
  world.hiring.positions.push(cook, manager);

  const interview = (position: Position, day: number, candidateReviewedAt: string | null = null) =>
    world.hiring.interviews.push({
      ...slot(day),
      userId: ANA,
      status: "ACCEPTED",
      active: true,
      confirmedAt: null,
      clockedInAt: null,
      clockedOutAt: null,
      candidateReviewedAt,
      interviewLocation: "At the bar",
      position,
      location: position.location,
    });
  interview(manager, 5);
  interview(cook, -3);
  interview(manager, -20, at(-19 * 24));
}
