import type { Entry, State } from "./search";
import { isNavigator, type Navigator } from "./tree";

/**
 * Closes the screen with this key, or the top one without a key. With more steps it also closes the
 * screens beneath. If the screen is gone already, nothing happens: a late answer must not close
 * what the user has opened since. Returns undefined when there is nothing to close.
 */
export function closeScreen(
  tree: Navigator,
  state: State,
  key?: string,
  steps = 1,
): State | undefined {
  const left = close(tree, state, key, steps);
  return typeof left === "object" ? left : undefined;
}

/**
 * Returns the new state, or, when this navigator would be empty, how many steps its parent must go.
 */
function close(
  node: Navigator,
  state: State,
  key: string | undefined,
  steps: number,
): State | number {
  const i = key ? state.routes.findIndex((entry) => holds(entry, key)) : state.index;
  const entry = state.routes[i];
  if (!entry) return 0;

  const inner = node.routes[entry.name as keyof typeof node.routes];
  const isInside = isNavigator(inner) && entry.state && entry.key !== key;
  const inside = isInside ? close(inner, entry.state as State, key, steps) : steps;
  if (typeof inside === "object") {
    const routes = state.routes.map((held) =>
      held === entry ? { ...entry, state: inside } : held,
    );
    return { ...state, routes };
  }
  if (inside === 0) return 0;

  if (node.kind === "stack") {
    const from = i - inside + 1;
    const routes = state.routes.filter((_, at) => at > i || at < from);
    return routes.length > 0
      ? { ...state, routes, index: routes.length - 1 }
      : 1 - Math.min(from, 0);
  }
  // The first screen of a tab has nothing to go back to.
  if (key) return 0;
  // The phone's back key leads to the first tab before it leaves the app.
  const home = state.routes.findIndex(({ name }) => name === node.initial);
  return node.kind === "tabs" && home !== state.index ? { ...state, index: home } : inside;
}

const holds = (entry: Entry, key: string): boolean =>
  entry.key === key || Boolean(entry.state?.routes.some((inner) => holds(inner, key)));
