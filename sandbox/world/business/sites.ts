/*
 * Answers questions about a location: what can be worn there, who is related to it, who has worked
 * there and whom to ask for. Shifts carry copies of the contact and attire details. `onArrival`
 * builds those copies from the chosen ids, and `renewContact` writes the contact's part again
 * after a change. Both use `contactFields`, so the copies have the same shape.
 */
import type { Attire, OnsiteContact } from "#/domain/records/booking";
import type { Shift } from "#/domain/records/shift";
import type { Sites } from "../records/business";
import type { WorldShift } from "../records/shift";
import type { World } from "../world";

/**
 * Offered at every location and for every role.
 */
const attires: Attire[] = [
  {
    id: 601,
    name: "All black",
    description: "Black button-down shirt, black pants, black non-skid shoes",
  },
  { id: 602, name: "Chef whites", description: "White chef coat, black pants, non-skid shoes" },
  { id: 603, name: "Casual", description: "Clean T-shirt, jeans, closed shoes" },
];

/**
 * The general attires come first, then those made for exactly this location and role. The result
 * is a new array, so the shared list isn't changed.
 */
export const attiresOf = ({ sites }: World, locationId: number, role: number): Attire[] => [
  ...attires,
  ...sites.customAttires.filter((one) => one.locationId === locationId && one.role === role),
];

/**
 * The location, user and kind must all match, and the relationship must be active. An ended one
 * counts as none.
 */
export function isRelated(
  { sites }: World,
  kind: Sites["relationships"][0]["kind"],
  locationId: number,
  userId: number | null | undefined,
) {
  return sites.relationships.some(
    (one) =>
      one.active && one.kind === kind && one.locationId === locationId && one.userId === userId,
  );
}

const isWorked = (shift: WorldShift) => Boolean(shift.clockedOutAt);

/** Who has worked at a location. */
export const pastProsOf = ({ shifts }: World, locationId: number) => [
  ...new Set(
    shifts
      .filter((shift) => shift.locationId === locationId && isWorked(shift))
      .map((shift) => shift.acceptedShiftOfferUserId),
  ),
];

/** The fields of a shift that tell whom to look for and what to wear. */
export function onArrival(
  world: World,
  locationId: number,
  role: number,
  chosen: Pick<Shift, "onsiteContactId" | "attireId">,
): Partial<Shift> {
  // Looks only among what this location and role offer. An id from elsewhere finds nothing, and
  // all the attire fields, the id included, become null.
  const attire = attiresOf(world, locationId, role).find(({ id }) => id === chosen.attireId);
  return {
    ...contactFields(world.sites.contacts.find(({ id }) => id === chosen.onsiteContactId)),
    attireId: attire?.id ?? null,
    attireName: attire?.name ?? null,
    attireDescription: attire?.description ?? null,
  };
}

/** The shifts that name them say what is known of them now. */
export function renewContact({ shifts }: World, contact: Sites["contacts"][0]) {
  // Changes the shifts in place, past ones as well. Call it with the contact as it is after the
  // change, since the values are copied from it.
  for (const shift of shifts) {
    if (shift.onsiteContactId === contact.id) Object.assign(shift, contactFields(contact));
  }
}

/**
 * Without a contact each field is null and none is left out, so assigning the result to a shift
 * also clears what an earlier contact left there.
 */
function contactFields(contact: OnsiteContact | undefined): Partial<Shift> {
  return {
    onsiteContactId: contact?.id ?? null,
    onsiteContactUserId: contact?.userId ?? null,
    onsiteContactFirstName: contact?.firstName ?? null,
    onsiteContactLastName: contact?.lastName ?? null,
    onsiteContactTitle: contact?.title ?? null,
    onsiteContactPhone: contact?.phone ?? null,
    onsiteContactEmail: contact?.email ?? null,
    onsiteContactPhotoUrl: contact?.photoUrl ?? null,
  };
}
