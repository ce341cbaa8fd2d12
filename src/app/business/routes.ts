import { calendar } from "#/features/calendar/scenes";
import type { Stack, Switch, Tabs } from "#/navigation/tree";
import { strings } from "#/strings/tableB";
import { HomeNavigatorScene } from "../HomeNavigatorScene";
import { ChatStack, InboxTabStack } from "../stacks";
import { HomeScene } from "./HomeScene";
import { SplashScene } from "./SplashScene";
import { BookTutorialNavigator } from "./signedOut";
import { BookCalendarStack, BookMoreStack, BookProfileStack } from "./tabStacks";

const BookTabNavigator: Tabs = {
  kind: "tabs",
  initial: "Calendar",
  frame: HomeScene,
  routes: {
    Calendar: BookCalendarStack,
    Profile: BookProfileStack,
    Inbox: InboxTabStack,
    More: BookMoreStack,
  },
  labels: {
    Calendar: strings.shifts_tab,
    Profile: strings.profile_tab,
    Inbox: strings.inbox_tab,
    More: strings.more_tab,
  },
};

const BookHomeStack: Stack = {
  kind: "stack",
  initial: "Home",
  frame: HomeNavigatorScene,
  routes: {
    Home: BookTabNavigator,
    ShiftDetailFromHome: calendar.ShiftDetailsScene,
    ChatChannelFromHome: ChatStack,
  },
};

export const businessRoutes: Switch = {
  kind: "switch",
  initial: "Splash",
  wayIn: { from: "Splash", to: "Tutorial" },
  routes: { Splash: () => SplashScene, Tutorial: BookTutorialNavigator, Home: BookHomeStack },
};
