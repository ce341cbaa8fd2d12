/*
 * Draws the business app's tab bar from fixed icons and labels, with dots worked out from the
 * waiting reviews and the store.
 */
import { shouldShowUnreadDot } from "#/domain/chat/channels";
import type { TabBarProps } from "#/navigation/tree";
import { useWaitingReviews } from "#/shared/reviews/useWaitingReviews";
import { useBusinessState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { TabBar, type TabLooks } from "#/ui/bars/TabBar";

/**
 * The keys are the route names in BookTabNavigator and must change together with them.
 */
const looks: TabLooks = {
  Calendar: { icon: "calendar", label: strings.shifts_tab },
  Profile: { icon: "profile", label: strings.profile_tab },
  Inbox: { icon: "inbox", label: strings.inbox_tab },
  More: { icon: "more", label: strings.more_tab },
};

export function BookTabBar(props: TabBarProps) {
  const calendar = useWaitingReviews().length > 0;
  const inbox = useBusinessState(({ chat }) => shouldShowUnreadDot(chat.channels));
  // One request gives no dot while the experiment is off or missing, as Boolean turns undefined
  // into false.
  const profile = useBusinessState(
    ({ connections, me }) =>
      Object.keys(connections.connectionRequestsNonIgnored).length > 0 &&
      Boolean(me.experiments.Connections?.connectionsEnabled),
  );
  return <TabBar {...props} looks={looks} dots={{ calendar, inbox, profile }} />;
}
