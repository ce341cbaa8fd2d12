/*
 * Drives the reference form against a sandbox server and a real store, and checks that a
 * correction leaves one reference for the corrected person and doesn't touch the other. The cases
 * share one store and one sign-in, so each ends by deactivating what it leaves; the next would
 * otherwise count those references too.
 */
import { act, renderHook } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { isActive } from "#/domain/isActive";
import { isSuccess } from "#/state/api/call";
import { signOut } from "#/state/signOut";
import { createAppStore } from "#/state/store";
import { WorkerActions } from "#/state/worker/actions";
import { startSandbox } from "../../../../sandbox/inUnitTests";
import { useReferenceForm } from "./useReferenceForm";

const { dispatch, ...store } = createAppStore();
let stop: () => void;

beforeAll(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  stop = await startSandbox([]);
  await dispatch(WorkerActions.login("ana@example.com", "password"));
});
afterAll(async () => {
  await dispatch(signOut());
  stop();
});

/**
 * Creates a reference without the form, so the form under test hasn't remembered its id as one of
 * its own. Gives 0 after a failure.
 */
async function add(name: string, phone: string) {
  const rest = {
    workHistoryId: 1,
    isSupervisor: true,
    isCoworker: false,
    shouldSendReferral: false,
  };
  const created = await dispatch(WorkerActions.createReference({ name, phone, ...rest }));
  return isSuccess(created) ? created.response.id : 0;
}

const read = () => act(() => dispatch(WorkerActions.getReference()));

test.each([
  ["that the app knew", "known", "Ida Storm"],
  ["that came only after the form had opened", "late", "Ida Storm"],
  ["that the same form has just added", "new", "Ida"],
])("a correction replaces one reference %s, and no other", async (_name, origin, name) => {
  // Only "new" opens the form without an id. "known" reads the list before the form is rendered,
  // "late" only afterwards.
  const id = origin === "new" ? undefined : await add("Ida", "+14155550111");
  if (origin === "known") await read();
  const { result } = await renderHook(() => useReferenceForm(id, () => null), {
    wrapper: ({ children }) => <Provider store={{ dispatch, ...store }}>{children}</Provider>,
  });
  async function submit(name: string, phoneNumber: string) {
    await act(async () => result.current.change({ name, phoneNumber, workHistoryId: 1 }));
    await act(async () => result.current.submit());
  }
  if (id === undefined) {
    await submit("Nora", "4155550112");
    await submit("Ida", "4155550111");
  } else {
    await add("Nora", "+14155550112");
    await read();
  }
  // In the "new" case the number changes from 0111 to 0113, so the unchanged name "Ida" is what
  // links the two. The other cases can change both, because the form was opened with the id.
  await submit(name, "4155550113");

  const left = Object.values(store.getState().entities.references).filter(isActive);
  expect(left.map((one) => [one.name, one.phone]).sort()).toEqual([
    [name, "+14155550113"],
    ["Nora", "+14155550112"],
  ]);

  // Nobody can speak of a job that was deleted.
  const job = { name: "Nopa", position: 1, startedAt: new Date().toISOString(), endedAt: null };
  const saved = await act(() => dispatch(WorkerActions.saveWorkHistory(job)));
  const workHistoryId = isSuccess(saved) ? saved.response.id : 0;
  await act(async () => result.current.change({ workHistoryId }));
  expect(result.current.isValid).toBe(true);
  // The record still holds the id of this job. The form turns invalid through the store alone,
  // without any change to its fields.
  await act(() => dispatch(WorkerActions.deleteWorkHistory(workHistoryId)));
  expect(result.current.isValid).toBe(false);
  for (const one of left) await dispatch(WorkerActions.updateReference(one.id, { active: false }));
  await read();
});
