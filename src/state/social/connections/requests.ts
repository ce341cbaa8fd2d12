/*
 * Works out what changes in the sent and received connection requests when a page arrives or the
 * user answers one. A page of received requests is cleared of late copies, compared with what is
 * held to find those that vanished, and then merged. `accept` and `ignore` both record the id in
 * `answeredInvitations`, and that record is how a later page recognises a late copy. The state
 * passed in is left untouched; callers get the fields to replace.
 */
import type { ConnectionInvitation } from "#/domain/records/network";
import { merge, replace } from "../../merge";
import type { Id } from "../../schemas/normalize";
import type { ConnectionsActions } from "./actions";
import type { ConnectionsState } from "./state";
import { removeSuggestions } from "./suggestions";
import { byId, goneFrom, inOrder, missingIn, without } from "./tables";

/** The servers give as many at once. */
const PAGE = 10;

type Asked = ReturnType<typeof ConnectionsActions.getMeConnectionsRequested.success>;

/** The requests that the user received or sent. The received ones are polled. */
export function holdRequests(
  state: ConnectionsState,
  { response, payload }: Asked,
): Partial<ConnectionsState> {
  if (payload.type === "received") return holdReceived(state, response, payload.offset);
  // Non-empty only when a first page holds the whole list. The vanished ones must go before the
  // merge, which here is given just the requests that came.
  const gone = goneFrom(state.connectionRequestsSent, response, payload.offset);
  const held = without(state.connectionRequestsSent, gone);
  return { connectionRequestsSent: merge(held, byId(response.data ?? [])) };
}

function holdReceived(
  state: ConnectionsState,
  page: Asked["response"],
  offset: number,
): Partial<ConnectionsState> {
  const came = (page.data ?? []).filter(({ id }) => id);
  // An answer that was under way still brings what the user has accepted or ignored since.
  const isLate = ({ id, ignoredAt }: ConnectionInvitation) =>
    !ignoredAt && id in state.answeredInvitations;
  // Without this filter a late copy would fill the empty record that `ignore` left, and the
  // request would show up again. A copy that carries `ignoredAt` may pass, as it stays hidden
  // anyway.
  const fresh = came.filter((one) => !isLate(one)).map(toInvitation);
  const ignored = fresh.filter(({ ignoredAt }) => ignoredAt);
  // Ignored ones come too. The count may leave them out, so a full page with some of them tells nothing.
  const open = came.filter(({ ignoredAt }) => !ignoredAt);
  // The count may include ignored requests or not. Three came, one of them ignored: a count of 2
  // matches the open ones, a count of 3 matches all, and both mean a whole list. Ten came with one
  // ignored and a count of 10: nine are open and the page is full, so more may follow.
  const isWhole =
    came.length === 0 ||
    open.length === page.count ||
    (came.length === page.count && came.length < PAGE);
  const gone = isWhole && offset === 0 ? missingIn(came, state.connectionInvitations) : [];

  const connectionInvitations = merge(without(state.connectionInvitations, gone), byId(fresh));
  // Merging can't take anything out, so requests that now carry `ignoredAt` are removed here
  // first.
  const waiting = without(state.connectionRequestsNonIgnored, [
    ...gone,
    ...ignored.map(({ id }) => id),
  ]);
  // Late ones keep their place too; the rows skip ids without a usable record. The set below keeps
  // the first occurrence: page 3, 1 before held 1, 2 gives 3, 1, 2.
  const order = inOrder(
    state.connectionInvitationsOrder,
    came.map(({ id }) => id),
    offset,
  );
  // Somebody who has asked the user is no longer suggested. Only those really held may be passed
  // on, because `removeSuggestions` lowers the full count by every distinct id it gets.
  const suggested = fresh
    .map(({ fromUserId }) => fromUserId)
    .filter((userId) => userId in state.connectionSuggestions);
  return {
    ...(suggested.length > 0 && removeSuggestions(state, suggested)),
    connectionInvitations,
    connectionInvitationsOrder: replace(state.connectionInvitationsOrder, [...new Set(order)]),
    connectionInvitationCount: Math.max(0, (page.count ?? 0) - came.filter(isLate).length),
    connectionInvitationsOffset: Object.keys(connectionInvitations).length,
    connectionInvitationsLimitReached: came.length === 0,
    connectionRequestsNonIgnored: merge(waiting, byId(fresh.filter(({ ignoredAt }) => !ignoredAt))),
  };
}

/**
 * `fromUserId` is spread in last, so it decides the id of the sender. A missing sender stays
 * missing.
 */
const toInvitation = (request: ConnectionInvitation) => {
  const { id, fromUserId, ignoredAt, fromUser, sharedConnectionCount } = request;
  return {
    id,
    fromUserId,
    ignoredAt,
    fromUser: fromUser && { ...fromUser, id: fromUserId },
    sharedConnectionCount,
  };
};

export function forget(
  state: ConnectionsState,
  { payload: ids }: { payload: Id[] },
): Partial<ConnectionsState> {
  const connectionInvitations = without(state.connectionInvitations, ids);
  return {
    connectionInvitations,
    connectionInvitationsOffset: Object.keys(connectionInvitations).length,
    connectionRequestsNonIgnored: without(state.connectionRequestsNonIgnored, ids),
  };
}

type Answered = { payload: { requestId: number } };

export const accept = (state: ConnectionsState, { payload: { requestId } }: Answered) => ({
  ...answer(state, requestId),
  connectionInvitations: without(state.connectionInvitations, [requestId]),
});

/**
 * The empty record has no sender, so no row shows it, yet its key still counts when the offset is
 * taken from the table's size. `accept` removes the record instead.
 */
export const ignore = (state: ConnectionsState, { payload: { requestId } }: Answered) => ({
  ...answer(state, requestId),
  connectionInvitations: { ...state.connectionInvitations, [requestId]: {} },
});

const answer = (state: ConnectionsState, requestId: number) => ({
  connectionRequestsNonIgnored: without(state.connectionRequestsNonIgnored, [requestId]),
  connectionInvitationCount: Math.max(0, state.connectionInvitationCount - 1),
  answeredInvitations: { ...state.answeredInvitations, [requestId]: true as const },
});
