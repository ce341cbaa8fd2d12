import { nextId } from "../world/nextId";
import { PROMO_CODE } from "../world/vocabulary";
import type { World } from "../world/world";
import { LINE_COOK, MARISOL, MISSION } from "./common";

const CHEF_WHITES = 602;

/** What a business has chosen before, and can choose for its next shifts. */
export function booking(world: World) {
  const marco = nextId(world, "contact");
  world.sites.contacts.push({
    id: marco,
    organizationId: MARISOL,
    firstName: "Marco",
    lastName: "Silva",
    phone: "+14155550502",
    email: "marco@example.com",
    title: "Sous Chef",
    locationIds: [MISSION],
  });
  world.sites.preferences[MISSION] = {
    "booking:onsite_contact": String(marco),
    [`booking:role:${LINE_COOK}:attire`]: String(CHEF_WHITES),
    [`booking:role:${LINE_COOK}:memo`]: "Grill station, busy from 6 pm.",
  };
  world.billing.promoCodes.push({
    id: nextId(world, "promoCode"),
    organizationId: MARISOL,
    valid: true,
    promoCode: { code: "WELCOME20", type: PROMO_CODE.DOLLARS, value: 2000 },
  });
}
