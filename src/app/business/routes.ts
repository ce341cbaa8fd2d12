import { calendar } from "#/features/calendar/scenes";
import type { Stack, Switch, Tabs } from "#/navigation/tree";
import { HomeNavigatorScene } from "../HomeNavigatorScene";
import { ChatStack, InboxTabStack } from "../stacks";
import { BookTabBar } from "./BookTabBar";
import { HomeScene } from "./HomeScene";
import { SplashScene } from "./SplashScene";
import { BookTutorialNavigator } from "./signedOut";
import { BookCalendarStack, BookMoreStack, BookProfileStack } from "./tabStacks";

const BookTabNavigator: Tabs = {
  kind: "tabs",
  initial: "Calendar",
  frame: HomeScene,
  bar: BookTabBar,
  routes: {
    Calendar: BookCalendarStack,
    Profile: BookProfileStack,
    Inbox: InboxTabStack,
    More: BookMoreStack,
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
