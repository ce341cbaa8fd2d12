/*
 * Runs the same four places through each order, with favorites and gigs chosen so that some of
 * them must not count.
 */
import type { ShiftStatus } from "../records/shift";
import { sortWorkplaces, type WORKPLACE_ORDERS } from "./workplaces";

const place = (locationId: number, locationName: string) => ({
  locationId,
  locationName,
  organizationId: 1,
});
const places = [place(1, "Nopa"), place(2, "bar Lume"), place(3, "Anchor"), place(4, "Nopa Bar")];
/**
 * Just location 4 counts: location 3 is inactive, and the last entry names another organization.
 */
const favorites = [
  { relationshipId: 7, locationId: 4, organizationId: 1, active: true },
  { relationshipId: 8, locationId: 3, organizationId: 1, active: false },
  // Of another business.
  { relationshipId: 9, locationId: 2, organizationId: 5, active: true },
];
const gig = (locationId: number, day: number, status: ShiftStatus = "PROCESSED") => ({
  locationId,
  status,
  startsAt: `2024-03-0${day}T12:00:00Z`,
});
/**
 * The filled gig at location 3 is the latest but is ignored. Location 1 leads by its gig on day 4.
 */
const gigs = [gig(1, 1), gig(2, 3), gig(3, 9, "FILLED"), gig(1, 4)];

// Capitals sort before small letters, so "bar Lume" comes last by name, while the search ignores
// case.
test.each<[(typeof WORKPLACE_ORDERS)[number], string, number[]]>([
  ["name", "", [3, 1, 4, 2]],
  ["name", "BAR", [4, 2]],
  ["favorite", "", [4, 1, 2, 3]],
  ["date", "", [1, 2]],
])("workplaces by %s that contain %j", (order, search, ids) => {
  const sorted = sortWorkplaces(places, order, { search, favorites, gigs });
  expect(sorted.map(({ locationId }) => locationId)).toEqual(ids);
});
