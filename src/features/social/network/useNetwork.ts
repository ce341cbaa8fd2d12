/*
 * Loads the invitations, the suggestions and the user's own connections together, and joins each
 * list with the actions that answer its rows. A single `load.reload` serves the renewal, the
 * contact sync and the row actions, so all three refresh both lists.
 */
import { useStore } from "react-redux";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { describeSuggestions } from "#/analytics/suggestedConnections";
import { useNetworkList } from "#/shared/people/useNetworkList";
import { useRowActions } from "#/shared/people/useRowActions";
import { allOf } from "#/state/api/call";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import type { ConnectionsState } from "#/state/social/connections/state";
import { useLoad } from "#/ui/hooks/useLoad";
import { useRenewal } from "#/ui/hooks/useRenewal";
import type { Reports } from "./reports";
import { useContactSync } from "./useContactSync";

/** Returns a function that reports whom the user is shown, and why. */
export function useReportSuggestions() {
  // The store is read when the returned function is called, so the report holds the suggestions of
  // that moment and the hook doesn't redraw when they change.
  const { getState } = useStore<{ connections: ConnectionsState }>();
  const userId = useSharedState(({ me }) => me.id ?? null);
  return () =>
    connectionsAnalytics.analyticsScreen.suggestedConnectionsResultsScene(
      describeSuggestions(userId, Object.values(getState().connections.connectionSuggestions)),
    );
}

/** Both lists of the network, and what the user can do there. */
export function useNetwork(reports: Reports, onLoad?: () => void) {
  const dispatch = useAppDispatch();
  const invitations = useNetworkList("CONNECTION_INVITATION");
  const suggestions = useNetworkList("CONNECTION_SUGGESTION");
  const load = useLoad(async () => {
    onLoad?.();
    // `contacts` is declared further down, which works as long as this callback runs after the
    // render has reached it. `check` must stay first: its place in the results is skipped, and the
    // other three go to `allOf`.
    const [, ...results] = await Promise.all([
      contacts.check(),
      invitations.refresh(),
      suggestions.refresh(),
      dispatch(ConnectionsActions.getMyConnections()),
    ]);
    return allOf(results);
  });
  useRenewal(load.reload);
  const contacts = useContactSync(load.reload);
  const refresh = load.reload;
  return {
    load,
    contacts,
    CONNECTION_INVITATION: {
      ...invitations,
      ...useRowActions("CONNECTION_INVITATION", { ...reports.CONNECTION_INVITATION, refresh }),
    },
    CONNECTION_SUGGESTION: {
      ...suggestions,
      ...useRowActions("CONNECTION_SUGGESTION", { ...reports.CONNECTION_SUGGESTION, refresh }),
    },
  };
}
