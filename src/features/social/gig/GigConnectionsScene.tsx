/*
 * Shows two groups of the worker's connections for a gig in two tabs. Both lists arrive ready in
 * the route parameters, so the scene loads nothing: it looks up the list by the key of the tab and
 * shows either rows or the empty state of that tab. A press on a row opens that person's profile.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import type { Member } from "#/domain/records/network";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { ConnectionRows } from "#/shared/people/connections/ConnectionRows";
import { strings } from "#/strings/tableB";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { EmptyState } from "#/ui/display/EmptyState";
import { BodyText2 } from "#/ui/typography/Typography";

/**
 * The keys do double duty: they identify the tabs and name the route parameters that hold the
 * members. A renamed key would find no list, so it has to change together with the parameters of
 * the route.
 */
const tabs = [
  {
    key: "previouslyWorked",
    title: strings.previously_worked,
    event: "gigConnectionsPreviousTabSelected",
    text: strings.connections_that_have_worked_a_gig,
    empty: {
      imageKey: "gigConnectionsPreviousEmpty",
      header: strings.no_connections_previously_worked,
      subtext: strings.any_connections_that_have_worked,
    },
  },
  {
    key: "overlapping",
    title: strings.working_with_you,
    event: "gigConnectionsCurrentTabSelected",
    text: strings.connections_with_overlapping_gigs,
    empty: {
      imageKey: "gigConnectionsCurrentEmpty",
      header: strings.no_connections_working_with_you,
      subtext: strings.any_connection_with_overlapping_gigs,
    },
  },
] as const;

/**
 * Needs nothing from the scene, so it stands outside and stays the same function in every render.
 */
const openProfile = ({ id }: Member) => navigate("KelvoProfile", { userId: id });

/** The worker's connections who know the place of a gig, or work there at the same time. */
export function GigConnectionsScene() {
  const { params, goBack } = useScreen("GigConnections");
  const [index, setIndex] = useState(0);
  // With no dependencies this reports the screen once for each time it is mounted, not on each
  // change of tab.
  useEffect(() => KelvoAnalytics.screen("gigConnectionsScene"), []);

  function select(tab: number) {
    setIndex(tab);
    // Index 1 gives the second tab, and whatever else gives the first, so there is always an event
    // to track. The literal indices also let TypeScript see that the entry exists.
    KelvoAnalytics.track(tabs[tab === 1 ? 1 : 0].event);
  }

  // A list that was left out and one that is empty are treated alike: the optional length is
  // undefined or 0, and both lead to the empty state. The explaining text is the header of the
  // rows, so it is absent then.
  return (
    <View style={styles.page}>
      <PresentedNavigationBar showBack onPressLeft={goBack} title={strings.gig_connections} />
      <KelvoTabView
        routes={tabs}
        index={index}
        onIndexChange={select}
        renderScene={({ key, text, empty }) =>
          params[key]?.length ? (
            <ConnectionRows
              members={params[key]}
              onPress={openProfile}
              header={
                <View style={styles.band}>
                  <BodyText2 dark style={styles.text}>
                    {text}
                  </BodyText2>
                </View>
              }
            />
          ) : (
            <EmptyState {...empty} />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.porcelain },
  band: { padding: 15, backgroundColor: colors.white },
  text: { paddingVertical: 15, paddingHorizontal: 10, backgroundColor: colors.porcelain },
});
