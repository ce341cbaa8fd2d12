/*
 * Builds the starting records of one restaurant business: its users, its organization and its
 * locations. Each factory makes new arrays and objects per call, so changing one result leaves the
 * next one as written here. The records refer to each other by number alone: users list
 * organization and location ids, and locations name their organization. An id changed in one list
 * has to be changed in the others too.
 */
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Location, Organization, OrgUser } from "#/domain/records/organization";
import { logoOf, photoOf } from "../outside/site";

/** The user of a business, with what their business knows of them. */
export type WorldOrgUser = OrgUser & {
  /**
   * Empty for a user without an organization, such as 202.
   */
  title: string;
  termsAccepted: boolean;
  /** The locations they look after. */
  locationIds: number[];
};

/**
 * Three situations: 201 has accepted the terms and looks after all three locations, 203 is in the
 * same organization with one location and terms still open, and 202 belongs nowhere yet. They
 * don't stand in the order of their ids, so look them up by id and not by position.
 */
export const createOrgUsers = (): WorldOrgUser[] => [
  {
    id: 201,
    firstName: "Dana",
    lastName: "Reyes",
    email: "dana@example.com",
    phone: "+14155550201",
    photoUrl: photoOf(201),
    organizations: [301],
    title: "General Manager",
    termsAccepted: true,
    locationIds: [401, 402, 403],
  },
  {
    id: 203,
    firstName: "Fay",
    lastName: "Lindgren",
    email: "fay@example.com",
    phone: "+14155550203",
    photoUrl: photoOf(203),
    organizations: [301],
    title: "Chef de Cuisine",
    termsAccepted: false,
    locationIds: [402],
  },
  {
    id: 202,
    firstName: "Eli",
    lastName: "Stone",
    email: "eli@example.com",
    phone: "+14155550202",
    photoUrl: null,
    organizations: [],
    title: "",
    termsAccepted: false,
    locationIds: [],
  },
];

/**
 * The only organization: 301 is what the users' `organizations` and the locations'
 * `organizationId` point to.
 */
export const createOrganizations = (): Organization[] => [
  {
    id: 301,
    name: "Marisol Kitchen",
    photoUrl: logoOf("Marisol-Kitchen"),
    phone: "+14155550301",
    city: "San Francisco",
    state: "CA",
    email: "hello@example.com",
    addressLines: { line_1: "2400 Mission St" },
    zipCode: "94110",
    optInShifts: true,
    optInShiftCode: true,
    optInExclusiveShifts: true,
  },
];

/**
 * 402 lies in another time zone and region than the other two. 403 has no photo and is the only
 * one with an `employmentType`; `bookShift` takes the others as 1099, so they get neither breaks
 * nor overtime rows.
 */
export const createLocations = (): Location[] => [
  {
    id: 401,
    organizationId: 301,
    name: "Marisol Mission",
    photoUrl: logoOf("Marisol-Mission"),
    active: true,
    billingAccountId: 701,
    instructions: "Ring at the green door in the alley.",
    phone: "+14155550302",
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
    photoUrl: logoOf("Marisol-Chelsea"),
    active: true,
    billingAccountId: 702,
    instructions: "Take the freight elevator to the second floor.",
    phone: "+14155550303",
    addressLines: { line_1: "210 W 23rd St" },
    city: "New York",
    state: "NY",
    zipCode: "10011",
    timezone: "America/New_York",
    locationLatitude: 40.7445,
    locationLongitude: -73.9959,
    regionId: 2,
  },
  {
    id: 403,
    organizationId: 301,
    name: "Marisol Bayview",
    active: true,
    billingAccountId: 703,
    instructions: "The kitchen is behind the loading dock.",
    phone: "+14155550304",
    addressLines: { line_1: "4800 3rd St" },
    city: "San Francisco",
    state: "CA",
    zipCode: "94124",
    timezone: "America/Los_Angeles",
    locationLatitude: 37.7353,
    locationLongitude: -122.3903,
    regionId: 1,
    employmentType: EMPLOYMENT_TYPE.W2,
  },
];
