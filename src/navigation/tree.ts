import type { ComponentType, PropsWithChildren } from "react";
import type { RouteName } from "./routes";
import type { Transition } from "./transitions";

/**
 * The routes of an app as plain data. The search reads them, and the navigators are drawn from
 * them.
 */

/** Returns the component. Its code runs only once it is first shown. */
type Later<Props = object> = (() => ComponentType<Props>) & {
  /** For code that may not be here yet. Returns nothing when it is. */
  fetchCode?: () => Promise<void> | undefined;
};

export type Screen = Later;
export type Navigator = Switch | Tabs | Stack;

/** The search asks them in this order. */
export type Routes = { [Name in RouteName]?: Screen | Navigator };

type Frame = {
  /** Wraps the navigator. */
  frame?: Later<PropsWithChildren>;
};

/** Shows one route at a time. Leaving a route drops its state. */
export type Switch = Frame & {
  kind: "switch";
  initial: RouteName;
  routes: Routes;
  /** From this one route, a request can reach the inner screens of another. */
  wayIn: { from: RouteName; to: RouteName };
};

/** Each tab keeps its state while another is shown. */
export type Tabs = Frame & {
  kind: "tabs";
  initial: RouteName;
  routes: { [Name in RouteName]?: Stack };
  bar: Later<TabBarProps>;
  /** TabsDrawing. */
  drawing: Later<{ node: Tabs; screens: Screens }>;
};

export type TabBarProps = {
  /** The names of the tabs, from left to right. */
  tabs: string[];
  shown: string;
  onPress: (tab: string) => void;
};

export type Stack = Frame & {
  kind: "stack";
  initial: RouteName;
  routes: Routes;
  transition?: Transition;
  /** Screens that can't be closed with a swipe. */
  noSwipeBack?: "all" | readonly RouteName[];
  /** Gets the names of the open screens, and says whether the tab bar shows. By default it does. */
  showsTabBar?: (open: string[]) => boolean;
  /** When it opens for another of its screens, leave out its first screen beneath. */
  opensAlone?: boolean;
};

/** The screens of a navigator, as the navigation library wants them. */
export type Screens = { name: string; getComponent: () => ComponentType }[];

export const isNavigator = (route: Screen | Navigator | undefined): route is Navigator =>
  typeof route === "object" && "kind" in route;
