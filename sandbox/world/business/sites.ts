import type { Attire, OnsiteContact } from "#/domain/records/booking";
import type { Shift } from "#/domain/records/shift";
import { photoOf } from "../../outside/site";
import { ANA, BAYVIEW, CHELSEA, CLEO, DANA, MISSION } from "../names";
import type { WorldShift } from "../shifts";
import type { World } from "../world";

type SiteContact = OnsiteContact & { id: number; locationIds: number[] };

/** What the business knows of its locations, and how they feel about Pros. */
export type Sites = {
  contacts: SiteContact[];
  /** What a business wrote itself, for one role at one location. */
  customAttires: (Attire & { locationId: number; role: number })[];
  /** By location: what was booked last time. */
  preferences: Record<number, Record<string, string>>;
  relationships: {
    locationId: number;
    userId: number;
    kind: "favorites" | "blacklist";
    active: boolean;
  }[];
};

export const createSites = (): Sites => ({
  contacts: [
    {
      id: 501,
      userId: DANA,
      organizationId: 301,
      firstName: "Dana",
      lastName: "Reyes",
      phone: "+14155550201",
      email: "dana@example.com",
      title: "General Manager",
      photoUrl: photoOf(DANA),
      locationIds: [MISSION, CHELSEA, BAYVIEW],
    },
    {
      id: 502,
      organizationId: 301,
      firstName: "Marco",
      lastName: "Silva",
      phone: "+14155550502",
      email: "marco@example.com",
      title: "Sous Chef",
      locationIds: [MISSION],
    },
  ],
  customAttires: [],
  preferences: {
    [MISSION]: {
      "booking:onsite_contact": "502",
      "booking:role:110:attire": "602",
      "booking:role:110:memo": "Grill station, busy from 6 pm.",
    },
  },
  relationships: [
    { locationId: MISSION, userId: ANA, kind: "favorites", active: true },
    { locationId: MISSION, userId: 502, kind: "favorites", active: true },
    { locationId: CHELSEA, userId: CLEO, kind: "favorites", active: true },
    { locationId: MISSION, userId: 508, kind: "blacklist", active: true },
  ],
});

const attires: Attire[] = [
  {
    id: 601,
    name: "All black",
    description: "Black button-down shirt, black pants, black non-skid shoes",
  },
  { id: 602, name: "Chef whites", description: "White chef coat, black pants, non-skid shoes" },
  { id: 603, name: "Casual", description: "Clean T-shirt, jeans, closed shoes" },
];

export const attiresOf = ({ sites }: World, locationId: number, role: number): Attire[] => [
  ...attires,
  ...sites.customAttires.filter((one) => one.locationId === locationId && one.role === role),
];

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
  const contact = world.sites.contacts.find(({ id }) => id === chosen.onsiteContactId);
  const attire = attiresOf(world, locationId, role).find(({ id }) => id === chosen.attireId);
  return {
    onsiteContactId: contact?.id ?? null,
    onsiteContactUserId: contact?.userId ?? null,
    onsiteContactFirstName: contact?.firstName ?? null,
    onsiteContactLastName: contact?.lastName ?? null,
    onsiteContactTitle: contact?.title ?? null,
    onsiteContactPhone: contact?.phone ?? null,
    onsiteContactEmail: contact?.email ?? null,
    onsiteContactPhotoUrl: contact?.photoUrl ?? null,
    attireId: attire?.id ?? null,
    attireName: attire?.name ?? null,
    attireDescription: attire?.description ?? null,
  };
}
