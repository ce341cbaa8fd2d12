/*
 * Dispatches the request creators of each app, and those shared by both, against a fetch that
 * answers with an HTML page. Each one has to end with error code -1, although the page arrives
 * with status 200.
 */
import { BusinessActions } from "./business/actions";
import type { Dispatch } from "./dispatch";
import { ExperimentActions } from "./experiments";
import { PasswordActions } from "./passwords";
import { PhoneVerificationActions } from "./phoneVerification";
import { PushDeviceActions } from "./pushDevices";
import { setAuthToken } from "./session";
import { ChatActions, ChatSharedActions } from "./social/chat/actions";
import { ConnectionsActions } from "./social/connections/actions";
import { GroupActions } from "./social/feed/groups";
import { UserActions } from "./social/profiles";
import { createAppStore } from "./store";
import { WorkerActions } from "./worker/actions";

/**
 * The app's own actions are spread after these, so an action of the same name there takes the
 * place of the shared one.
 */
const ofBoth = {
  ...PasswordActions,
  ...PhoneVerificationActions,
  ...PushDeviceActions,
  ...ExperimentActions,
  ...ChatActions,
  ...ChatSharedActions,
  ...ConnectionsActions,
  ...GroupActions,
  ...UserActions,
};

test.each([
  ["worker", WorkerActions, createAppStore()],
  ["business", BusinessActions, createAppStore("ZoroZuzeze")],
])(
  "behind a guest network, which answers everything with its page, nothing in the %s app is done",
  async (_app, actions, store) => {
    jest.spyOn(console, "log").mockImplementation(() => {});
    const page = { headers: { "Content-Type": "text/html; charset=utf-8" } };
    // Each call gets a new Response, because a body can be read only once.
    jest
      .spyOn(globalThis, "fetch")
      .mockImplementation(async () => new Response("<!doctype html><h1>Welcome</h1>", page));
    await setAuthToken("token");

    const dispatch: Dispatch = store.dispatch;
    const done: string[] = [];
    let asked = 0;
    for (const [name, action] of Object.entries({ ...ofBoth, ...actions })) {
      // Only request creators carry a `success` creator. Plain ones such as `recallExperiments`
      // are passed over.
      if (!("success" in action)) continue;
      // It fits into each address and body.
      const create = action as unknown as (...args: string[]) => Parameters<Dispatch>[0];
      const result = await dispatch(create("1", "1", "1", "1"));
      asked += 1;
      // Names are collected, so one run shows all that failed.
      if (!("errorCode" in result) || result.errorCode !== -1) done.push(name);
    }
    expect(done).toEqual([]);
    // Without this, a loop that skipped everything would pass too.
    expect(asked).toBeGreaterThan(50);
  },
);
