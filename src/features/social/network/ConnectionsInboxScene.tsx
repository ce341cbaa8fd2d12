/*
 * Shows invitations and suggestions in two tabs, both fed by one useNetwork call and one shared
 * load. The open tab is local state, set by the user or by the defaultTab parameter, which is used
 * up as soon as it is read. The offer to sync contacts sits above the suggestions, while its sheet
 * lies outside the tabs and can open over either of them.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
import { useSharedState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import {
  ConnectionsInboxContactSyncListHeader,
  ConnectionsInboxContactSyncModal,
} from "./ContactSync";
import { PeopleList } from "./PeopleList";
import { inboxReports } from "./reports";
import { useNetwork, useReportSuggestions } from "./useNetwork";

/**
 * The type picks the people out of the network object. The order matters as well: index 1 must
 * stay the suggestions, for both select and defaultTab count on it.
 */
const tabs = [
  { key: "connectionInvites", title: strings.invites, type: "CONNECTION_INVITATION" },
  { key: "connectionSuggestions", title: strings.suggested, type: "CONNECTION_SUGGESTION" },
] as const;

/** Who wants to connect with the user, and whom they may know. */
export function ConnectionsInboxScene() {
  const { params, setParams, goBack } = useScreen("ConnectionsInbox");
  const userId = useSharedState(({ me }) => me.id ?? null);
  const reportSuggestions = useReportSuggestions();
  const network = useNetwork(inboxReports(userId));
  const { load, contacts } = network;
  const wanted = params.defaultTab;
  // Reading the parameter here already opens the right tab in the first render, before the effect
  // below has run.
  const [tab, setTab] = useState(wanted === 1 ? 1 : 0);
  useEffect(() => KelvoAnalytics.screen("connectionsInboxScene"), []);

  // A push or a link can want a tab of the inbox that is already open, also the same one again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the parameter is cleared at once.
  useEffect(() => {
    // Clearing the parameter makes this effect run once more. With 1 wanted, the first run sets
    // tab 1 and clears; without this return, the second would see undefined and go back to tab 0.
    if (wanted === undefined) return;
    // Back at undefined, the same tab can be wanted again: going from 1 to 1 would be no change
    // and would not start the effect.
    setParams({ defaultTab: undefined });
    // This sets the state directly and not through select, so a tab that a link opened isn't
    // tracked as one that the user chose.
    setTab(wanted === 1 ? 1 : 0);
    // Whoever is meant may not be in the lists yet.
    if (!load.isFirst) load.reload();
  }, [wanted]);

  // The suggestions are reported when their tab is selected, since until then the invitations may
  // be all that was on view.
  function select(index: number) {
    setTab(index);
    if (index === 1) reportSuggestions();
    KelvoAnalytics.track(
      index === 1 ? "connectionSuggestionsTabSelected" : "connectionInvitationsTabSelected",
    );
  }

  return (
    <View style={styles.page}>
      <PresentedNavigationBar showBack onPressLeft={goBack} title={strings.pending_invites} />
      <KelvoTabView
        routes={tabs}
        index={tab}
        onIndexChange={select}
        renderScene={({ type }) =>
          load.isFirst ? (
            activityIndicator("large")
          ) : (
            <PeopleList
              type={type}
              people={network[type]}
              load={load}
              hasReasons={false}
              header={
                type === "CONNECTION_SUGGESTION" && contacts.isOffered ? (
                  <ConnectionsInboxContactSyncListHeader {...contacts} />
                ) : undefined
              }
            />
          )
        }
      />
      <ConnectionsInboxContactSyncModal {...contacts} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
