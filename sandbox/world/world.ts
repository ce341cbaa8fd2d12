import type { Location, Organization, OrgUser } from "#/domain/records/organization";
import type { User } from "#/domain/records/user";
import { createLocations, createOrganizations, createOrgUsers } from "./businesses";
import { createWorkers } from "./workers";

/** Everybody's. */
export const PASSWORD = "password";

/** The two apps, as they name themselves. */
export type Client = "work-app" | "book-app";

export type Session = { id: string; client: Client; userId: number };

/** A failure or a delay that waits for the next request of its kind. */
export type Fault = {
  method: string;
  /** Without the leading "/api/" or the like; "*" is any. */
  path: string;
  /** Refuses the request with this status. Without one it is carried out. */
  status?: number;
  message?: string;
  /** Holds the answer back for so long. */
  delay?: number;
  /** Loses the answer. */
  drop?: boolean;
};

export type Logged = {
  at: string;
  client: string;
  method: string;
  path: string;
  /** Null until it is answered. */
  status: number | null;
  /** The one that the token names, if a token came along. */
  session: string | null;
};

/** All that the servers know, and what the control page has in store for them. */
export type World = {
  startedAt: string;
  workers: User[];
  orgUsers: OrgUser[];
  organizations: Organization[];
  locations: Location[];
  sessions: Map<string, Session>;
  experiments: Record<string, Record<string, unknown>>;
  faults: Fault[];
  requests: Logged[];
};

export function createWorld(now = Date.now()): World {
  return {
    startedAt: new Date(now).toISOString(),
    workers: createWorkers(now),
    orgUsers: createOrgUsers(),
    organizations: createOrganizations(),
    locations: createLocations(),
    sessions: new Map(),
    experiments: {
      CorvaneSignUp: { corvaneSignUpEnabled: false },
      Feed: { feedEnabled: true },
      NetworkTab: { networkTabEnabled: true },
    },
    faults: [],
    requests: [],
  };
}
