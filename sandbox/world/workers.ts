/*
 * Builds the Pros that a world can start with, each at a different point of their way into the
 * app. 101 is approved and has roles, a home and a history; 102 still waits for approval; 103 is
 * approved but banned from the feed; 104 has no worker record at all. Only 101 has both the
 * approval and the userRoles that openGigsFor asks for, so the others see no gigs. The ids are
 * fixed because other seeds refer to them, as createPros does to 101.
 */
import type { User } from "#/domain/records/user";
import { DAY } from "#/domain/time/instant";
import { photoOf } from "../outside/site";

/** Times are relative to now, so the seeds never get out of date. */
export function createWorkers(now: number): User[] {
  // Counts back from now, which has to be in milliseconds like DAY. The job below, from
  // daysAgo(900) to daysAgo(200), therefore lasts 700 days whenever the world is made, and only
  // its dates move along.
  const daysAgo = (days: number) => new Date(now - days * DAY).toISOString();
  return [
    {
      id: 101,
      firstName: "Ana",
      lastName: "Torres",
      email: "ana@example.com",
      photoUrl: photoOf(101),
      phone: "+14155550101",
      phoneVerified: true,
      isPublic: true,
      isFeedActivated: true,
      isFeedBanned: false,
      termsAccepted: true,
      geo: { cityState: "San Francisco, CA", point: { coordinates: [-122.4194, 37.7749] } },
      worker: {
        approved: true,
        w9Verified: true,
        fthEligibility: true,
        groupId: 1,
        workerArchived: null,
        archivedId: null,
        termsAccepted: true,
        address: { line1: "12 Valencia St", zip: "94103", state: "CA", city: "San Francisco" },
        addressLatitude: 37.7699,
        addressLongitude: -122.4224,
      },
      userRolesDesired: [{ role: 110 }, { role: 200 }],
      userRoles: [{ role: 110 }, { role: 200 }],
      workerWorkRegions: [{ regionId: 1 }],
      equipment: [{ equipment: 10 }, { equipment: 20 }],
      userSkills: [{ skill: 2 }],
      workHistory: [
        {
          id: 1001,
          name: "Harbor Grill",
          position: 1,
          city: "Oakland",
          state: "CA",
          startedAt: daysAgo(900),
          endedAt: daysAgo(200),
          active: true,
        },
      ],
      userReferences: [],
      kelvoExperience: {
        totalShifts: 48,
        totalHours: 301,
        favoritedByLocationsCount: 3,
        favoritedByOrganizationsCount: 2,
      },
    },
    {
      id: 102,
      firstName: "Ben",
      lastName: "Okafor",
      email: "ben@example.com",
      phone: "+14155550102",
      phoneVerified: false,
      isFeedBanned: false,
      termsAccepted: true,
      worker: { approved: false, w9Verified: false, archivedId: null, termsAccepted: true },
    },
    {
      id: 103,
      firstName: "Cleo",
      lastName: "Marsh",
      email: "cleo@example.com",
      photoUrl: photoOf(103),
      phone: "+14155550103",
      phoneVerified: true,
      isFeedBanned: true,
      termsAccepted: true,
      worker: { approved: true, w9Verified: true, archivedId: null, termsAccepted: true },
    },
    // Has an account since a minute ago, and the sign-up still before them.
    { id: 104, firstName: "Finn", lastName: "Lowe", email: "finn@example.com", phone: null },
  ];
}
