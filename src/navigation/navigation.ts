import { CommonActions, createNavigationContainerRef } from "@react-navigation/native";
import { closeScreen } from "./closeScreen";
import type { RouteName, RouteParams } from "./routes";
import { type Request, type State, search } from "./search";
import type { Switch } from "./tree";

/** The running app's navigators. */
export const container = createNavigationContainerRef();
let tree: Switch | undefined;

export function setTree(routes: Switch) {
  tree = routes;
}

/** What was asked for before the navigators stood. */
const early: (() => void)[] = [];

export function onReady() {
  for (const ask of early.splice(0)) ask();
}

/** Shows another state, if there is one. Says whether there was. */
function change(next: (tree: Switch, state: State) => State | undefined): boolean {
  if (!tree || !container.isReady()) {
    early.push(() => change(next));
    return false;
  }
  const state = container.getRootState() as State & { key: string };
  const changed = next(tree, state);
  if (!changed) return false;
  // Whole states instead of single steps: entries keep their keys, so open screens keep their forms.
  container.dispatch({ ...CommonActions.reset(changed as never), target: state.key });
  return true;
}

type Params<Name extends RouteName> = undefined extends RouteParams[Name]
  ? []
  : Partial<RouteParams[Name]> extends RouteParams[Name]
    ? [params?: RouteParams[Name], key?: string]
    : [params: RouteParams[Name], key?: string];

const request = (name: string, params?: object, key?: string): Request => ({ name, params, key });

/** Shows the screen of that name, from anywhere: the open one where there is one, else a new one. */
export function navigate<Name extends RouteName>(name: Name, ...[params, key]: Params<Name>) {
  change((routes, state) => search(routes, state, request(name, params, key)));
}

/** Opens another screen of that name on top of the open ones. */
export function push<Name extends RouteName>(name: Name, ...[params, key]: Params<Name>) {
  change((routes, state) => search(routes, state, { ...request(name, params, key), isPush: true }));
}

/** One step back from wherever the user is. False when there is none. */
export const goBack = () => change((routes, state) => closeScreen(routes, state));

/** Closes one screen, and with more steps those beneath it. */
export const close = (key: string, steps?: number) =>
  change((routes, state) => closeScreen(routes, state, key, steps));
