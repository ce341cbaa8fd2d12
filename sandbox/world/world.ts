import type { ExperimentName, ExperimentProperty } from "#/domain/constants/experiments";
import type { Member } from "#/domain/records/network";
import type { Location, Organization } from "#/domain/records/organization";
import type { ShiftRating, ShiftRecurrence } from "#/domain/records/shift";
import type { User } from "#/domain/records/user";
import type { Billing, Sites, WorldOrgUser } from "./records/business";
import type { Chats } from "./records/chats";
import type { Feed } from "./records/feed";
import type { Hiring } from "./records/hiring";
import type { Network } from "./records/network";
import type { Pros } from "./records/pros";
import type { Fault, Logged, Message, Report, Session } from "./records/servers";
import type { WorldShift } from "./records/shift";

/** Everybody's, until they change it. */
export const PASSWORD = "password";

/** Everything the servers know. */
export type World = {
  startedAt: string;
  /** The id that was given out last, by kind of record. */
  lastIds: Map<string, number>;
  workers: User[];
  orgUsers: WorldOrgUser[];
  /** People without an account here. */
  members: Member[];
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
  experiments: Partial<Record<ExperimentName, Partial<Record<ExperimentProperty, unknown>>>>;
  faults: Fault[];
  requests: Logged[];
  reports: Report[];
};

export const createEmptyWorld = (now: number): World => ({
  startedAt: new Date(now).toISOString(),
  lastIds: new Map(),
  workers: [],
  orgUsers: [],
  members: [],
  organizations: [],
  locations: [],
  sites: { contacts: [], customAttires: [], preferences: {}, relationships: [] },
  billing: { accounts: [], methods: [], promoCodes: [] },
  pros: {
    favorites: [],
    archiveReasons: {},
    extraPayments: [],
    transferMethods: [],
    defaultTransferMethod: {},
    infractions: {},
  },
  hiring: { positions: [], interviews: [], reviews: [] },
  shifts: [],
  shiftRecurrences: [],
  ratings: [],
  network: { connections: [], requests: [], unwanted: [], contacts: [], referrers: [] },
  chats: {
    channels: [],
    tokens: new Map(),
    pushes: [],
    online: new Set(),
    cutOff: new Set(),
    nextFault: null,
  },
  feed: {
    groups: [],
    posts: [],
    reactions: [],
    notices: [],
    reports: [],
    joined: [],
    isLive: true,
    setLive: () => {},
    tell: () => {},
  },
  sessions: new Map(),
  devices: new Map(),
  passwords: new Map(),
  messages: [],
  codes: new Map(),
  resets: new Map(),
  experiments: {},
  faults: [],
  requests: [],
  reports: [],
});
