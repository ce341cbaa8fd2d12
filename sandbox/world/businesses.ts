import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Location, Organization, OrgUser } from "#/domain/records/organization";

export const createOrgUsers = (): OrgUser[] => [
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
];

export const createOrganizations = (): Organization[] => [
  {
    id: 301,
    name: "Marisol Kitchen",
    phone: "+14155550301",
    city: "San Francisco",
    state: "CA",
    OrganizationUser: { title: "General Manager", termsAccepted: true },
  },
];

export const createLocations = (): Location[] => [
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
  {
    id: 403,
    organizationId: 301,
    name: "Marisol Bayview",
    active: true,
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
