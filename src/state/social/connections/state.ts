import type {
  ConnectionInvitation,
  ConnectionStatus,
  ConnectionSuggestion,
  Member,
} from "#/domain/records/network";
import type { Table } from "../../schemas/normalize";
import type { MemberRow, Page } from "./actions";

/** One ignored on this phone stays as an empty record: the next page begins after it. */
type HeldInvitation = Partial<ConnectionInvitation>;

export type ConnectionsState = {
  /** The user's own connections, by id and by name. */
  connections: Table<Member>;
  connectionsSorted: Member[];
  /** Null until it is known. */
  connectionCount: number | null;

  /** The connections of other members, by the id of the member. */
  userConnections: Table<Member[]>;
  userConnectionsCount: Table<number>;
  /** Those whose name fits what was searched for last. */
  connectionsQuery: string;
  userFilteredConnections: Table<Member[]>;
  userFilteredConnectionsCount: Table<number>;
  /** Those that the user shares with the member. They come in pages. */
  mutualUserConnections: Table<Member[]>;
  mutualUserConnectionsCount: Table<number>;
  mutualUserConnectionsOffset: Table<number>;
  mutualUserConnectionsLimitReached: Table<boolean>;
  /** Those that the user doesn't share. */
  otherUserConnections: Table<Member[]>;
  otherUserConnectionsCount: Table<number>;
  otherUserConnectionsOffset: Table<number>;
  otherUserConnectionsLimitReached: Table<boolean>;
  connectionStatus: Table<ConnectionStatus & { hasConnectionStatus: boolean }>;

  /** Received requests. */
  connectionInvitations: Table<HeldInvitation>;
  /** Their ids as the servers order them, also of some that are gone. */
  connectionInvitationsOrder: number[];
  connectionInvitationCount: number;
  connectionInvitationsOffset: number;
  connectionInvitationsLimitReached: boolean;
  /** Those that wait for an answer: they light the red dot. */
  connectionRequestsNonIgnored: Table<HeldInvitation>;
  /** Accepted or ignored on this phone. */
  answeredInvitations: Table<true>;
  connectionRequestsSent: Table<Partial<ConnectionInvitation>>;

  connectionSuggestions: Table<ConnectionSuggestion>;
  /** As the servers order them. */
  connectionSuggestionsSorted: ConnectionSuggestion[];
  connectionSuggestionsFullCount: number;
  connectionSuggestionsOffset: number;
  connectionsSuggestionsLimitReached: boolean;

  /** Whom the worker met at a shift, by the id of the shift. */
  connectionShifts: Table<Page<MemberRow>>;
  businessConnections: Table<Member[]>;
};

export const noConnections: ConnectionsState = {
  connections: {},
  connectionsSorted: [],
  connectionCount: null,
  userConnections: {},
  userConnectionsCount: {},
  connectionsQuery: "",
  userFilteredConnections: {},
  userFilteredConnectionsCount: {},
  mutualUserConnections: {},
  mutualUserConnectionsCount: {},
  mutualUserConnectionsOffset: {},
  mutualUserConnectionsLimitReached: {},
  otherUserConnections: {},
  otherUserConnectionsCount: {},
  otherUserConnectionsOffset: {},
  otherUserConnectionsLimitReached: {},
  connectionStatus: {},
  connectionInvitations: {},
  connectionInvitationsOrder: [],
  connectionInvitationCount: 0,
  connectionInvitationsOffset: 0,
  connectionInvitationsLimitReached: false,
  connectionRequestsNonIgnored: {},
  answeredInvitations: {},
  connectionRequestsSent: {},
  connectionSuggestions: {},
  connectionSuggestionsSorted: [],
  connectionSuggestionsFullCount: 0,
  connectionSuggestionsOffset: 0,
  connectionsSuggestionsLimitReached: false,
  connectionShifts: {},
  businessConnections: {},
};
