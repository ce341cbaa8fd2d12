/*
 * Describes the tree of the business app: a switch between the splash, signed-out and signed-in
 * parts, with a stack in the last that holds the tabs.
 */
import type { Stack, Switch, Tabs } from "#/navigation/tree";
import { calendar, homes } from "../scenes/scenes";
import { ChatStack, InboxTabStack } from "../stacks";
import { SplashScene } from "./SplashScene";
import { BookTutorialNavigator } from "./signedOut";
import { BookCalendarStack, BookMoreStack, BookProfileStack } from "./tabStacks";

const BookTabNavigator: Tabs = {
  kind: "tabs",
  initial: "Calendar",
  frame: homes.BookHomeScene,
  bar: homes.BookTabBar,
  drawing: homes.TabsDrawing,
  routes: {
    Calendar: BookCalendarStack,
    Profile: BookProfileStack,
    Inbox: InboxTabStack,
    More: BookMoreStack,
  },
};

/**
 * The shift and the chat lie beside the tabs here, not inside one of them.
 */
const BookHomeStack: Stack = {
  kind: "stack",
  initial: "Home",
  frame: homes.HomeNavigatorScene,
  routes: {
    Home: BookTabNavigator,
    ShiftDetailFromHome: calendar.ShiftDetailsScene,
    ChatChannelFromHome: ChatStack,
  },
};

/**
 * SplashScene navigates to Home and Tutorial by these names, so they must be renamed together.
 */
export const businessRoutes: Switch = {
  kind: "switch",
  initial: "Splash",
  wayIn: { from: "Splash", to: "Tutorial" },
  routes: { Splash: () => SplashScene, Tutorial: BookTutorialNavigator, Home: BookHomeStack },
};
