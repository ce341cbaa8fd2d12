/*
 * Sends ready-made success actions through whole stores and checks the tables, `me` and the copy
 * on the device. No request is made: `succeed` builds what a slice would get after one, and
 * `signedIn` the normalized answer with a user in it. Each test has a store of its own, but the
 * device storage is shared by all of them.
 */
import { storage } from "#/platform/storage/storage";
import { BusinessActions } from "./business/actions";
import { clearData } from "./signOut";
import { createAppStore } from "./store";
import { WorkerActions } from "./worker/actions";

type Dispatched = Parameters<ReturnType<typeof createAppStore>["dispatch"]>[0];

/** The result of a request, as the slices see it. */
function succeed(creator: { success: { type: string } }, response: unknown, payload?: unknown) {
  // Of the creator only the type is used, so a plain object will do where no creator is at hand.
  return { type: creator.success.type, response, payload } as Dispatched;
}
const signedIn = (user: { id: number }) => ({
  entities: { user: { [user.id]: user } },
  result: user.id,
});
const types = { roles: { 200: { value: 200 } }, skills: { 1: { value: 1 } } };

test("a worker's sign-out leaves the type tables and the sign-up flag, and nothing of the worker", () => {
  const { dispatch, getState } = createAppStore();
  dispatch(succeed(WorkerActions.findTypes, { entities: types }));
  dispatch(
    succeed(
      { success: { type: "GET_ME_EXPERIMENT_SUCCESS" } },
      { corvaneSignUpEnabled: true },
      {
        experimentName: "CorvaneSignUp",
        property: "corvaneSignUpEnabled",
      },
    ),
  );
  // Comes after the tables and the experiment, so that the sign-out has something of the worker to
  // remove among the things that stay.
  dispatch(succeed(WorkerActions.login, signedIn({ id: 101 })));
  dispatch(clearData());
  const { entities, me } = getState();
  expect(entities).toMatchObject({ roles: types.roles, skills: {} });
  expect(entities.user).toBeUndefined();
  expect(me).toMatchObject({ id: null, isLoggedIn: null });
  expect(me.experiments).toEqual({ CorvaneSignUp: { corvaneSignUpEnabled: true } });
});

test("the device follows who is signed in, with all that was known of them", async () => {
  const { dispatch } = createAppStore();
  const ana = { id: 101, phone: "+1", workHistory: [{ id: 1 }], worker: { approved: false } };
  dispatch(succeed(WorkerActions.getMe, signedIn(ana)));
  dispatch(
    succeed(WorkerActions.getMeWorker, signedIn({ id: 101, worker: { approved: true } } as never)),
  );
  // The second answer held nothing but the worker. The phone and the work history are still there,
  // so answers about the same user are merged.
  expect(JSON.parse((await storage.get("user")) ?? "")).toEqual({
    101: { ...ana, worker: { approved: true } },
  });
  expect(JSON.parse((await storage.get("login")) ?? "")).toMatchObject({ id: 101, approved: true });

  // Another member signs in without a sign-out in between. Nothing of the first one may stay in
  // the copy.
  dispatch(succeed(WorkerActions.login, signedIn({ id: 102 })));
  expect(await storage.get("user")).toBe('{"102":{"id":102}}');
});

test("an account without a worker is signed in only where the sign-up track is on", async () => {
  // The test before leaves a login on the device, which would make the last expectation fail.
  await storage.clear();
  const { dispatch, getState } = createAppStore();
  dispatch(succeed(WorkerActions.getMe, signedIn({ id: 101 })));
  expect(getState().me).toMatchObject({
    isLoggedIn: false,
    loginError: "No worker profile associated with this account",
  });
  expect(await storage.get("login")).toBeNull();
});

test("a business user without a business is refused", () => {
  const { dispatch, getState } = createAppStore("ZoroZuzeze");
  const answer = (organizations: number[]) => ({
    entities: {
      orgUser: { 5: { id: 5, organizations } },
      organizations: { 9: { id: 9, OrganizationUser: { title: "Chef" } } },
    },
    result: 5,
  });
  // The table does hold business 9, but the user's own list is empty, and that list decides.
  dispatch(succeed(BusinessActions.login, answer([])));
  expect(getState().me).toMatchObject({
    isLoggedIn: false,
    loginError: "No business associated with this account",
  });
  dispatch(succeed(BusinessActions.getMe, answer([9])));
  expect(getState().me).toMatchObject({ isLoggedIn: true, organizationId: 9, title: "Chef" });
  // Whoever has to leave it doesn't find another one in its place.
  dispatch(succeed(BusinessActions.getMe, answer([7])));
  // The list now names only business 7, yet the user stays signed in at 9 and isn't moved over.
  expect(getState().me).toMatchObject({ isLoggedIn: true, organizationId: 9, title: "Chef" });
});

test("an answer that brings nothing new changes nothing, and a shorter list replaces the longer", () => {
  const { dispatch, getState } = createAppStore();
  const answer = (...workHistory: { id: number }[]) =>
    succeed(WorkerActions.getMe, signedIn({ id: 101, worker: {}, workHistory } as { id: number }));
  dispatch(answer({ id: 1 }, { id: 2 }));
  const before = getState().entities;
  dispatch(answer({ id: 1 }, { id: 2 }));
  // The second answer is equal but made of new objects. `toBe` asks for the very same tables, so
  // whatever compares them by reference sees no change.
  expect(getState().entities).toBe(before);
  dispatch(answer({ id: 2 }));
  // Lists are replaced as a whole. Merged by position, [1, 2] and [2] would have become [2, 2].
  expect(getState().entities.user?.[101]?.workHistory).toEqual([{ id: 2 }]);
});
