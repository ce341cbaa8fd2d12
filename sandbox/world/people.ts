/*
 * Builds a small set of people and the business some of them belong to, as one object of four
 * lists. The lists are tied together by ids: a business user names organizations, and a location
 * names its organization. Apart from the dates of past jobs, which are counted back from the `now`
 * passed in, the values are fixed. Each call builds new objects, so a caller may change what it
 * gets without touching a later result.
 */
import type { Location, Organization, OrgUser } from "#/domain/records/organization";
import type { User } from "#/domain/records/user";

/** Everybody who can sign in here, all with this password. */
export const PASSWORD = "password";

/**
 * The ids have to agree across the lists, as no code here checks them: a business user with
 * `organizations: [301]` needs an organization 301, and so does a location with `organizationId:
 * 301`.
 */
export type Seeds = {
  /**
   * Three stages of a Pro: 101 is approved, with a full profile and a past job; 102 is not
   * approved and has an unverified phone; 103 is approved but banned from the feed. Optional
   * fields are left out for the last two, so readers must cope with a missing `workHistory` or
   * `address`.
   */
  workers: User[];
  /**
   * One is in organization 301, and the other has an empty list, as somebody who belongs to no
   * business yet.
   */
  orgUsers: OrgUser[];
  /**
   * The title and the accepted terms sit in the organization's `OrganizationUser` here, not in the
   * user's own record.
   */
  organizations: Organization[];
  /**
   * Both belong to 301 but lie in different time zones and regions, so a time shown for one is not
   * the local time of the other.
   */
  locations: Location[];
};

/**
 * In milliseconds, the unit of `now` and of `Date`.
 */
const HOUR = 3_600_000;

/** Times are counted from now, so that the people's past stays as long as it is. */
export function createPeople(now: number): Seeds {
  // Takes hours, so days are multiplied by 24: `ago(24 * 900)` and `ago(24 * 200)` make a job that
  // began 900 days ago, ended 200 days ago and lasted 700 days whenever this runs.
  const ago = (hours: number) => new Date(now - hours * HOUR).toISOString();
  return {
    workers: [
      {
        id: 101,
        firstName: "Ana",
        lastName: "Torres",
        email: "ana@example.com",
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
            startedAt: ago(24 * 900),
            endedAt: ago(24 * 200),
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
        phone: "+14155550103",
        phoneVerified: true,
        isFeedBanned: true,
        termsAccepted: true,
        worker: { approved: true, w9Verified: true, archivedId: null, termsAccepted: true },
      },
    ],
    orgUsers: [
      {
        id: 201,
        firstName: "Dana",
        lastName: "Reyes",
        email: "dana@example.com",
        phone: "+14155550201",
        photoUrl: null,
        organizations: [301],
      },
      {
        id: 202,
        firstName: "Eli",
        lastName: "Stone",
        email: "eli@example.com",
        phone: "+14155550202",
        photoUrl: null,
        organizations: [],
      },
    ],
    organizations: [
      {
        id: 301,
        name: "Marisol Kitchen",
        phone: "+14155550301",
        city: "San Francisco",
        state: "CA",
        OrganizationUser: { title: "General Manager", termsAccepted: true },
      },
    ],
    locations: [
      {
        id: 401,
        organizationId: 301,
        name: "Marisol Mission",
        active: true,
        addressLines: { line_1: "2400 Mission St" },
        city: "San Francisco",
        state: "CA",
        zipCode: "94110",
        timezone: "America/Los_Angeles",
        locationLatitude: 37.7582,
        locationLongitude: -122.4188,
        regionId: 1,
      },
      {
        id: 402,
        organizationId: 301,
        name: "Marisol Chelsea",
        active: true,
        addressLines: { line_1: "210 W 23rd St" },
        city: "New York",
        state: "NY",
        zipCode: "10011",
        timezone: "America/New_York",
        locationLatitude: 40.7445,
        locationLongitude: -73.9959,
        regionId: 2,
      },
    ],
  };
}
