import type { ComponentType, PropsWithChildren } from "react";
import type { RouteName } from "./routes";
import type { Transition } from "./transitions";

/** The routes of an app as plain data: the search reads it, and the navigators are drawn from it. */

/** Hands over its component when it is first shown: until then none of the screen's code runs. */
export type Screen = () => ComponentType;
export type Navigator = Switch | Tabs | Stack;

/** In the order in which the search asks them. */
export type Routes = { [Name in RouteName]?: Screen | Navigator };

type Frame = {
  /** Drawn around the navigator, for as long as it is open. */
  frame?: ComponentType<PropsWithChildren>;
};

/** One route at a time. What it leaves is gone, and starts afresh when it is entered again. */
export type Switch = Frame & {
  kind: "switch";
  initial: RouteName;
  routes: Routes;
  /** The one route whose inside can be reached from outside, and only from this place. */
  wayIn: { from: RouteName; to: RouteName };
};

/** Side by side: each keeps its state while another is shown. */
export type Tabs = Frame & {
  kind: "tabs";
  initial: RouteName;
  routes: { [Name in RouteName]?: Stack };
  labels: { [Name in RouteName]?: string };
};

export type Stack = Frame & {
  kind: "stack";
  initial: RouteName;
  routes: Routes;
  transition?: Transition;
  /** Screens that are not left by a swipe. */
  noSwipeBack?: "all" | readonly RouteName[];
  /** Whether the tab bar shows, from the names of the open screens. It does when this is absent. */
  showsTabBar?: (open: string[]) => boolean;
  /** Opened for one of its other screens, it holds that one alone, not its first screen beneath. */
  opensAlone?: boolean;
};

/** The screens of a navigator, as the navigation library wants them. */
export type Screens = { name: string; getComponent: () => ComponentType }[];

export const isNavigator = (route: Screen | Navigator | undefined): route is Navigator =>
  typeof route === "object" && "kind" in route;
