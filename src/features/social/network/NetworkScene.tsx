/*
 * Puts the worker's network on one page: their own connections, the invitations and the
 * suggestions, each of the last two as a short section. One useNetwork call supplies both
 * sections, the contact sync and a shared load, while the counts come straight from the store.
 * That load decides between the indicator, a failure for the whole page and the sections.
 */
import { useEffect } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { networkAnalytics } from "#/analytics/networkAnalytics";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { ConnectionAbstract } from "#/shared/people/ConnectionAbstract";
import { ConnectionsSearchBar } from "#/shared/people/ConnectionsSearchBar";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { GiftIcon } from "#/ui/icons/referrals";
import {
  ConnectionsInboxContactSyncListHeader,
  ConnectionsInboxContactSyncModal,
} from "./ContactSync";
import { NetworkInboxSection } from "./NetworkInboxSection";
import { tabReports } from "./reports";
import { useNetwork, useReportSuggestions } from "./useNetwork";

/** Whom the worker knows, who would like to know them, and whom they may know. */
export function NetworkScene() {
  const userId = useWorkerState(({ me }) => me.id);
  const reportSuggestions = useReportSuggestions();
  // The report of suggestions is handed to useNetwork here, because they are on the same page from
  // the start. ConnectionsInboxScene calls it on its own when their tab is selected.
  const network = useNetwork(tabReports(userId), reportSuggestions);
  const { load, contacts } = network;
  // These two are totals for the "show all" footers and may be larger than the number of rows that
  // were loaded.
  const invitationCount = useWorkerState(
    ({ connections }) => connections.connectionInvitationCount,
  );
  const suggestionCount = useWorkerState(
    ({ connections }) => connections.connectionSuggestionsFullCount,
  );
  useEffect(() => networkAnalytics.analyticsScreen.networkHome(), []);

  function renderPage() {
    // The indicator takes the place of the page only on the first load; a later one leaves the
    // sections where they are.
    if (load.isFirst) return activityIndicator("large");
    // What came before, or from the other requests, is still worth a look.
    const isEmpty =
      !network.CONNECTION_INVITATION.rows.length && !network.CONNECTION_SUGGESTION.rows.length;
    // The whole page gives way only if both lists are empty. With 0 invitations and 3 suggestions
    // after an error, the suggestions stay and the invitations section offers to try again.
    if (load.error && isEmpty) return <TryAgain {...load} />;
    // Its presence tells the sections about the failure, so it must be undefined when there was
    // none; otherwise an empty list would show a retry instead of saying that there is nobody.
    const retry = load.error === undefined ? undefined : load.reload;
    // Pulling down uses the same reload as the retry footers. The worker's own connections are
    // left out after an error.
    return (
      <ScrollView
        refreshControl={refreshControl(load.reload)}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        {retry ? null : <OwnConnections />}
        <NetworkInboxSection
          connectionType="CONNECTION_INVITATION"
          people={network.CONNECTION_INVITATION}
          connectionCount={invitationCount}
          retry={retry}
        />
        <NetworkInboxSection
          connectionType="CONNECTION_SUGGESTION"
          people={network.CONNECTION_SUGGESTION}
          connectionCount={suggestionCount}
          retry={retry}
          header={
            contacts.isOffered ? <ConnectionsInboxContactSyncListHeader {...contacts} /> : null
          }
        />
      </ScrollView>
    );
  }

  // The search bar and the sheet stand outside renderPage, so they remain while the lists load or
  // have failed.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <ConnectionsSearchBar />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.invite_friends}
          onPress={() => navigate("Referrals")}
          style={styles.invite}
        >
          <GiftIcon />
        </Pressable>
      </View>
      {renderPage()}
      <ConnectionsInboxContactSyncModal {...contacts} />
    </View>
  );
}

/**
 * A component of its own, so that it reads the store by itself and can return nothing without
 * touching the sections around it.
 */
function OwnConnections() {
  const { id, firstName } = useWorkerState(({ me }) => me);
  const { connectionCount, connectionsSorted } = useWorkerState(({ connections }) => connections);
  // Until they are here, nobody is told to know nobody.
  if (connectionCount === null) return null;

  function open() {
    // null was ruled out above, so a falsy count means 0. Somebody without connections, or whose
    // id isn't known, is led to the search instead of to an empty list.
    if (!connectionCount || !id) return navigate("ConnectionsSearch");
    // The name goes along with the id, and isMe marks the list as the worker's own. The screen is
    // reported here, and only on this path, not when the search opens.
    navigate("ConnectionList", { profileUserId: id, isMe: true, firstName });
    KelvoAnalytics.screen("connectionsListScene");
  }

  return (
    <ConnectionAbstract
      isMe
      connectionCount={connectionCount}
      connectionProfiles={connectionsSorted}
      onClick={open}
    />
  );
}

/**
 * The invite button is 55 wide, as high as the bar at least, and 48 high at the minimum, so its
 * area for a touch is larger than the icon.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.porcelain },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 55,
    paddingLeft: 15,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  invite: { width: 55, minHeight: 48, alignItems: "center", justifyContent: "center" },
});
