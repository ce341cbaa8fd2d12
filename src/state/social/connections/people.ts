/*
 * Works out how answers about members change the lists of connections. The functions that take an
 * answer return only a part of the state and leave the old one untouched, as they sort only arrays
 * made on the way. Rows pass through `usersOf` first, and `byName` then gives the order. The
 * user's own connections are a table with a sorted copy, which have to change together, so both go
 * through `sorted`.
 */
import type { Member } from "#/domain/records/network";
import { merge, replace } from "../../merge";
import type { Id, Table } from "../../schemas/normalize";
import { uniqueBy } from "../../uniqueBy";
import type { ConnectionsActions, MemberRow, Page } from "./actions";
import type { ConnectionsState } from "./state";
import { byId, goneFrom, without } from "./tables";

type Answer<Name extends keyof typeof ConnectionsActions> = ReturnType<
  (typeof ConnectionsActions)[Name]["success"]
>;

export function holdConnections(
  state: ConnectionsState,
  { response }: Answer<"getMyConnections">,
): Partial<ConnectionsState> {
  const users = usersOf(response);
  // Someone is gone only if the answer holds the whole list. With three held, one row and a count
  // of 3 remove nobody, while one row and a count of 1 remove the other two.
  const gone = goneFrom(state.connections, { count: response.count, data: users });
  const connections = merge(without(state.connections, gone), byId(users));
  return { ...sorted(state, connections), connectionCount: response.count ?? 0 };
}

/**
 * The status is forgotten, not set to unconnected. The id may be a text or a number, so lists are
 * compared by its text.
 */
export const removeConnection = (
  state: ConnectionsState,
  { payload }: Answer<"removeMyConnection">,
): Partial<ConnectionsState> => ({
  ...sorted(state, without(state.connections, [payload.userId])),
  mutualUserConnections: withoutMember(state.mutualUserConnections, payload.userId),
  otherUserConnections: withoutMember(state.otherUserConnections, payload.userId),
  connectionStatus: without(state.connectionStatus, [payload.userId]),
});

/** The user's own list is one of them. */
const withoutMember = (lists: Table<Member[]>, userId: Id): Table<Member[]> =>
  Object.fromEntries(
    Object.entries(lists).map(([owner, members]) => [
      owner,
      members.filter(({ id }) => String(id) !== String(userId)),
    ]),
  );

/**
 * An unchanged table gives no fields at all, so the sorted list stays the same object too.
 */
const sorted = (state: ConnectionsState, connections: ConnectionsState["connections"]) =>
  connections === state.connections
    ? {}
    : { connections, connectionsSorted: Object.values(connections).sort(byName) };

export function holdUserConnections(
  state: ConnectionsState,
  { response, payload: { userId, isMutual, options } }: Answer<"getUserConnections">,
): Partial<ConnectionsState> {
  const page = usersOf(response).sort(byName);
  if (isMutual === null) {
    return {
      userConnections: { ...state.userConnections, [userId]: page },
      userConnectionsCount: { ...state.userConnectionsCount, [userId]: response.count ?? 0 },
    };
  }
  const kind = isMutual ? "mutualUserConnections" : "otherUserConnections";
  // An offset of 0 begins anew, which also drops further pages read before.
  const held = options.offset === 0 ? [] : (state[kind][userId] ?? []);
  const all = uniqueBy("id", [...held, ...page]).sort(byName);
  // The next offset is the number of different members held. The end is reached once a page adds
  // nobody: three held and a page of known ones leave 3 === 3.
  return {
    [kind]: replace(state[kind], { ...state[kind], [userId]: all }),
    [`${kind}Count`]: { ...state[`${kind}Count`], [userId]: all.length },
    [`${kind}Offset`]: { ...state[`${kind}Offset`], [userId]: all.length },
    [`${kind}LimitReached`]: {
      ...state[`${kind}LimitReached`],
      [userId]: all.length === held.length,
    },
  };
}

export function holdFilteredConnections(
  state: ConnectionsState,
  { response, payload: { userId, q } }: Answer<"getUserFilteredConnections">,
): Partial<ConnectionsState> {
  // Something else has been typed since.
  if (q !== state.connectionsQuery) return {};
  return {
    userFilteredConnections: {
      ...state.userFilteredConnections,
      [userId]: usersOf(response).sort(byName),
    },
    userFilteredConnectionsCount: {
      ...state.userFilteredConnectionsCount,
      [userId]: response.count ?? 0,
    },
  };
}

export function addBusinessConnections(
  { businessConnections }: ConnectionsState,
  { response, payload: { businessId } }: Answer<"getBusinessConnections">,
): Partial<ConnectionsState> {
  // Only the new page is sorted before it goes behind the held ones, so names are in order within
  // a page, not across the list.
  const page = usersOf(response).sort(byName);
  const all = uniqueBy("id", [...(businessConnections[businessId] ?? []), ...page]);
  return { businessConnections: { ...businessConnections, [businessId]: all } };
}

/**
 * The array is a new one, so callers may sort it in place without touching the response.
 */
export const usersOf = ({ data }: Page<MemberRow>): Member[] =>
  (data ?? []).flatMap(({ user }) => (user?.id ? [user] : []));

/** By first name, last name and id. Who lacks one comes last. */
const byName = (one: Member, other: Member) =>
  rank(one.firstName, other.firstName) ||
  rank(one.lastName, other.lastName) ||
  rank(one.id, other.id);

/**
 * Zero lets `byName` go on to the next field. Texts are compared by character code, so "Z" stands
 * before "a".
 */
function rank<Value extends number | string>(one?: Value | null, other?: Value | null) {
  if (one === other) return 0;
  if (one == null) return 1;
  return other == null || one < other ? -1 : 1;
}
