/*
 * Shows the connections of a member, either as one list for the user's own profile or as two tabs
 * for somebody else's. Each list comes from `useConnections`, which reads the store and loads into
 * it, and `People` turns its state into rows, an error, a spinner or an empty state. `useReports`
 * tells analytics about the opening and the end of the first load, while later tab changes are
 * reported by `select`.
 */
import { useEffect, useState } from "react";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import type { Member } from "#/domain/records/network";
import { strings } from "#/strings/tableB";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { ConnectionRows } from "./ConnectionRows";
import { useConnections } from "./useConnections";

const { analyticsScreen, analyticsTrack } = connectionsAnalytics;

const tabs = [
  { key: "mutual", title: strings.mutual },
  { key: "other", title: strings.other_connections },
] as const;

type Tab = (typeof tabs)[number]["key"];

type Props = {
  profileUserId: number;
  onShowConnectionProfile: (member: Member) => void;
};

type OwnProps = Props & { onStartChat?: (userId: number) => void };

/** All connections of the user. */
export function OwnConnectionList({
  profileUserId,
  onShowConnectionProfile,
  onStartChat,
}: OwnProps) {
  const list = useConnections(profileUserId, "other");
  // The null marks a list without tabs; the tabbed list leaves the argument out and reports
  // undefined.
  useReports(profileUserId, !list.isFirst, null);
  return <People {...{ list, onShowConnectionProfile, onStartChat }} isMe />;
}

/** The connections of another member: those whom the user knows too, and the other ones. */
export function ConnectionList({ profileUserId, onShowConnectionProfile }: Props) {
  const [tab, setTab] = useState<Tab>("mutual");
  // Both hooks run whichever tab is in front, as hooks may not depend on a condition.
  const lists = {
    mutual: useConnections(profileUserId, "mutual"),
    other: useConnections(profileUserId, "other"),
  };
  // Waits for both lists, not just for the visible one.
  useReports(profileUserId, !lists.mutual.isFirst && !lists.other.isFirst);

  async function select(index: number) {
    // An index outside the tabs falls back to the first, "mutual".
    const { key } = tabs[index] ?? tabs[0];
    setTab(key);
    analyticsTrack.connectionsTabBarFromConnectionListPressed(profileUserId, key);
    await lists[key].reload();
    // `count` reads the store when called, so it gives the number after the reload. `members`
    // would still be that of the render in which the tab was pressed.
    analyticsScreen.connectionListScene(profileUserId, key, lists[key].count());
  }

  return (
    <KelvoTabView
      routes={tabs}
      index={tabs.findIndex(({ key }) => key === tab)}
      onIndexChange={select}
      renderScene={({ key }) => <People list={lists[key]} {...{ onShowConnectionProfile }} />}
    />
  );
}

/** The opening, and then the first answer. */
function useReports(profileUserId: number, isLoaded: boolean, tab?: null) {
  useEffect(() => {
    analyticsTrack.connectionsBarFromProfilePressed(profileUserId);
  }, [profileUserId]);
  useEffect(() => {
    if (isLoaded) analyticsScreen.connectionListScene(profileUserId, tab, 0);
  }, [profileUserId, isLoaded, tab]);
}

type PeopleProps = Pick<OwnProps, "onShowConnectionProfile" | "onStartChat"> & {
  list: ReturnType<typeof useConnections>;
  isMe?: boolean;
};

function People({ list, isMe, onShowConnectionProfile, onStartChat }: PeopleProps) {
  // The order of the checks matters: people already loaded stay on screen even if a later load
  // fails, and an error wins over the spinner.
  if (list.members.length > 0) {
    return <ConnectionRows {...list} onPress={onShowConnectionProfile} onStartChat={onStartChat} />;
  }
  if (list.error) return <TryAgain error={list.error} reload={list.reload} />;
  if (list.isFirst) return activityIndicator("small");
  return (
    <EmptyState
      imageKey="connectionSuggestionsEmpty"
      header={isMe ? strings.get_connected : strings.no_connections}
      subtext={isMe ? strings.connections_empty_state : undefined}
      refreshControl={refreshControl(list.reload)}
    />
  );
}
