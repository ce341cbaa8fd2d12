import { CommonActions, createNavigationContainerRef } from "@react-navigation/native";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { closeScreen } from "./closeScreen";
import { isSameRecord } from "./records";
import type { RouteName, RouteParams } from "./routes";
import { type Entry, type Request, type State, search, start } from "./search";
import { isNavigator, type Navigator, type Switch } from "./tree";

/** The running app's navigators. */
export const container = createNavigationContainerRef();
let tree: Switch | undefined;

let mount: ((first: State) => void) | undefined;

/** Without navigators yet, the first request decides what they will show first, and `mountWith` it. */
export function setTree(routes: Switch, mountWith?: (first: State) => void) {
  tree = routes;
  mount = mountWith;
}

/** Requests that wait for the navigators, or for the code of a screen. */
const early: (() => void)[] = [];
let isFetching = false;

export function onReady() {
  for (const ask of early.splice(0)) ask();
}

/** Applies a new state, if there is one, and returns whether there was. */
function change(next: (tree: Switch, state: State) => State | undefined): boolean {
  if (!tree || isFetching || !(mount || container.isReady())) {
    early.push(() => change(next));
    return false;
  }
  const state = mount ? start(tree) : (container.getRootState() as State);
  const changed = next(tree, state);
  if (!changed) return false;
  const code = fetchCode(tree, changed);
  if (code) {
    // Until then the user stays where they are.
    early.push(() => change(next));
    isFetching = true;
    code.then(() => {
      isFetching = false;
      onReady();
    });
    return true;
  }
  show(changed);
  return true;
}

function show(state: State) {
  const begin = mount;
  mount = undefined;
  if (begin) return begin(state);
  // Otherwise it would stay above a screen that a push or a link has opened.
  if (keyOfFront(state) !== getFront()) hideKeyboard();
  // Replacing the whole state keeps the keys of open screens, and with them what was typed there.
  const target = container.getRootState()?.key;
  container.dispatch({ ...CommonActions.reset(state as never), target });
}

function keyOfFront({ routes, index }: State): string | undefined {
  const entry = routes[index];
  return entry?.state ? keyOfFront(entry.state) : entry?.key;
}

/** The key of the screen that the user looks at. */
export function getFront() {
  const route = container.isReady() ? container.getCurrentRoute() : undefined;
  return (route as Entry | undefined)?.key;
}

/** The same, but the first screens of all tabs count as one: their bar stays where it was pressed. */
export const getOpened = () =>
  container.isReady() && !container.canGoBack()
    ? container.getRootState()?.routes[0]?.key
    : getFront();

/** Calls back when another screen may have come to the front. Returns an unsubscribe function. */
export const onFront = (listener: () => void): (() => void) =>
  container.addListener("state", listener);

/** Fetches the code of the screens in this state. Nothing when it is all here. */
function fetchCode(node: Navigator, { routes }: State): Promise<void> | undefined {
  for (const { name, state } of routes) {
    const route = node.routes[name as keyof typeof node.routes];
    const code = isNavigator(route) ? state && fetchCode(route, state) : route?.fetchCode?.();
    if (code) return code;
  }
}

type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? []
  : Partial<RouteParams[Name]> extends RouteParams[Name]
    ? [params?: RouteParams[Name], key?: string]
    : [params: RouteParams[Name], key?: string];

const request = (name: string, params?: object, key?: string): Request => ({ name, params, key });

/** Shows a screen by name, from anywhere. If it is open already, it comes back; else it opens. */
export function navigate<Name extends RouteName>(name: Name, ...[params, key]: Params<Name>) {
  change((routes, state) => search(routes, state, request(name, params, key)));
}

/** The same for a request from outside the app: a push or a link. An unknown name opens nothing. */
export function navigateTo(name: string, params?: object) {
  change((routes, state) => {
    // News about a post opens it anew, since an open one doesn't show them yet. And the chat from which
    // somebody has gone on to a review would close that.
    const isReviewing =
      name === "ChatChannelFromHome" && container.isReady() && isInFront("Review");
    const isPush = name === "FeedPostDetail" || isReviewing;
    // Its place is free then. Otherwise one step back would lead to the same post.
    const isSeen = isPush && container.isReady() && isInFront("FeedPostDetail", params);
    const below = (isSeen && closeScreen(routes, state)) || state;
    const found = search(routes, below, { name, params, isPush });
    // The first request shows a tab as it was left, and only the second the screen that is meant.
    return found && !isPush ? search(routes, found, { name, params }) : found;
  });
}

/** The same for news of what a screen shows: what somebody writes above it stays. */
export function openAbove<Name extends RouteName>(name: Name, ...[params]: Params<Name>) {
  change((routes, state) => search(routes, state, { name, params, keepsAbove: true }));
}

/** Opens another screen of that name on top of the open ones. */
export function push<Name extends RouteName>(name: Name, ...[params, key]: Params<Name>) {
  change((routes, state) => search(routes, state, { ...request(name, params, key), isPush: true }));
}

/** Goes one step back from where the user is. Returns false when there is nothing to go back to. */
export const goBack = () => change((routes, state) => closeScreen(routes, state));

/** Closes a screen by key, and with more steps those beneath it. */
export const close = (key: string, steps?: number) =>
  change((routes, state) => closeScreen(routes, state, key, steps));

/** Whether the user looks at this screen now, and at this record if one is named. */
export function isInFront<Name extends RouteName>(name: Name, params?: Partial<RouteParams[Name]>) {
  const route = container.getCurrentRoute() as { name: string; params?: object } | undefined;
  return route?.name === name && (!params || isSameRecord(name, route.params, params as object));
}
