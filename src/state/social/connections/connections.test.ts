/*
 * Checks the connections reducer by playing answers of the server to it and comparing the state
 * that comes out. The helpers build success actions with the same creators the app uses, so no
 * request is made. Much here turns on answers that come late, twice or in parts: what the user has
 * done meanwhile must hold. For received requests and the user's own connections, a row that an
 * answer lacks may go only if that answer holds the whole list.
 */
import type { ConnectionInvitation, ConnectionSuggestion } from "#/domain/records/network";
import { ConnectionsActions } from "./actions";
import { connections } from "./reducer";
import { networkRows } from "./rows";
import type { ConnectionsState } from "./state";

type Action = { type: string };

/**
 * Plays the actions from left to right, beginning with the initial state, which the reducer gives
 * for undefined.
 */
const after = (...actions: Action[]): ConnectionsState =>
  actions.reduce(connections, connections(undefined, { type: "" }));

const member = (id: number, firstName = "Ana", lastName = "Torres") => ({
  id,
  firstName,
  lastName,
});

/**
 * The sender's id is 100 more than that of the request, so request 2 comes from member 102. The
 * test of suggestions relies on this.
 */
const request = (id: number, ignoredAt: string | null = null): ConnectionInvitation => ({
  id,
  fromUserId: 100 + id,
  fromUser: member(100 + id),
  ignoredAt,
});

/**
 * Without a `count` the answer claims to be the whole list, so requests it lacks must leave. A
 * count above the number of rows marks it as a part.
 */
const received = (data: ConnectionInvitation[], { offset = 0, count = data.length } = {}) =>
  ConnectionsActions.getMeConnectionsRequested.success({
    response: { count, data },
    payload: { type: "received", offset },
  });

const answered = (kind: "accept" | "ignore", requestId: number) =>
  ConnectionsActions[`${kind}ConnectionRequest`].success({ response: {}, payload: { requestId } });

/**
 * Object.keys lists whole-number keys in ascending order, whatever order they came in. So `held`
 * and `waiting` show who is there, not how they are sorted, which has a test of its own.
 */
const summary = (state: ConnectionsState) => ({
  held: Object.keys(state.connectionInvitations).map(Number),
  waiting: Object.keys(state.connectionRequestsNonIgnored).map(Number),
  next: state.connectionInvitationsOffset,
  count: state.connectionInvitationCount,
});

const first = received([request(1), request(2), request(3)], { count: 5 });
const nine = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((id) => request(id));
const LONG_AGO = "2020-01-01T00:00:00Z";

// The case with eleven requests shows that `count` can leave out ignored ones: request 11 stands
// at offset 10 although the count is 10. The next answer has ten rows and a count of 10, which
// looks complete, yet 11 must stay. In the last case the late answer still counts 5, and the
// accepted and the ignored one come off, which gives 3.
test.each<[string, Action[], ReturnType<typeof summary>]>([
  [
    "an ignored one keeps its place, so the next page begins behind it",
    [first, answered("ignore", 2), received([request(4)], { offset: 3, count: 5 })],
    { held: [1, 2, 3, 4], waiting: [1, 3, 4], next: 4, count: 5 },
  ],
  [
    "an accepted one leaves",
    [first, answered("accept", 2)],
    { held: [1, 3], waiting: [1, 3], next: 3, count: 4 },
  ],
  [
    "one that was ignored on another phone no longer waits",
    [first, received([request(1, LONG_AGO), request(2), request(3)], { count: 5 })],
    { held: [1, 2, 3], waiting: [2, 3], next: 3, count: 5 },
  ],
  [
    "one that was withdrawn leaves as soon as an answer holds the whole list",
    [first, received([request(3)])],
    { held: [3], waiting: [3], next: 1, count: 1 },
  ],
  [
    "so it is when the ignored ones are counted too",
    [first, received([request(1, LONG_AGO), request(3)])],
    { held: [1, 3], waiting: [3], next: 2, count: 2 },
  ],
  [
    "ten of eleven aren't all, though the ten others were counted",
    [
      received([request(11, LONG_AGO)], { offset: 10, count: 10 }),
      received([request(12, LONG_AGO), ...nine], { count: 10 }),
    ],
    {
      held: [1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12],
      waiting: [1, 2, 3, 4, 5, 6, 7, 8, 9],
      next: 11,
      count: 10,
    },
  ],
  [
    "an empty list leaves nothing",
    [first, received([])],
    { held: [], waiting: [], next: 0, count: 0 },
  ],
  [
    "a further page that is empty takes nothing away",
    [first, received([], { offset: 3, count: 5 })],
    { held: [1, 2, 3], waiting: [1, 2, 3], next: 3, count: 5 },
  ],
  [
    "a late answer brings back neither the accepted nor the ignored",
    [first, answered("accept", 1), answered("ignore", 2), first],
    { held: [2, 3], waiting: [3], next: 2, count: 3 },
  ],
])("received requests: %s", (_what, actions, expected) => {
  expect(summary(after(...actions))).toEqual(expected);
});

