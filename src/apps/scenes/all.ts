/*
 * Gathers the screens of each feature, and the frames of both homes, into groups from which the
 * route trees pick by name. Phones load the groups at once, while the browser fetches them later
 * as one piece. The browser's variant lists the groups by hand, so a group added here needs a line
 * there too.
 */
import { TabsDrawing } from "#/navigation/TabsDrawing";
import { BookTabBar } from "../business/BookTabBar";
import { HomeScene as BookHomeScene } from "../business/HomeScene";
import { HomeNavigatorScene } from "../HomeNavigatorScene";
import { GigsEntryScene } from "../worker/GigsEntryScene";
import { HomeScene as WorkHomeScene } from "../worker/HomeScene";
import { TabBarWithPhoneVerificationCTA } from "../worker/TabBarWithPhoneVerificationCTA";

/** Everything behind the first screen of either app. */
export { booking } from "#/features/booking/scenes";
export { businessAccount } from "#/features/businessAccount/scenes";
export { calendar } from "#/features/calendar/scenes";
export { feed } from "#/features/feed/scenes";
export { gigs } from "#/features/gigs/scenes";
export { hiring } from "#/features/hiring/scenes";
export { onboarding } from "#/features/onboarding/scenes";
export { profile } from "#/features/profile/scenes";
export { social } from "#/features/social/scenes";

/** What stays around the tabs, and the gate to one of them. */
export const homes = {
  HomeNavigatorScene: () => HomeNavigatorScene,
  WorkHomeScene: () => WorkHomeScene,
  BookHomeScene: () => BookHomeScene,
  TabsDrawing: () => TabsDrawing,
  TabBarWithPhoneVerificationCTA: () => TabBarWithPhoneVerificationCTA,
  BookTabBar: () => BookTabBar,
  GigsEntryScene: () => GigsEntryScene,
};
