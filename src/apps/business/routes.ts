/*
 * Describes the screens of the business app as a tree of plain data. The switch at its root starts
 * at Splash and goes on to the signed-out stack or to the home stack, whose first route holds the
 * four tabs.
 */
import type { Stack, Switch, Tabs } from "#/navigation/tree";
import { booking, businessAccount, calendar, homes, profile } from "../scenes/scenes";
import { guarded } from "../stacks";
import { SplashScene } from "./SplashScene";
import { BookTutorialNavigator } from "./signedOut";
import {
  BookCalendarStack,
  BookMoreStack,
  BookProfileStack,
  ChatStack,
  InboxTabStack,
} from "./tabStacks";

/**
 * BookTabBar looks up icons and labels under these route names.
 */
const BookTabNavigator: Tabs = {
  kind: "tabs",
  initial: "Calendar",
  frame: homes.BookHomeScene,
  bar: homes.BookTabBar,
  drawing: homes.TabsDrawing,
  routes: {
    Calendar: guarded(BookCalendarStack),
    Profile: guarded(BookProfileStack),
    Inbox: guarded(InboxTabStack),
    More: guarded(BookMoreStack),
  },
};

/** A shift that a push named, above the tabs. What its details lead to opens here, and back leads to them. */
const PushedShiftStack: Stack = {
  kind: "stack",
  initial: "ShiftDetailFromHome",
  routes: {
    ShiftDetailFromHome: calendar.ShiftDetailsScene,
    ShiftDetail: calendar.ShiftDetailsScene,
    EditShift: booking.EditShiftRequestScene,
    OnsiteContact: businessAccount.OnsiteContactScene,
    LocationDetail: businessAccount.LocationDetailsScene,
    KelvoProfile: profile.KelvoProfileScene,
    ConnectionList: profile.ConnectionListScene,
    ChatChannel: ChatStack,
  },
};

/**
 * The two routes beside Home cover the tabs. ShiftDetailFromHome is the name HomeScene opens for a
 * pushed shift, and also the name of the first screen inside that stack.
 */
const BookHomeStack: Stack = {
  kind: "stack",
  initial: "Home",
  frame: homes.HomeNavigatorScene,
  routes: {
    Home: BookTabNavigator,
    ShiftDetailFromHome: PushedShiftStack,
    ChatChannelFromHome: ChatStack,
  },
};

/**
 * SplashScene navigates to Tutorial and Home by these names.
 */
export const businessRoutes: Switch = {
  kind: "switch",
  initial: "Splash",
  wayIn: { from: "Splash", to: "Tutorial" },
  routes: { Splash: () => SplashScene, Tutorial: BookTutorialNavigator, Home: BookHomeStack },
};