test("those who ask stand in the order of the servers: a further page comes last, and who is new first", () => {
  // The first two pages give 5, 2, 9, 1. The newer first page knows 5 already and puts only 7 in
  // front. The ids are mixed on purpose, since neither sorting by id nor the key order of a table
  // gives this result.
  const state = after(
    received([request(5), request(2)], { count: 4 }),
    received([request(9), request(1)], { count: 4, offset: 2 }),
    received([request(7), request(5)], { count: 5 }),
  );
  const rows = networkRows.CONNECTION_INVITATION({ connections: state });
  expect(rows.map(({ id }) => id)).toEqual([7, 5, 2, 9, 1]);
});

test("a poll that brings nothing new changes nothing", () => {
  const state = after(first, answered("ignore", 2), first);
  // The rows are equal but newly built, and toBe asks for the very same object. Whatever compares
  // states by identity then sees no change.
  expect(connections(state, received([request(1), request(2), request(3)], { count: 5 }))).toBe(
    state,
  );
});

test("suggestions come in pages, once each, and a member who was asked leaves them", () => {
  const page = (ids: number[], offset: number) =>
    ConnectionsActions.getMeConnectionsSuggested.success({
      response: {
        count: 30,
        data: ids.map((id): ConnectionSuggestion => ({ userId: id, user: member(id) })),
      },
      payload: { offset, includeReferrer: false },
    });
  // The pages overlap in 3. It is held once, but the offset counts rows as the server does: 3 + 2
  // = 5.
  const paged = after(page([5, 4, 3], 0), page([3, 2], 3));
  expect(paged.connectionSuggestionsSorted.map(({ userId }) => userId)).toEqual([5, 4, 3, 2]);
  expect(paged.connectionSuggestionsOffset).toBe(5);

  // The payload has the id as a text, while the rows have numbers, and the member must be found
  // all the same.
  const asked = connections(
    paged,
    ConnectionsActions.createConnectionRequest.success({
      response: { id: 9, toUserId: 4 },
      payload: { userId: "4" },
    }),
  );
  expect(asked).toMatchObject({
    connectionSuggestionsFullCount: 29,
    connectionSuggestionsOffset: 3,
    connectionRequestsSent: { 9: { toUserId: 4 } },
  });
  expect(asked.connectionSuggestions).not.toHaveProperty("4");

  // Member 102 asks the user, and an answer from before still suggests them.
  const other = after(page([102, 2], 0), received([request(2)]), page([102], 0));
  expect(Object.keys(other.connectionSuggestions)).toEqual(["2"]);
});

test("the connections of others: one list, or the shared and the other ones in pages", () => {
  const page = (userId: number, ids: number[], isMutual: boolean | null) =>
    ConnectionsActions.getUserConnections.success({
      response: { count: 9, data: ids.map((id) => ({ user: member(id) })) },
      payload: { userId, options: {}, isMutual },
    });
  // Without `isMutual` the second answer replaces the first, so only 3 remains. The shared pages
  // add up to 1, 2, 3, and the offset is 3, as 2 counts once. That list still grew, so its end
  // isn't reached, while the empty page of the others added nobody and ends theirs.
  const state = after(
    page(7, [1, 2], null),
    page(7, [3], null),
    page(7, [1, 2], true),
    page(7, [2, 3], true),
    page(7, [], false),
  );
  expect(state.userConnections[7]).toEqual([member(3)]);
  expect(state.mutualUserConnections[7]?.map(({ id }) => id)).toEqual([1, 2, 3]);
  expect([state.mutualUserConnectionsOffset, state.mutualUserConnectionsLimitReached]).toEqual([
    { 7: 3 },
    { 7: false },
  ]);
  expect(state.otherUserConnectionsLimitReached).toEqual({ 7: true });
});

test("the user's own connections stand by name, and those who are gone leave", () => {
  const mine = (count: number, ...users: ReturnType<typeof member>[]) =>
    ConnectionsActions.getMyConnections.success({
      response: { count, data: users.map((user) => ({ user })) },
      payload: {},
    });
  // Two share a first name, so the last name decides between them. Sorting by id would put `ben`
  // in the middle instead of last.
  const [ana, ben, cleo] = [member(3), member(2, "Ben"), member(1, "Ana", "Alvarez")];
  const all = after(mine(3, ben, ana, cleo));
  expect(all.connectionsSorted).toEqual([cleo, ana, ben]);
  expect(connections(all, mine(3, ben)).connectionsSorted).toHaveLength(3);
  expect(connections(all, mine(1, ben)).connectionsSorted).toEqual([ben]);

  const status = { isConnected: false, hasInvitationSent: true, hasInvitationReceived: false };
  const known = connections(
    all,
    ConnectionsActions.getConnectionStatus.success({ response: status, payload: { userId: 2 } }),
  );
  expect(known.connectionStatus[2]).toEqual({ ...status, hasConnectionStatus: true });
  const left = connections(
    known,
    ConnectionsActions.removeMyConnection.success({ response: {}, payload: { userId: "2" } }),
  );
  expect(left.connectionsSorted).toEqual([cleo, ana]);
  expect(left.connectionStatus).toEqual({});
});
