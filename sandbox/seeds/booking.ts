/*
 * Gives Marisol what a booking can start from: a contact, preferences, a promo code, an attire of
 * its own and locations of several kinds. Records refer to each other by id, so what is named gets
 * its id before whatever names it. Dana has to be in the world already, since her list of
 * locations grows here. Two shifts follow, one ahead and one worked by Ana, and at the end comes a
 * second business with one location and one user.
 */
import { CUSTOM_ATTIRE_NAME } from "#/domain/constants/booking";
import { addLocation, addOrganization } from "../world/business/businesses";
import { onArrival } from "../world/business/sites";
import { addOrgUser } from "../world/business/team";
import { nextId } from "../world/nextId";
import { accept, bookShift, work } from "../world/shifts";
import { PROMO_CODE } from "../world/vocabulary";
import type { World } from "../world/world";
import { ANA, BARTENDER, CHELSEA, DANA, DANA_ON_SITE, LINE_COOK, MARISOL, MISSION } from "./common";
import { type At, nextFullHour } from "./times";

const ALL_BLACK = 601;

/** What a business has chosen before, and each kind of location that it can book for. */
export function booking(world: World, at: At) {
  const marco = nextId(world, "contact");
  const contact = {
    id: marco,
    organizationId: MARISOL,
    firstName: "Marco",
    lastName: "Silva",
    phone: "+14155550502",
    email: "marco@example.com",
    title: "Sous Chef",
    locationIds: [MISSION],
  };
  // The world holds this very object, so the truck that is pushed to its `locationIds` further
  // down shows up here too.
  world.sites.contacts.push(contact);
  // Kept by location. The role is a part of the key, and ids are stored as strings, hence
  // `String(marco)`.
  world.sites.preferences[MISSION] = {
    "booking:onsite_contact": String(marco),
    [`booking:role:${BARTENDER}:attire`]: String(ALL_BLACK),
    [`booking:role:${LINE_COOK}:memo`]: "Grill station, busy from 6 pm.",
  };
  world.billing.promoCodes.push({
    id: nextId(world, "promoCode"),
    organizationId: MARISOL,
    valid: true,
    promoCode: { code: "WELCOME20", type: PROMO_CODE.DOLLARS, value: 2000 },
  });

  // The account is given by name and not by id. Without one, as for the popup, `billingAccount` is
  // undefined.
  const open = (name: string, [city, state, zipCode]: [string, string, string], account?: string) =>
    addLocation(world, {
      organizationId: MARISOL,
      name,
      ...{ city, state, zipCode },
      addressLines: { line_1: "1 Main St" },
      updated_at: at(-48),
      billingAccount: account,
    });
  const card = "Marisol Mission";
  const ofDana = [
    // Another one of this name.
    open("Marisol Mission", ["Oakland", "CA", "94607"], card),
    open("Marisol Austin, not served", ["Austin", "TX", "73301"], card),
    open("Marisol Georgetown, a day ahead", ["Washington", "DC", "20007"], card),
    open("Marisol Cliffside, no bartenders", ["Cliffside Park", "NJ", "07010"], card),
    open("Marisol Popup, no card yet", ["San Jose", "CA", "95112"]),
  ];
  // The contact and the user share this list.
  world.orgUsers.find(({ id }) => id === DANA)?.locationIds.push(...ofDana.map(({ id }) => id));
  // Goes to the contact Marco alone, and not into the list of Dana.
  const truck = open("Marisol Truck, run by Marco", ["San Francisco", "CA", "94103"], card);
  contact.locationIds.push(truck.id);

  const customAttire = {
    id: nextId(world, "attire"),
    name: CUSTOM_ATTIRE_NAME,
    description: "White shirt, green apron from the bar",
    locationId: MISSION,
    role: BARTENDER,
  };
  world.sites.customAttires.push(customAttire);
  const chosen = { onsiteContactId: DANA_ON_SITE, attireId: customAttire.id };
  // Both ends come from times six hours apart and are rounded by the same function, so the shift
  // still lasts six hours.
  bookShift(world, {
    ...onArrival(world, MISSION, BARTENDER, chosen),
    locationId: MISSION,
    role: BARTENDER,
    startsAt: nextFullHour(at(73)),
    endsAt: nextFullHour(at(79)),
    shiftMemo: "Two bars, signature cocktails only.",
  });

  // Orders for Chelsea can be kept for her.
  world.sites.relationships.push({
    locationId: CHELSEA,
    userId: ANA,
    kind: "favorites",
    active: true,
  });
  const worked = bookShift(world, {
    locationId: CHELSEA,
    role: BARTENDER,
    startsAt: at(-60),
    endsAt: at(-54),
    updated_at: at(-54),
  });
  // Accepted 30 hours before the start at -60, and then worked. It ended 54 hours ago.
  accept(worked, ANA, at(-90));
  work(worked);

  // A business that has only begun: nothing switched on, nobody known.
  const { id: organizationId } = addOrganization(world, { name: "Osteria Lume" });
  // No billing account is named here, and Hugo is the only user added for this business.
  const lume = addLocation(world, {
    organizationId,
    name: "Osteria Lume",
    ...{ city: "New York", state: "NY", zipCode: "10003" },
    addressLines: { line_1: "80 E 4th St" },
  });
  addOrgUser(world, {
    firstName: "Hugo",
    lastName: "Lume",
    email: "hugo@example.com",
    phone: "+14155550205",
    title: "Owner",
    organizations: [organizationId],
    termsAccepted: true,
    locationIds: [lume.id],
  });
}
