/*
 * Draws the worker's tab bar below the phone verification prompt and decides which tabs carry a
 * red dot. Four selectors each reduce the store to one boolean, and these are gathered by tab
 * before they go to the bar. The shown tab and the handling of presses come from the navigator
 * through the props.
 */
import { View } from "react-native";
import { shouldShowUnreadDot } from "#/domain/chat/channels";
import type { TabBarProps } from "#/navigation/tree";
import { PhoneVerificationCTA } from "#/shared/session/PhoneVerificationCTA";
import { useWorkerState } from "#/state/hooks";
import { owesInterviewReview } from "#/state/worker/hiring";
import { strings } from "#/strings/tableA";
import { strings as networkStrings } from "#/strings/tableB";
import { TabBar, type TabLooks } from "#/ui/bars/TabBar";

/** A function, so that the signed-out app doesn't load the texts. */
const getLooks = (): TabLooks => ({
  Feed: { icon: "feed", label: strings.home.toUpperCase() },
  Network: { icon: "network", label: networkStrings.network },
  Profile: { icon: "profile", label: strings.me.toUpperCase() },
  Inbox: { icon: "inbox", label: strings.inbox_tab },
  Gigs: { icon: "gigs", label: strings.my_gigs_tab },
  Hiring: { icon: "jobs", label: strings.jobs },
});

export function TabBarWithPhoneVerificationCTA(props: TabBarProps) {
  const inbox = useWorkerState(({ chat }) => shouldShowUnreadDot(chat.channels));
  const jobs = useWorkerState(({ hiring }) => owesInterviewReview(hiring));
  // With 3 notifications but no HomeTabNavBar entry in the experiments, the optional chain gives
  // undefined, Boolean makes it false, and no dot shows.
  const feed = useWorkerState(
    ({ feed, me }) =>
      feed.notificationCount > 0 && Boolean(me.experiments.HomeTabNavBar?.homeTabNavBarEnabled),
  );
  const isAsked = useWorkerState(
    ({ connections }) => Object.keys(connections.connectionRequestsNonIgnored).length > 0,
  );
  // A waiting connection request marks both Network and Profile, since some homes have no Network
  // tab.
  const dots = { inbox, jobs, feed, profile: isAsked, network: isAsked };
  return (
    <View>
      <PhoneVerificationCTA tab={props.shown} />
      <TabBar {...props} looks={getLooks()} dots={dots} />
    </View>
  );
}
