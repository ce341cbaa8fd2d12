import type { Member } from "#/domain/records/network";
import type { Location, Organization } from "#/domain/records/organization";
import type { ShiftRating, ShiftRecurrence } from "#/domain/records/shift";
import type { User } from "#/domain/records/user";
import { type Billing, createBilling } from "./business/billing";
import { seedBusiness } from "./business/seeds";
import { createSites, type Sites } from "./business/sites";
import {
  createLocations,
  createOrganizations,
  createOrgUsers,
  type WorldOrgUser,
} from "./businesses";
import type { Message } from "./messages";
import { seedShifts } from "./shiftSeeds";
import type { WorldShift } from "./shifts";
import { type Chats, createChats } from "./social/chats";
import type { Feed } from "./social/feed";
import { createFeed } from "./social/feedSeeds";
import { createNetwork, type Network } from "./social/network";
import { createMembers } from "./social/people";
import { createHiring, type Hiring } from "./worker/hiring";
import { createPros, type Pros } from "./worker/pros";
import { createWorkers } from "./workers";

/** Everybody's, until they change it. */
export const PASSWORD = "password";

/** The two apps, as they name themselves. */
export type Client = "work-app" | "book-app";

export type Session = { id: string; client: Client; userId: number };

/** What will happen to the next request of this method and path. */
export type Fault = {
  method: string;
  /** Without the leading "/api/"; "*" matches any path. */
  path: string;
  /** Refuse it with this status. Without one the request is carried out. */
  status?: number;
  message?: string;
  /** Send the answer this many milliseconds late. */
  delay?: number;
  /** Break the connection in the middle of the answer. */
  drop?: boolean;
};

export type Logged = {
  at: string;
  client: string;
  method: string;
  path: string;
  /** Null until it is answered. */
  status: number | null;
  /** The session that the token names, if the request had one. */
  session: string | null;
};

/** What an app told a reporting service. */
export type Report = { at: string; app: string; message: string; data: Record<string, unknown> };

/** Everything the servers know. */
export type World = {
  startedAt: string;
  workers: User[];
  orgUsers: WorldOrgUser[];
  organizations: Organization[];
  locations: Location[];
  sites: Sites;
  billing: Billing;
  pros: Pros;
  hiring: Hiring;
  shifts: WorldShift[];
  shiftRecurrences: ShiftRecurrence[];
  /** Of businesses by Pros and of Pros by businesses. */
  ratings: ShiftRating[];
  /** The id that was given out last. */
  lastId: number;
  /** People without an account here. */
  members: Member[];
  network: Network;
  chats: Chats;
  feed: Feed;
  sessions: Map<string, Session>;
  /** Who gets the notifications of a phone, by its push token. */
  devices: Map<string, number>;
  /** The changed ones, by user. */
  passwords: Map<number, string>;
  messages: Message[];
  /** The latest that was texted to each phone. */
  codes: Map<string, string>;
  /** Who may set a new password with which hash. */
  resets: Map<string, number>;
  experiments: Record<string, Record<string, unknown>>;
  faults: Fault[];
  requests: Logged[];
  reports: Report[];
};

export function createWorld(now = Date.now()): World {
  const world: World = {
    startedAt: new Date(now).toISOString(),
    workers: createWorkers(now),
    orgUsers: createOrgUsers(),
    organizations: createOrganizations(),
    locations: createLocations(),
    sites: createSites(),
    billing: createBilling(),
    pros: createPros(),
    hiring: createHiring(now, createLocations()),
    shifts: [],
    shiftRecurrences: [],
    ratings: [],
    lastId: 5000,
    members: createMembers(),
    network: createNetwork(now),
    chats: createChats(now),
    feed: createFeed(now),
    sessions: new Map(),
    devices: new Map(),
    passwords: new Map(),
    messages: [],
    codes: new Map(),
    resets: new Map(),
    experiments: {
      CorvaneSignUp: { corvaneSignUpEnabled: false },
      Feed: { feedEnabled: true },
      NetworkTab: { networkTabEnabled: true },
      ProExclusivity: { proExclusivityEnabled: true },
      ProShiftCode: { proShiftCodeEnabled: true },
      SuggestedGigs: { suggestedGigsEnabled: true },
    },
    faults: [],
    requests: [],
    reports: [],
  };
  seedShifts(world, now);
  seedBusiness(world, now);
  return world;
}
