import { useEffect, useState } from "react";
import { type LayoutChangeEvent, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { TAB_VIEW_BAR_HEIGHT } from "#/domain/constants/sizes";
import { navigate } from "#/navigation/navigation";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useScreen } from "#/navigation/useScreen";
import { ConnectionAbstract } from "#/shared/people/ConnectionAbstract";
import { setUpWorkExperience } from "#/shared/workHistory/setUpWorkExperience";
import { useExternalRoles } from "#/shared/workHistory/useExternalRoles";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { usePolling } from "#/ui/hooks/usePolling";
import { Caption, Header2 } from "#/ui/typography/Typography";
import { EarningsView } from "../earnings/EarningsView";
import { useEarnings } from "../earnings/useEarnings";
import { ExperienceView } from "./ExperienceView";
import { ProfileBar } from "./ProfileBar";
import { ProfileVisibilityModal } from "./ProfileVisibilityModal";

const CONNECTIONS_EVERY_MS = 10_000;

const tabs = [
  { key: "first", title: strings.experience_tab },
  { key: "second", title: strings.earnings_tab },
] as const;

/** The worker's own profile: what they can do, and what they have earned. */
export function ProProfileScene() {
  const { params, setParams } = useScreen("ProProfile");
  const dispatch = useAppDispatch();
  const me = useWorkerState(({ me, entities }) => entities.user?.[me.id ?? 0]);
  const externalRoles = useExternalRoles();
  const earnings = useEarnings();
  const [index, setIndex] = useState(0);
  const [heights, setHeights] = useState<number[]>([]);
  const [isChoosingVisibility, setIsChoosingVisibility] = useState(false);

  const load = useLoad(async () => {
    const result = await dispatch(WorkerActions.getMe());
    const user = isSuccess(result) && result.response.entities.user?.[me?.id ?? 0];
    if (user) dispatch(setUpWorkExperience(user, externalRoles));
    return result;
  });
  usePolling(() => dispatch(ConnectionsActions.getMyConnections()), CONNECTIONS_EVERY_MS);
  useOnFocus(() => KelvoAnalytics.screen("proProfileScene"));

  // A link asks for the editor of a new job, once.
  const asksForJob = params.initialAction === "ADD_EXPERIENCE" && !load.isFirst;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the parameter is cleared at once.
  useEffect(() => {
    if (!asksForJob) return;
    setParams({ initialAction: undefined });
    navigate("MemberExperience", {});
  }, [asksForJob]);

  const measure = (tab: number) => (event: LayoutChangeEvent) => {
    const { height } = event.nativeEvent.layout;
    if (height > 0) setHeights((last) => Object.assign([...last], { [tab]: height }));
  };

  function renderPage() {
    if (load.error) return <TryAgain {...load} />;
    if (load.isFirst || !me) return activityIndicator("large");
    const height = heights[index];
    return (
      <ScrollView
        refreshControl={refreshControl(() => Promise.all([load.reload(), earnings.load.reload()]))}
      >
        <Header onVisibility={() => setIsChoosingVisibility(true)} />
        <KelvoTabView
          routes={tabs}
          index={index}
          height={height ? height + TAB_VIEW_BAR_HEIGHT : undefined}
          pulsingTab={earnings.hasNews && index !== 1 ? "second" : undefined}
          onIndexChange={(tab) => {
            if (tab === 0) earnings.markAsSeen();
            setIndex(tab);
          }}
          renderScene={({ key }) => (
            <View style={styles.tab} onLayout={measure(key === "first" ? 0 : 1)}>
              {key === "first" ? <ExperienceView me={me} /> : <EarningsView {...earnings} />}
            </View>
          )}
        />
      </ScrollView>
    );
  }

  return (
    <View style={{ flex: 1 }}>
      <ProfileBar hasMore />
      {renderPage()}
      {isChoosingVisibility && me ? (
        <ProfileVisibilityModal
          isPublic={me.isPublic !== false}
          onRequestClose={() => setIsChoosingVisibility(false)}
        />
      ) : null}
    </View>
  );
}

function Header({ onVisibility }: { onVisibility: () => void }) {
  const me = useWorkerState(({ me, entities }) => entities.user?.[me.id ?? 0]);
  const { connectionCount, connectionsSorted } = useWorkerState(({ connections }) => connections);
  const hasConnections = useWorkerState(({ me }) =>
    Boolean(me.experiments.Connections?.connectionsEnabled),
  );
  if (!me) return null;
  const { id, firstName, lastName, photoUrl } = me;

  function openConnections() {
    if (!connectionCount) return navigate("ConnectionsSearch");
    navigate("ConnectionList", { profileUserId: id, isMe: true, firstName });
    KelvoAnalytics.screen("connectionsListScene");
  }

  return (
    <View>
      <View style={styles.person}>
        <AsyncImage source={{ uri: photoUrl }} size={65} />
        <Header2 numberOfLines={1}>{`${firstName} ${lastName}`}</Header2>
      </View>
      <Pressable
        accessibilityRole="button"
        hitSlop={12}
        onPress={onVisibility}
        style={styles.visibility}
      >
        <Caption>{strings.visibility}</Caption>
      </Pressable>
      {hasConnections ? (
        <View style={styles.connections}>
          <ConnectionAbstract
            isMe
            connectionCount={connectionCount ?? 0}
            connectionProfiles={connectionsSorted}
            onClick={openConnections}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { alignSelf: "stretch" },
  person: { alignItems: "center", gap: 10, padding: 20 },
  visibility: { position: "absolute", top: 16, right: 20 },
  connections: {
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.separator,
  },
});
