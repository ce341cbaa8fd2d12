/*
 * Adds to a world the people and places on which the stories build: two workers, one organization
 * with its manager, and three locations with their billing. Records refer to each other by the
 * exported ids, which stories import instead of searching for them. Each location passes through a
 * local helper that also creates the account and the card it pays with. Workers, places and
 * billing are appended, while the experiment settings are replaced as a whole, so this has to run
 * before any story.
 */
import { METHOD_STATUS, METHOD_TYPE } from "#/domain/constants/payments";
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Location } from "#/domain/records/organization";
import { logoOf, photoOf } from "../outside/site";
import { marketOf } from "../world/business/businesses";
import type { World } from "../world/world";
import type { At } from "./times";

/**
 * Whom and what every story and every journey knows: two Pros, a restaurant and its manager. Only they
 * are numbered by hand. A story brings the rest of its people and places itself.
 */

export const ANA = 101;
/**
 * Banned from the feed, and without geo, roles, equipment or work history, so code that reads
 * those fields meets a worker who lacks them.
 */
export const CLEO = 103;
/**
 * Identifies the manager's user account. The contact record has an id of its own, 501, and points
 * back here through its userId, so the two ids must not be swapped.
 */
export const DANA = 201;

export const MARISOL = 301;
/**
 * Location ids also fix the billing ids: open adds 300 for the account and 400 for the charge
 * method, so 401 leads to 701 and 801. A new location needs an id for which both sums are still
 * free.
 */
export const MISSION = 401;
export const CHELSEA = 402;
/** Its Pros are employees. */
export const BAYVIEW = 403;

/** Dana, as the contact of a shift. */
export const DANA_ON_SITE = 501;

export const LINE_COOK = 110;
export const DISHWASHER = 120;
export const BARTENDER = 200;

/**
 * Pushes without checking for existing ids, so a second call on the same world would leave
 * duplicates of each person and place.
 */
export function common(world: World, at: At) {
  world.workers.push(
    {
      id: ANA,
      firstName: "Ana",
      lastName: "Torres",
      email: "ana@example.com",
      photoUrl: photoOf(ANA),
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
      userRolesDesired: [{ role: LINE_COOK }, { role: BARTENDER }],
      userRoles: [{ role: LINE_COOK }, { role: BARTENDER }],
      workerWorkRegions: [{ regionId: 1 }],
      equipment: [{ equipment: 10 }, { equipment: 20 }],
      userSkills: [{ skillId: 2 }],
      workHistory: [
        {
          id: 1001,
          name: "Harbor Grill",
          position: 1,
          city: "Oakland",
          state: "CA",
          startedAt: at(-900 * 24),
          endedAt: at(-200 * 24),
          active: true,
        },
      ],
      userReferences: [],
    },
    {
      id: CLEO,
      firstName: "Cleo",
      lastName: "Marsh",
      email: "cleo@example.com",
      photoUrl: photoOf(CLEO),
      phone: "+14155550103",
      phoneVerified: true,
      isFeedBanned: true,
      termsAccepted: true,
      worker: { approved: true, w9Verified: true, archivedId: null, termsAccepted: true },
    },
  );

  world.organizations.push({
    id: MARISOL,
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
  });

  // Shared by the user account and the site contact, which differ in id and links. The spreads are
  // shallow, so both records start with the same locationIds array, and a change made in place
  // through one shows in the other.
  const dana = {
    firstName: "Dana",
    lastName: "Reyes",
    email: "dana@example.com",
    phone: "+14155550201",
    photoUrl: photoOf(DANA),
    title: "General Manager",
    locationIds: [MISSION, CHELSEA, BAYVIEW],
  };
  world.orgUsers.push({ ...dana, id: DANA, organizations: [MARISOL], termsAccepted: true });
  world.sites.contacts.push({ ...dana, id: DANA_ON_SITE, userId: DANA, organizationId: MARISOL });

  open(world, "Visa", {
    id: MISSION,
    updated_at: at(-1),
    name: "Marisol Mission",
    photoUrl: logoOf("Marisol-Mission"),
    instructions: "Ring at the green door in the alley.",
    phone: "+14155550302",
    addressLines: { line_1: "2400 Mission St" },
    city: "San Francisco",
    state: "CA",
    zipCode: "94110",
    locationLatitude: 37.7582,
    locationLongitude: -122.4188,
  });
  open(world, "MasterCard", {
    id: CHELSEA,
    name: "Marisol Chelsea",
    photoUrl: logoOf("Marisol-Chelsea"),
    instructions: "Take the freight elevator to the second floor.",
    phone: "+14155550303",
    addressLines: { line_1: "210 W 23rd St" },
    city: "New York",
    state: "NY",
    zipCode: "10011",
    locationLatitude: 40.7445,
    locationLongitude: -73.9959,
  });
  // Unlike the other two, this location has no photoUrl and states its employmentType.
  open(world, "Visa", {
    id: BAYVIEW,
    name: "Marisol Bayview",
    instructions: "The kitchen is behind the loading dock.",
    phone: "+14155550304",
    addressLines: { line_1: "4800 3rd St" },
    city: "San Francisco",
    state: "CA",
    zipCode: "94124",
    locationLatitude: 37.7353,
    locationLongitude: -122.3903,
    employmentType: EMPLOYMENT_TYPE.W2,
  });

  // Assigned, not merged, so a story that wants another setting has to change it after this has
  // run. CorvaneSignUp is the one that is off.
  world.experiments = {
    ChatSearch: { chatSearchEnabled: true },
    Connections: { connectionsEnabled: true },
    CorvaneSignUp: { corvaneSignUpEnabled: false },
    CustomerChat: { chatInitiationEnabled: true },
    Feed: { feedEnabled: true },
    FeedMentions: { feedMentionsEnabled: true },
    FeedMentionsParsing: { feedMentionsParsingEnabled: true },
    FeedUGC: { feedUGCEnabled: true },
    HomeTabNavBar: { homeTabNavBarEnabled: true },
    MultidayShifts: { multidayShiftsEnabled: true },
    NetworkTab: { networkTabEnabled: true },
    ProChat: { chatInitiationEnabled: true },
    ProExclusivity: { proExclusivityEnabled: true },
    ProShiftCode: { proShiftCodeEnabled: true },
    SuggestedGigs: { suggestedGigsEnabled: true },
  };
}

/** Each location pays from an account of its own, with a card. */
function open(
  { billing, locations }: World,
  card: string,
  location: Omit<Location, "organizationId" | "timezone">,
) {
  // Derived from the location's id so that location, account and method can name one another
  // before any of them is stored.
  const [id, methodId] = [location.id + 300, location.id + 400];
  const known = { organizationId: MARISOL, active: true };
  // Later parts win: a field of location replaces the same field from marketOf, and
  // billingAccountId comes last so that it matches the account pushed next.
  locations.push({ ...known, ...marketOf(location.state), ...location, billingAccountId: id });
  billing.accounts.push({ ...known, id, name: location.name, defaultChargeMethodId: methodId });
  billing.methods.push({
    ...known,
    id: methodId,
    name: card,
    last4: card === "Visa" ? "4242" : "4444",
    type: METHOD_TYPE.CARD,
    status: METHOD_STATUS.VERIFIED,
  });
}
