/*
 * Checks that `useSaveJobs` neither loses nor doubles a job when requests are refused or their
 * answers get lost. The tests share one store and one sandbox and build on each other: the
 * expected positions grow from 1 and 2 to 1 through 5, so their order matters.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import type { ExperienceRole } from "#/domain/records/signUp";
import { signOut } from "#/state/signOut";
import { createAppStore } from "#/state/store";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableB";
import { cutOff, goWrong, startSandbox } from "../../../sandbox/inUnitTests";
import { useSaveJobs } from "./useSaveJobs";

const store = createAppStore();
let stop: () => void;

beforeAll(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  stop = await startSandbox([]);
  await store.dispatch(WorkerActions.login("ana@example.com", "password"));
});
afterAll(async () => {
  await store.dispatch(signOut());
  stop();
});

const location = { name: "Nopa", address: "560 Divisadero", state: "CA", zipCode: "94117" };

/**
 * Reads the list anew and gives the positions of the jobs at "Nopa" only. A job's position is the
 * `roleId` with which it was saved.
 */
async function readJobs() {
  await store.dispatch(WorkerActions.getWorkHistory());
  const jobs = Object.values(store.getState().entities.workHistory);
  return jobs.filter(({ name }) => name === "Nopa").map(({ position }) => position);
}

const role = (roleId: number): ExperienceRole => ({
  role: "Cook",
  roleId,
  from: "Jan 2020",
  to: "Feb 2021",
});

/** Saves the roles as a form does, which keeps the ids that it learns. */
async function openForm(...roleIds: number[]) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(() => useSaveJobs(), { wrapper });
  // Made once for all saves of this form. The ids are written onto these objects, so a later save
  // updates the job instead of creating it.
  const roles = roleIds.map(role);
  return (typed = location) =>
    act(() =>
      result.current({ location: typed, roles }, (saved, workHistoryId) => {
        Object.assign(saved, { workHistoryId });
      }),
    );
}

test("after a refusal the next try sends only what is missing", async () => {
  const save = await openForm(1, 2);
  // Both roles are sent at once and one POST is refused, which leaves one job. On the next try
  // that job has its id and an unchanged text, so only the other is sent.
  await goWrong({ method: "POST", path: "me/work_history", status: 400, message: "Too long" });
  expect(await save()).toMatchObject({ error: "Too long" });
  expect(await readJobs()).toHaveLength(1);
  expect(await save()).toBeNull();
  expect((await readJobs()).sort()).toEqual([1, 2]);
});

test("jobs whose answers got lost don't exist twice", async () => {
  const save = await openForm(3, 4);
  const reconnect = cutOff("me/work_history");
  expect(await save()).toMatchObject({ errorCode: -1 });
  reconnect();
  expect(await save()).toBeNull();
  expect((await readJobs()).sort()).toEqual([1, 2, 3, 4]);
});

test("a job that is corrected after a lost answer is still one, and another workplace is another", async () => {
  const save = await openForm(5);
  const reconnect = cutOff("me/work_history");
  await save({ ...location, address: "560 Divisadro" });
  reconnect();
  // This try finds the job that was saved with the misspelled address and stops with a message.
  // The one after it corrects that job, which counts as the same workplace because the name "Nopa"
  // matches.
  expect(await save()).toMatchObject({ error: strings.last_try_went_through });
  expect(await save()).toBeNull();
  expect((await readJobs()).sort()).toEqual([1, 2, 3, 4, 5]);

  const saveNext = await openForm(6);
  const reconnectNext = cutOff("me/work_history");
  // Name and address both differ from the next save, so the job found isn't taken for a
  // misspelling, and a second one is created beside it.
  await saveNext({ ...location, name: "Rintaro", address: "82 14th St" });
  reconnectNext();
  await saveNext();
  expect(await saveNext()).toBeNull();
  await readJobs();
  const jobs = Object.values(store.getState().entities.workHistory);
  // Counts across all workplaces, since one of the two jobs is at "Rintaro" and `readJobs` would
  // leave it out.
  expect(jobs.filter(({ position }) => position === 6)).toHaveLength(2);
});
