import { types } from "../vocabulary";

export const SHOES = 10;
const CHEFS_KNIFE = 20;
const PARING_KNIFE = 30;
const PEELER = 40;
const WINE_KEY = 50;
const OYSTER_KNIFE = 60;
const HAIR_RESTRAINT = 70;

/** What a Pro brings along, by role. The others need only their shoes. */
const tools: Record<number, number[]> = {
  100: [SHOES, CHEFS_KNIFE, PARING_KNIFE, PEELER],
  110: [SHOES, CHEFS_KNIFE],
  130: [SHOES, PARING_KNIFE, HAIR_RESTRAINT],
  140: [SHOES, OYSTER_KNIFE],
  200: [SHOES, WINE_KEY],
};

/** One entry for each tool of each role. */
export const toolsFor = (roles: number[]) =>
  roles.flatMap((role) =>
    (tools[role] ?? [SHOES]).map((equipment) => ({
      role,
      equipment,
      equipmentName: types.Equipment.find(({ value }) => value === equipment)?.name,
    })),
  );
