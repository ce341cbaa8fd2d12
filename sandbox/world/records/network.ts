import type { ConnectionInvitation } from "#/domain/records/network";

export type Pair = [number, number];

export type Asked = ConnectionInvitation & { toUserId: number };

/** Who knows whom. */
export type Network = {
  connections: Pair[];
  requests: Asked[];
  /** Whom the first doesn't want to have suggested. */
  unwanted: Pair[];
  /** Whom the first has in the address book. */
  contacts: Pair[];
  /** Who invited the first to the app. */
  referrers: Pair[];
};
