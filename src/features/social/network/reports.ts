/*
 * Turns the user's answers to invitations and suggestions into analytics events. Three sets share
 * the `Reports` shape, so the code that answers a row can call the same callbacks whichever set it
 * is given. The set for the tab is built on the inbox set and adds one event, whereas the set for
 * the full lists uses another tracker and needs no user id.
 */
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { networkAnalytics } from "#/analytics/networkAnalytics";
import { reasonOf } from "#/analytics/suggestedConnections";
import type { ConnectionType } from "#/domain/constants/connections";
import type { NetworkRow } from "#/state/social/connections/rows";

/** What is told when the user answers somebody. The lists say it in different words. */
export type Reports = Record<
  ConnectionType,
  {
    /**
     * Optional, since the sets here give it for suggestions alone.
     */
    onSent?: (row: NetworkRow) => void;
    /**
     * `requestId` may be missing; the inbox set then reports null for a suggestion.
     */
    onAccepted: (row: NetworkRow, requestId?: number) => void;
    onIgnored: (row: NetworkRow) => void;
  }
>;

const { track } = KelvoAnalytics;
const { connectionRequestSent, connectionSuggestionsRequestSent } =
  connectionsAnalytics.analyticsTrack;

const onSent = ({ id }: NetworkRow) => connectionRequestSent(id, "Suggested Connection");

/** For the connections inbox. */
export const inboxReports = (performedByUserId: number | null): Reports => ({
  CONNECTION_INVITATION: {
    // For an invitation the row's id is sent as the id of the request.
    onAccepted: ({ id }) => track("connectionRequestAccepted", { connectionRequestId: id }),
    onIgnored: ({ id }) => track("connectionRequestIgnored", { connectionRequestId: id }),
  },
  CONNECTION_SUGGESTION: {
    onSent,
    // Here `row.id` is sent as the recipient's user id, and the request's own id arrives
    // separately.
    onAccepted: (row, requestId) =>
      connectionSuggestionsRequestSent({
        performedByUserId,
        recipientUserId: row.id,
        recipientSuggestionReason: reasonOf(row),
        userConnectionRequestId: requestId ?? null,
      }),
    onIgnored: ({ id }) => track("connectionSuggestionIgnored", { userId: id }),
  },
});

/** For the Network tab. */
export function tabReports(performedByUserId: number | null): Reports {
  // Taken out by name so that the wrapper below can still call the inbox version: one accepted
  // suggestion on the tab sends two events, first its own and then the inbox one.
  const { CONNECTION_SUGGESTION, ...others } = inboxReports(performedByUserId);
  return {
    ...others,
    CONNECTION_SUGGESTION: {
      ...CONNECTION_SUGGESTION,
      onAccepted(row, requestId) {
        track("connectionSuggestionAccepted", { userId: row.id });
        CONNECTION_SUGGESTION.onAccepted(row, requestId);
      },
    },
  };
}

const { analyticsTrack } = networkAnalytics;

/** For the full lists. */
export const listReports: Reports = {
  CONNECTION_INVITATION: {
    onAccepted: ({ id }) => analyticsTrack.connectionRequestAccepted(id),
    onIgnored: ({ id }) => analyticsTrack.connectionRequestIgnored(id),
  },
  CONNECTION_SUGGESTION: {
    onSent,
    onAccepted: ({ id }) => analyticsTrack.connectionSuggestionAccepted(id),
    onIgnored: ({ id }) => analyticsTrack.connectionSuggestionIgnored(id),
  },
};
