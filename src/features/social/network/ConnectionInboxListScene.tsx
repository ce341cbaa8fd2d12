/*
 * Shows the full list for one connection type, which the route parameter names. useNetworkList
 * gives the people and a way to refresh them, useLoad wraps that refresh, and useRowActions adds
 * what can be done with a row. PeopleList gets all three put together.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { networkAnalytics } from "#/analytics/networkAnalytics";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
import { useNetworkList } from "#/shared/people/useNetworkList";
import { useRowActions } from "#/shared/people/useRowActions";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useLoad } from "#/ui/hooks/useLoad";
import { listTitles } from "./NetworkInboxSection";
import { PeopleList } from "./PeopleList";
import { listReports } from "./reports";
import { useReportSuggestions } from "./useNetwork";

/** All who asked the worker to connect, or all whom they may know. */
export function ConnectionInboxListScene() {
  const { params, goBack } = useScreen("ConnectionInboxList");
  const type = params.connectionType;
  const reportSuggestions = useReportSuggestions();
  // The refresh is taken out of the rest because PeopleList gets its reload through load.
  const { refresh, ...people } = useNetworkList(type);
  const load = useLoad(() => {
    // Suggestions are reported with the load that fetches them; invitations have no such report.
    if (type === "CONNECTION_SUGGESTION") reportSuggestions();
    return refresh();
  });
  // The refresh stands after the spread, so it wins over one of the same name. Actions thus reload
  // through the same load that the list shows.
  const actions = useRowActions(type, { ...listReports[type], refresh: load.reload });
  useEffect(() => networkAnalytics.analyticsScreen.connectionListDetail(type), [type]);

  return (
    <View style={styles.page}>
      <PresentedNavigationBar showBack onPressLeft={goBack} title={listTitles[type]} />
      <PeopleList type={type} people={{ ...people, ...actions }} load={load} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.porcelain } });
