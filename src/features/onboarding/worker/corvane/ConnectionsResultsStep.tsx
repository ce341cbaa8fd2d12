/*
 * Lists the suggested people, lets the worker accept or ignore them, and ends the sign-up with the
 * button at the foot. The rows come from the store, while `useNetworkList` refreshes and extends
 * them and `useRowActions` handles the presses and calls back for the reports. Rows already in the
 * store are shown at once, so the loading, error and empty states appear only when there are none.
 */
import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { describeSuggestions, reasonOf } from "#/analytics/suggestedConnections";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { tell } from "#/platform/services/tell";
import { ConnectionsInboxRow } from "#/shared/people/ConnectionsInboxRow";
import { useNetworkList } from "#/shared/people/useNetworkList";
import { useRowActions } from "#/shared/people/useRowActions";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { strings } from "#/strings/tableB";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { LongList } from "#/ui/lists/LongList";
import { Divider } from "#/ui/typography/Divider";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { CorvaneOnboardingStep } from "./CorvaneOnboardingStep";

/** Whom the worker may know. */
export function ConnectionsResultsStep() {
  const dispatch = useAppDispatch();
  const userId = useWorkerState(({ me }) => me.id ?? 0);
  const suggestions = useWorkerState(({ connections }) => connections.connectionSuggestionsSorted);
  const people = useNetworkList("CONNECTION_SUGGESTION", true);
  const list = useLoad(people.refresh);

  // An effect event sees the latest id and suggestions without making them dependencies. The
  // opening is reported with the list as it stands then, and not again whenever the list changes.
  const reportOpening = useEffectEvent(() => {
    memberOnboardingAnalytics.suggestedConnectionsResultsScene(
      describeSuggestions(userId, suggestions),
    );
    tell("uxcam screen", { name: "ConnectionsResults" });
  });
  useEffect(() => reportOpening(), []);

  // Shared by the pull to refresh and the row actions. It fetches the suggestions and the worker's
  // own connections side by side, and ends when both have.
  const refresh = () =>
    Promise.all([list.reload(), dispatch(ConnectionsActions.getMyConnections())]);
  const { busy, accept, ignore } = useRowActions("CONNECTION_SUGGESTION", {
    onAccepted(row, requestId) {
      // `row.id` is the id of the suggested user, because the list passes `id: item.userId` to
      // `accept`. A missing request id is reported as null.
      memberOnboardingAnalytics.connectionRequestSent({
        performedByUserId: userId,
        recipientUserId: row.id,
        recipientSuggestionReason: reasonOf(row),
        userConnectionRequestId: requestId ?? null,
      });
    },
    onIgnored: ({ id }) => memberOnboardingAnalytics.connectionSuggestionIgnored(id),
    refresh,
  });

  function finish() {
    tell("uxcam stop", {});
    navigate("Experiment");
  }

  function renderContent() {
    // Rows win over everything: a failed reload with 3 people on hand still shows the 3. Without
    // rows, loading is tested before the error, so the spinner takes precedence over an error.
    if (suggestions.length === 0) {
      if (list.isLoading) return activityIndicator("large");
      if (list.error) return <TryAgain error={list.error} reload={list.reload} />;
      return (
        <EmptyState
          imageKey="connectionSuggestionsEmpty"
          header={strings.no_suggestions}
          subtext={strings.no_suggestions_subtitle}
          refreshControl={refreshControl(refresh)}
        />
      );
    }
    // `busy` is keyed by user id. It is also passed as `extraData`, since a change in it leaves
    // `data` the same and the list might not draw its rows again.
    return (
      <LongList
        data={suggestions}
        extraData={busy}
        keyExtractor={(item) => String(item.userId)}
        renderItem={({ item }) => (
          <ConnectionsInboxRow
            user={item.user}
            reason={item.reason}
            commonBusiness={item.commonBusiness}
            sharedConnectionCount={item.sharedConnectionCount}
            busy={busy[item.userId]}
            onAccept={() => accept({ ...item, id: item.userId })}
            onIgnore={() => ignore({ ...item, id: item.userId })}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={Head}
        ListFooterComponent={people.isLoadingMore ? activityIndicator("small") : null}
        refreshControl={refreshControl(refresh)}
        onEndReached={people.loadMore}
        onEndReachedThreshold={0.25}
      />
    );
  }

  return (
    <CorvaneOnboardingStep isList showSteps nextText={strings.finish.toUpperCase()} onNext={finish}>
      <View style={styles.content}>{renderContent()}</View>
    </CorvaneOnboardingStep>
  );
}

/**
 * Declared outside the component, like `Head`, so that the list gets the same component type at
 * each render and doesn't mount it anew.
 */
const Gap = () => <View style={styles.gap} />;

const Head = () => (
  <View style={styles.head}>
    <Header3>{strings.jumpstart_your_kelvo_network}</Header3>
    <BodyText1>{strings.discover_industry_people}</BodyText1>
    <Divider />
  </View>
);

const styles = StyleSheet.create({
  content: { flex: 1 },
  gap: { height: 7, backgroundColor: colors.porcelain },
  head: { gap: 8, paddingTop: 10, paddingHorizontal: 20, paddingBottom: 10 },
});
