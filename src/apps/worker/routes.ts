/*
 * Lays out the top level of the worker app as a switch between the splash, the signed-out pages,
 * ExperimentScene and the homes. The homes are built by homeWith from one table of tab stacks, so
 * they differ only in which tabs they have and in what order.
 */
import type { Stack, Switch, Tabs } from "#/navigation/tree";
import { homes } from "../scenes/scenes";
import { guarded } from "../stacks";
import { ExperimentScene } from "./ExperimentScene";
import { SplashScene } from "./SplashScene";
import { WorkTutorialNavigator } from "./signedOut";
import {
  ChatStack,
  FeedTabStack,
  GigsStack,
  HiringStack,
  InboxTabStack,
  NetworkTabStack,
  ProfileWithMoreTabStack,
} from "./tabStacks";

/**
 * The keys are also the only names homeWith accepts, so a misspelt tab doesn't compile.
 */
const tabs = {
  Feed: FeedTabStack,
  Network: NetworkTabStack,
  Profile: ProfileWithMoreTabStack,
  Inbox: InboxTabStack,
  Gigs: GigsStack,
  Hiring: HiringStack,
} as const;

/** A home with these tabs, from left to right. It opens on the first. */
function homeWith(first: keyof typeof tabs, ...others: (keyof typeof tabs)[]): Stack {
  // Taking the first tab as its own parameter rules out a home without tabs, which would have
  // nothing to open on.
  const names = [first, ...others];
  const Home: Tabs = {
    kind: "tabs",
    initial: first,
    frame: homes.WorkHomeScene,
    bar: homes.TabBarWithPhoneVerificationCTA,
    drawing: homes.TabsDrawing,
    routes: Object.fromEntries(names.map((name) => [name, guarded(tabs[name])])),
  };
  // The chat lies beside the tabs, not in one of them, so it opens above the whole home.
  return {
    kind: "stack",
    initial: "Home",
    frame: homes.HomeNavigatorScene,
    routes: { Home, ChatChannelFromHome: ChatStack },
  };
}

/** ExperimentScene picks the home. */
export const workerRoutes: Switch = {
  kind: "switch",
  initial: "Splash",
  wayIn: { from: "Splash", to: "Tutorial" },
  routes: {
    Splash: () => SplashScene,
    Tutorial: WorkTutorialNavigator,
    Experiment: () => ExperimentScene,
    HomeDefaultMeTab: homeWith("Profile", "Inbox", "Gigs", "Hiring"),
    HomeFeed: homeWith("Feed", "Profile", "Inbox", "Gigs", "Hiring"),
    HomeFeedWithoutGigs: homeWith("Feed", "Profile", "Inbox", "Hiring"),
    HomeWithoutFeedWithoutGigs: homeWith("Profile", "Inbox", "Hiring"),
    HomeFeedNetworkTab: homeWith("Feed", "Network", "Profile", "Inbox", "Gigs", "Hiring"),
    HomeWithoutFeedWithoutGigsNetworkTab: homeWith("Feed", "Network", "Profile", "Inbox", "Hiring"),
  },
};
