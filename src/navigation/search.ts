import { isAboutRecord, isSameRecord } from "./records";
import { isNavigator, type Navigator, type Stack, type Switch, type Tabs } from "./tree";

/** Which screens are open, as the navigation library keeps it. */
export type State = { routes: Entry[]; index: number };
export type Entry = { key: string; name: string; params?: object; state?: State };

export type Request = {
  name: string;
  params?: object;
  /** Tells several open screens of one name apart. */
  key?: string;
  /** Always open a new screen. */
  isPush?: boolean;
  /** Open a new screen if others lie above the open one: somebody may be writing there. */
  keepsAbove?: boolean;
};

/**
 * Finds a screen by name from where the user is, and returns the state that shows it, or undefined
 * when no navigator in reach has such a route.
 *
 * The request travels down the active path. In a stack, a screen that is open already comes back
 * and everything above it closes; otherwise a new one opens.
 */
export function search(tree: Switch, state: State, request: Request): State | undefined {
  return place(tree, state, request, true);
}

/** With `mayOpen` false, only screens that are open already can match. */
function place(
  node: Navigator,
  state: State,
  request: Request,
  mayOpen: boolean,
): State | undefined {
  if (node.kind === "stack") return placeInStack(node, state, request, mayOpen);
  return placeSideBySide(node, state, request, mayOpen);
}

function placeInStack(node: Stack, state: State, request: Request, mayOpen: boolean) {
  const { routes } = state;
  const { name, params, key } = request;
  const upTo = (i: number, entry: Entry) => withRoutes(state, [...routes.slice(0, i), entry]);
  const open = (entry: Entry) => withRoutes(state, [...routes, entry]);

  // A record may not open inside a covered navigator: that would close the screens above it, and the
  // user couldn't go back to them.
  const top = routes.length - 1;
  const isStrict = request.isPush || isAboutRecord(name);
  for (let i = top; i >= 0; i--) {
    const next = placeInside(node, routes[i], request, mayOpen && (i === top || !isStrict));
    if (next) return upTo(i, next);
  }

  if (name in node.routes) {
    const isMeant = (entry: Entry, at: number) =>
      (at === top || !request.keepsAbove) &&
      (key
        ? entry.key.startsWith(keyStart(name, key))
        : entry.name === name && isSameRecord(name, entry.params, params));
    const i = request.isPush ? -1 : routes.findIndex(isMeant);
    const held = routes[i];
    if (held) return upTo(i, atFirstScreen(node, withParams(held, params)));
    return mayOpen ? open(createEntry(node, name, params, key)) : undefined;
  }

  if (!mayOpen) return undefined;
  for (const [child, inner] of navigatorsOf(node)) {
    const i = isAboutRecord(child) ? -1 : routes.findLastIndex((entry) => entry.name === child);
    const held = placeInside(node, routes[i], request, true);
    if (held) return upTo(i, held);
    const opened = i < 0 && openFor(inner, request);
    if (opened) return open({ key: createKey(child), name: child, state: opened });
  }
  return undefined;
}

function placeSideBySide(node: Switch | Tabs, state: State, request: Request, mayOpen: boolean) {
  const { routes } = state;
  const active = routes[state.index];
  const next = placeInside(node, active, request, mayOpen);
  if (next) return show(node, state, next);

  const { name, params } = request;
  if (name in node.routes) {
    const held = routes.find((entry) => entry.name === name);
    return show(node, state, held ? withParams(held, params) : createEntry(node, name, params));
  }

  for (const [other, inner] of navigatorsOf(node)) {
    if (other === active?.name) continue;
    if (node.kind === "switch" && !isWayIn(node, active?.name, other)) continue;
    const entry = routes.find((held) => held.name === other) ?? {
      key: createKey(other),
      name: other,
    };
    const placed = place(inner, entry.state ?? start(inner), request, mayOpen);
    if (placed) return show(node, state, { ...entry, state: placed });
  }
  return undefined;
}

/**
 * From a chat the user may have gone on to other people. Asked for again, it shows its own partner.
 */
function atFirstScreen(node: Stack, held: Entry): Entry {
  const inner = childOf(node, held.name);
  if (!isNavigator(inner) || !isAboutRecord(held.name)) return held;
  const first = { name: inner.initial, params: held.params };
  return placeInside(node, held, first, true) ?? held;
}

const isWayIn = ({ wayIn }: Switch, from: string | undefined, to: string) =>
  wayIn.from === from && wayIn.to === to;

/** Tabs keep the state of the other tabs. A switch drops the route it leaves. */
function show(node: Switch | Tabs, state: State, entry: Entry): State {
  if (node.kind === "switch") return withRoutes(state, [entry]);
  const routes = state.routes.map((held) => (held.name === entry.name ? entry : held));
  return { ...state, routes, index: routes.indexOf(entry) };
}

function placeInside(
  node: Navigator,
  entry: Entry | undefined,
  request: Request,
  mayOpen: boolean,
): Entry | undefined {
  const inner = entry && childOf(node, entry.name);
  if (!isNavigator(inner)) return undefined;
  const state = place(inner, entry?.state ?? start(inner, entry?.params), request, mayOpen);
  return state && entry && { ...entry, state };
}

/** The first state of a navigator that opens for one of its inner screens. */
function openFor(node: Navigator, request: Request): State | undefined {
  if (node.kind === "stack" && node.opensAlone && request.name in node.routes) {
    return { routes: [createEntry(node, request.name, request.params, request.key)], index: 0 };
  }
  return place(node, start(node), request, true);
}

/** The first state of a navigator. A stack hands its parameters on to its first screen. */
export function start(node: Navigator, params?: object): State {
  if (node.kind !== "tabs") {
    return { routes: [createEntry(node, node.initial, params)], index: 0 };
  }
  const names = Object.keys(node.routes);
  return {
    routes: names.map((name) => createEntry(node, name)),
    index: names.indexOf(node.initial),
  };
}

function createEntry(node: Navigator, name: string, params?: object, key?: string): Entry {
  const inner = childOf(node, name);
  return {
    key: createKey(name, key),
    name,
    params,
    ...(isNavigator(inner) && { state: start(inner, params) }),
  };
}

/** Two tabs may use the same key, but the navigation library needs unique ones. */
const keyStart = (name: string, key = "") => `${name}/${key}/`;
let created = 0;
const createKey = (name: string, key?: string) => `${keyStart(name, key)}${++created}`;

const childOf = (node: Navigator, name: string) => node.routes[name as keyof typeof node.routes];

const navigatorsOf = (node: Navigator) =>
  Object.entries(node.routes).filter((route): route is [string, Navigator] =>
    isNavigator(route[1]),
  );

const withParams = (entry: Entry, params?: object): Entry =>
  params ? { ...entry, params: { ...entry.params, ...params } } : entry;

const withRoutes = (state: State, routes: Entry[]): State => ({
  ...state,
  routes,
  index: routes.length - 1,
});
