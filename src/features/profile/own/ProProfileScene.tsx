/*
 * Shows the worker's own profile with a tab for experience and one for earnings. Three sources
 * feed it, each with its own reload: the user with references and connections, the earnings, and
 * the worked roles. Pulling down reloads all three, a renewal leaves the earnings out. The user is
 * drawn from the shared state and not from the answer, so changes made elsewhere in the app show
 * here as well. A link can also ask this scene to open the job editor, which waits for the first
 * load.
 */
import { useEffect, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getFullName } from "#/domain/getFullName";
import type { User } from "#/domain/records/user";
import { navigate } from "#/navigation/navigation";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useScreen } from "#/navigation/useScreen";
import { tell } from "#/platform/services/tell";
import { setUpWorkExperience } from "#/shared/workHistory/setUpWorkExperience";
import { useExternalRoles } from "#/shared/workHistory/useExternalRoles";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { ConnectionsActions } from "#/state/social/connections/actions";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { useRenewal } from "#/ui/hooks/useRenewal";
import { MembersOnlyIcon, PublicIcon } from "#/ui/icons/status";
import { oneLine } from "#/ui/typography/oneLine";
import { Caption, Header2 } from "#/ui/typography/Typography";
import { EarningsView } from "../earnings/EarningsView";
import { useEarnings } from "../earnings/useEarnings";
import { useWorkedRoles } from "../experience/useWorkedRoles";
import { ConnectionsStrip } from "../member/ConnectionsStrip";
import { isCornerFree } from "../member/isCornerFree";
import { ProfileTabs } from "../member/ProfileTabs";
import { ExperienceView } from "./ExperienceView";
import { ProfileBar } from "./ProfileBar";
import { ProfileVisibilityModal } from "./ProfileVisibilityModal";
import { useConnectionsPoll } from "./useConnectionsPoll";

/**
 * The scene compares `index` with numbers, so earnings must stay in second place.
 */
const tabs = [
  { key: "first", title: strings.experience_tab },
  { key: "second", title: strings.earnings_tab },
] as const;

/** The worker's own profile: what they can do, and what they have earned. */
export function ProProfileScene() {
  const { params, setParams } = useScreen("ProProfile");
  const dispatch = useAppDispatch();
  const me = useWorkerState(ownUser);
  const externalRoles = useExternalRoles();
  const earnings = useEarnings();
  const worked = useWorkedRoles();
  const [index, setIndex] = useState(0);
  const [isChoosingVisibility, setIsChoosingVisibility] = useState(false);

  // The three requests run side by side, but only the outcome of the first is returned. If
  // references or connections fail with a result, the page still appears.
  const load = useLoad(async () => {
    const [result] = await Promise.all([
      dispatch(WorkerActions.getMe()),
      dispatch(WorkerActions.getReference()),
      dispatch(ConnectionsActions.getMyConnections()),
    ]);
    // The answer holds its records by id, and `result` is the id of the user. This is false after
    // a failure and undefined if the record is missing, and in both cases the editor's list is
    // left as it was.
    const user = isSuccess(result) && result.response.entities.user?.[result.response.result];
    if (user) dispatch(setUpWorkExperience(user, externalRoles));
    return result;
  });
  // Another phone may have changed it.
  useRenewal(() => [load, worked.load].map(({ reload }) => reload()));
  useConnectionsPoll();
  useOnFocus(() => KelvoAnalytics.screen("proProfileScene"));
  useEffect(() => tell("uxcam screen", { name: "ProfileScene" }), []);

  // A link asks for the editor of a new job, once.
  const asksForJob = params.initialAction === "ADD_EXPERIENCE" && !load.isFirst;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the parameter is cleared at once.
  useEffect(() => {
    // Clearing the parameter turns `asksForJob` false, so the effect runs once more and ends here.
    // Clearing comes before navigating, so that a return to this scene doesn't open the editor
    // again.
    if (!asksForJob) return;
    setParams({ initialAction: undefined });
    navigate("MemberExperience", {});
  }, [asksForJob]);

  // An error goes before the spinner, since a failed first load may leave `me` empty and would
  // otherwise spin without end. A user already in the shared state doesn't shorten the wait for
  // the first load.
  function renderPage() {
    if (load.error) return <TryAgain {...load} />;
    if (load.isFirst || !me) return activityIndicator("large");
    // The scroll props of the earnings apply to their own tab alone. On the other tab the spread
    // gets false, which adds no props. The refresh control receives one promise that is done when
    // all three reloads are.
    return (
      <ScrollView
        {...(index === 1 && earnings.scroll)}
        refreshControl={refreshControl(() =>
          Promise.all([load, earnings.load, worked.load].map(({ reload }) => reload())),
        )}
      >
        <Header me={me} onVisibility={() => setIsChoosingVisibility(true)} />
        <ProfileTabs
          tabs={tabs}
          index={index}
          pulsingTab={earnings.hasNews && index !== 1 ? "second" : undefined}
          onIndexChange={(tab) => {
            // Marked on the way back to the first tab and not on opening the earnings, so the news
            // isn't put down as seen while the worker is still looking at it.
            if (tab === 0) earnings.markAsSeen();
            setIndex(tab);
          }}
          renderTab={({ key }) =>
            key === "first" ? (
              <ExperienceView me={me} worked={worked} />
            ) : (
              <EarningsView {...earnings} isInSight={index === 1} />
            )
          }
        />
      </ScrollView>
    );
  }

  // The modal stands outside the page, so a reload that ends in an error doesn't close it. It
  // needs `me` for the current choice.
  return (
    <View style={{ flex: 1 }}>
      <ProfileBar hasMore />
      {renderPage()}
      {isChoosingVisibility && me ? (
        <ProfileVisibilityModal
          isPublic={isPublic(me)}
          onRequestClose={() => setIsChoosingVisibility(false)}
        />
      ) : null}
    </View>
  );
}

/**
 * Just an explicit false means members only. A missing value counts as public, for the icon as
 * well as for the modal.
 */
const isPublic = (me: User) => me.isPublic !== false;

/**
 * Where the corner is free, the visibility button is placed there, out of the flow. Otherwise it
 * takes a line of its own between the name and the connections.
 */
function Header({ me, onVisibility }: { me: User; onVisibility: () => void }) {
  const { id, firstName, photoUrl } = me;
  return (
    <View>
      <View style={styles.person}>
        <AsyncImage source={{ uri: photoUrl }} size={65} />
        <Header2 numberOfLines={oneLine()}>{getFullName(me)}</Header2>
      </View>
      <Pressable
        accessibilityRole="button"
        hitSlop={12}
        onPress={onVisibility}
        style={[styles.visibility, isCornerFree() ? styles.corner : styles.below]}
      >
        {isPublic(me) ? <PublicIcon /> : <MembersOnlyIcon />}
        <Caption>{strings.visibility}</Caption>
      </Pressable>
      <ConnectionsStrip
        isMe
        invites
        userId={id}
        firstName={firstName}
        onEmpty={() => navigate("ConnectionsSearch")}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  person: { alignItems: "center", gap: 10, padding: 20 },
  visibility: { flexDirection: "row", alignItems: "center", gap: 4 },
  corner: { position: "absolute", top: 16, right: 20 },
  below: { alignSelf: "center", marginBottom: 20 },
});
