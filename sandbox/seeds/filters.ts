/*
 * Spreads 36 open shifts over three places, four roles, five rates and about nine days, so that
 * each filter has something to keep and something to drop. A worker who holds all four roles is
 * added to see them.
 */
import { addLocation, addOrganization } from "../world/business/businesses";
import { bookShift } from "../world/shifts";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";
import { BARTENDER, DISHWASHER, LINE_COOK } from "./common";
import { type At, nextFullHour } from "./times";

const SERVER = 130;

/** Gigs near and far, at each hour and for every pay, and somebody who could take them all. */
export function filters(world: World, at: At) {
  const { id: organizationId } = addOrganization(world, { name: "Three Ferries" });
  const place = (name: string, city: string, locationLatitude: number, locationLongitude: number) =>
    addLocation(world, {
      organizationId,
      name,
      addressLines: { line_1: "1 Ferry Plaza" },
      city,
      state: "CA",
      locationLatitude,
      locationLongitude,
    });
  // 2, 8 and 20 miles from the middle of San Francisco.
  const places = [
    place("Ferry Noodles", "San Francisco", 37.797, -122.395),
    place("Ferry Pizza", "Oakland", 37.805, -122.278),
    place("Ferry Oysters", "San Rafael", 38.06, -122.47),
  ];
  const roles = [LINE_COOK, DISHWASHER, BARTENDER, SERVER];
  // Place changes with each turn, role with every third, and rate repeats after five, so no
  // combination of the three occurs twice in 36 turns. Turn 7 is Oakland, bartender, 72 hours
  // ahead, at a rate of 2500.
  for (let turn = 0; turn < 36; turn++) {
    // Steps of six hours meet four different times of the day, from 30 hours ahead to 240.
    const start = 6 * turn + 30;
    bookShift(world, {
      locationId: places[turn % places.length]?.id ?? 0,
      role: roles[Math.floor(turn / places.length) % roles.length] ?? LINE_COOK,
      startsAt: nextFullHour(at(start)),
      endsAt: nextFullHour(at(start + 5)),
      rate: 1500 + 500 * (turn % 5),
    });
  }

  addWorker(world, {
    firstName: "Remy",
    lastName: "Okafor",
    email: "remy@example.com",
    phone: "+14155550121",
    phoneVerified: true,
    termsAccepted: true,
    geo: { cityState: "San Francisco, CA", point: { coordinates: [-122.4194, 37.7749] } },
    worker: {
      approved: true,
      w9Verified: true,
      archivedId: null,
      termsAccepted: true,
      address: { line1: "80 Broadway", zip: "94607", state: "CA", city: "Oakland" },
      addressLatitude: 37.797,
      addressLongitude: -122.277,
    },
    userRoles: roles.map((role) => ({ role })),
  });
}
