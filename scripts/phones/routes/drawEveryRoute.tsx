import { act, configure, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { container, navigateTo } from "#/navigation/navigation";
import type { RouteName, RouteParams } from "#/navigation/routes";
import { isNavigator, type Navigator, type Switch } from "#/navigation/tree";
import { device } from "#/platform/device/device";
import * as stores from "#/state/store";
import { startSandbox } from "../../../sandbox/inUnitTests";
import { type Drawn, faultsOf } from "./faults";
import { startLayout } from "./layOut";

type App<State> = {
  App: ComponentType;
  routes: Switch;
  /** Who signs in. */
  email: string;
  /** What a screen can't be opened without, from what the app has learned by then. */
  params: { [Name in RouteName]?: (state: State) => RouteParams[Name] };
};

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

const namesIn = (node: Navigator): string[] =>
  Object.entries(node.routes).flatMap(([name, one]) => [
    name,
    ...(isNavigator(one) ? namesIn(one) : []),
  ]);

/** Opens every route of an app, signed out and signed in. Returns what went wrong, and where. */
export async function drawEveryRoute<State>({ App, routes, email, params }: App<State>) {
  configure({ asyncUtilTimeout: 60_000 });
  const createStore = jest.spyOn(stores, "createAppStore");
  const stop = await startSandbox();

  let asked = 0;
  const ask = globalThis.fetch;
  globalThis.fetch = (...request) => {
    asked += 1;
    return ask(...request).finally(() => (asked -= 1));
  };
  const settle = () =>
    act(async () => {
      await wait(60);
      for (let turn = 0; turn < 300 && asked > 0; turn++) await wait(30);
      await wait(40);
    });

  const layOut = await startLayout(device.window);
  const drawn = () => [screen.toJSON() as unknown as Drawn].flat();

  const found = new Map<string, string>();
  let route = "";
  let isBroken = false;
  const note = (fault: string) => {
    if (!found.has(fault)) found.set(fault, `${route}: ${fault}`);
  };
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(console, "warn").mockImplementation(() => {});
  jest.spyOn(console, "error").mockImplementation((...words) => {
    const text = words.map((word) => word?.message ?? word).join(" ");
    isBroken ||= text.includes("The above error");
    if (!/not wrapped in act|The above error|has no key/.test(text)) note(text);
  });

  async function visit(names: Iterable<string>) {
    for (const name of names) {
      route = name;
      const state = createStore.mock.results[0]?.value.getState();
      await act(async () => navigateTo(name, params[name as RouteName]?.(state)));
      await settle();
      let flat = [""];
      // A view that hears its size may give another one room.
      for (let turn = 0; turn < 3 && flat.length > 0; turn++) {
        await act(async () => {
          flat = layOut(drawn());
        });
      }
      for (const text of flat) note(`"${text}" gets no size`);
      for (const view of drawn()) faultsOf(view).forEach(note);
      if (!isBroken) continue;
      isBroken = false;
      // The screen has ended its tab, or the app.
      const [again] = screen.queryAllByRole("button", { name: /try again/i });
      if (again) await fireEvent.press(again);
      for (let turn = 0; turn < 3; turn++) await settle();
    }
  }

  await render(<App />);
  await settle();
  await visit([...namesIn(routes.routes.Tutorial as Navigator), "Tutorial", "Login"]);
  await fireEvent.changeText(screen.getByPlaceholderText("EMAIL"), email);
  await fireEvent.changeText(screen.getByPlaceholderText("PASSWORD"), "password");
  // It takes no press while it has just come back.
  await act(() => wait(600));
  await fireEvent.press(screen.getByRole("button", { name: "SIGN IN" }));
  const homeOf = () => container.getRootState()?.routes[0]?.name ?? "";
  await waitFor(() => expect(homeOf()).toMatch(/^Home/));
  await settle();

  const tree = routes.routes[homeOf() as RouteName] as Navigator;
  const tabs = Object.keys((tree.routes.Home as Navigator).routes);
  // The tabs first: they bring the records that others show.
  const names = new Set([...tabs, ...namesIn(tree)]);
  names.delete("Home");
  // Where a screen has ended the app, others may lack its records. That fault comes first.
  await visit(names).catch((reason) => note(reason.message));
  stop();
  return [...found.values()];
}
