import { FlashList } from "@shopify/flash-list";
import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { colors } from "#/domain/constants/colors";
import type { ConnectionSuggestion } from "#/domain/records/network";
import { navigate } from "#/navigation/navigation";
import { tell } from "#/platform/services/tell";
import { ConnectionsInboxRow } from "#/shared/people/ConnectionsInboxRow";
import { useSuggestionActions } from "#/shared/people/useSuggestionActions";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { strings } from "#/strings/tableB";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useBusy } from "#/ui/hooks/useBusy";
import { useLoad } from "#/ui/hooks/useLoad";
import { Divider } from "#/ui/typography/Divider";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { CorvaneOnboardingStep } from "./CorvaneOnboardingStep";

const reasonOf = ({ reason, commonBusiness }: ConnectionSuggestion) =>
  reason === "REFERRED_USER" || !commonBusiness ? (reason ?? null) : "SIMILAR_WORK_HISTORY";

/** Whom the worker may know. */
export function ConnectionsResultsStep() {
  const dispatch = useAppDispatch();
  const userId = useWorkerState(({ me }) => me.id ?? 0);
  const suggestions = useWorkerState(({ connections }) => connections.connectionSuggestionsSorted);
  const offset = useWorkerState(({ connections }) => connections.connectionSuggestionsOffset);
  const isComplete = useWorkerState(
    ({ connections }) => connections.connectionsSuggestionsLimitReached,
  );
  const find = (from: number) => dispatch(ConnectionsActions.getMeConnectionsSuggested(from, true));
  const list = useLoad(() => find(0));
  const more = useBusy<true>();

  const reportOpening = useEffectEvent(() => {
    memberOnboardingAnalytics.suggestedConnectionsResultsScene({
      performedByUserId: userId,
      suggestionsUsers: suggestions.map(({ user }) => user.id),
      suggestionsReasons: suggestions.map(reasonOf),
      suggestionsCommonBusiness: suggestions.map((one) => one.commonBusiness ?? null),
      suggestionsOverlappingYears: suggestions.map((one) => one.overlappingYears ?? null),
    });
    tell("uxcam screen", { name: "ConnectionsResults" });
  });
  useEffect(() => reportOpening(), []);

  const refresh = () =>
    Promise.all([list.reload(), dispatch(ConnectionsActions.getMyConnections())]);
  const { busy, connect, ignore } = useSuggestionActions({
    onConnected(recipientUserId, requestId = 0) {
      const suggestion = suggestions.find((one) => one.userId === recipientUserId);
      memberOnboardingAnalytics.connectionRequestSent({
        performedByUserId: userId,
        recipientUserId,
        recipientSuggestionReason: suggestion ? reasonOf(suggestion) : null,
        userConnectionRequestId: requestId,
      });
      refresh();
    },
    onIgnored(recipientUserId) {
      memberOnboardingAnalytics.connectionSuggestionIgnored(recipientUserId);
      refresh();
    },
  });

  function finish() {
    tell("uxcam stop", {});
    navigate("Experiment");
  }

  function renderContent() {
    if (suggestions.length === 0) {
      if (list.isFirst) return activityIndicator("large");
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
    return (
      <FlashList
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
            onAccept={() => connect(item.userId)}
            onIgnore={() => ignore(item.userId)}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={Head}
        ListFooterComponent={more.busy ? activityIndicator("small") : null}
        refreshControl={refreshControl(refresh)}
        onEndReached={() => {
          if (!isComplete && !list.isLoading) more.run(true, () => find(offset));
        }}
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
