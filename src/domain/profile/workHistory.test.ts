/*
 * Checks the way of work history from stored items to the editors' entries and back to the body
 * that is saved, and how a sign-up's answers are merged with stored jobs. The builders below give
 * a complete job or role, of which each test changes only what it is about. Tests that depend on
 * the current month pass a fixed `now`.
 */
import type { ExperienceRole } from "#/domain/records/signUp";
import type { WorkHistoryItem } from "#/domain/records/user";
import { storedMonth } from "#/domain/time/months";
import {
  experienceEntries,
  isInOrder,
  isJobComplete,
  isPresent,
  processWorkHistory,
  withStoredJobs,
  workHistoryBody,
} from "./workHistory";

const job = (id: number, more: Partial<WorkHistoryItem> = {}): WorkHistoryItem => ({
  id,
  name: "Nopa",
  addressLines: { line1: "560 Divisadero" },
  city: "San Francisco",
  state: "CA",
  zipCode: "94117",
  position: 3,
  startedAt: "2020-03-01T05:00:00Z",
  endedAt: "2021-03-01T05:00:00Z",
  active: true,
  ...more,
});

const names = { 3: { id: 3, name: "Chef" } };
const now = new Date("2024-03-15T12:00:00Z");

test("roles are grouped by workplace, and what was removed never comes back", () => {
  // Job 3 joins job 1 because the parts of a workplace are compared as trimmed text, so neither
  // the space after the name nor the numeric zip code sets it apart. Another zip code gives job 2
  // a group of its own.
  const groups = processWorkHistory(
    [
      job(1),
      job(2, { zipCode: "94110" }),
      job(3, {
        name: "Nopa ",
        zipCode: 94117 as unknown as string,
        position: 39,
        endedAt: null,
      }),
      job(4, { active: false }),
    ],
    names,
    now,
  );
  expect(groups.map(({ roles }) => roles.map(({ workHistoryId }) => workHistoryId))).toEqual([
    [1, 3],
    [2],
  ]);
  expect(groups[0]?.roles[0]).toMatchObject({ role: "Chef", from: "Mar 2020", to: "Mar 2021" });
  expect(groups[0]?.roles[1]).toMatchObject({ role: "Other", to: "Mar 2024", isCurrent: true });
});

test("an editor finds the newest role first, after those without a start", () => {
  const none = null as unknown as string;
  const [entry] = experienceEntries(
    [job(1), job(2, { startedAt: "2021-11-01T04:00:00Z" }), job(3, { startedAt: none })],
    names,
  );
  expect(entry?.roles.map(({ workHistoryId }) => workHistoryId)).toEqual([3, 2, 1]);
});

// Each instant is midnight on 1 March in the named place, though in UTC two of them still fall on
// 28 February.
test.each([
  ["written in New York", "2021-03-01T05:00:00Z"],
  ["written in Tokyo", "2021-02-28T15:00:00Z"],
  ["written in Honolulu", "2021-03-01T10:00:00Z"],
  ["written in Auckland", "2021-02-28T11:00:00Z"],
])("a month stays the same on every phone: %s", (_, stored) => {
  expect(storedMonth(stored)).toBe("Mar 2021");
});

const role = (more: Partial<ExperienceRole>): ExperienceRole => ({
  role: "Chef",
  roleId: 3,
  from: "Jan 2020",
  to: "Feb 2024",
  ...more,
});
const location = { name: "Nopa", address: "560 Divisadero", state: "CA", zipCode: "94117" };

// With `now` in March 2024, an end in that same month counts as still present and is saved as
// null. An end in February is kept unless isCurrent is set.
test.each([
  ["an ended job", {}, "2024-02-01T05:00:00.000Z"],
  ["a current job whose month has turned since", { isCurrent: true }, null],
  ["a job that ends this month", { to: "Mar 2024" }, null],
  ["a month written in Spanish", { to: "ene 2024" }, "2024-01-01T05:00:00.000Z"],
])("%s is saved with its end", (_, more, endedAt) => {
  expect(workHistoryBody(location, role(more), now)).toMatchObject({
    startedAt: "2020-01-01T05:00:00.000Z",
    endedAt,
  });
  expect(isPresent(role(more), now)).toBe(endedAt === null);
});

test("an emptied description takes the place of the stored one", () => {
  const emptied = { description: "" };
  // Only a role with an id has something stored to overwrite, so for a new one the empty text is
  // left out.
  expect(workHistoryBody(location, role({ ...emptied, workHistoryId: 1 }))).toMatchObject(emptied);
  expect(workHistoryBody(location, role(emptied))).not.toHaveProperty("description");
});

test("months have to be in order, and a role of one's own needs its name", () => {
  // Beginning and ending in the same month is in order. For a current job the start is compared
  // with the month of `now` instead of `to`, which is why March passes two lines below.
  expect(isInOrder(role({ from: "Feb 2024" }), now)).toBe(true);
  expect(isInOrder(role({ from: "Mar 2024" }), now)).toBe(false);
  expect(isInOrder(role({ from: "Mar 2024", isCurrent: true }), now)).toBe(true);
  const isComplete = (more: Partial<ExperienceRole>) =>
    isJobComplete({ location, roles: [role(more)] });
  expect(isComplete({})).toBe(true);
  expect(isComplete({ roleId: 39, customPosition: " " })).toBe(false);
  expect(isComplete({ from: null })).toBe(false);
});

test("a sign-up finds the jobs that the servers have, and none of them twice", () => {
  // Without an id this role is matched by its content: job 1 has the same name, address, position
  // and start month, and also has an end. Id 9 is not among the stored jobs, so that role is
  // dropped, and the second answer goes with it as it has no other.
  const sent = role({ from: "Mar 2020", to: "Mar 2021" });
  const edited = role({ workHistoryId: 2, to: "Apr 2021" });
  const gone = role({ workHistoryId: 9 });
  const unsent = role({ from: "May 2023" });
  const answers = [
    { location, roles: [sent, edited, gone, unsent], removedIds: [3] },
    { location, roles: [gone] },
  ];
  // Jobs 1 to 3 are claimed by a match, an id and a removal, and job 5 is inactive. Only Zest is
  // left to be added as an entry of its own.
  const stored = [job(1), job(2), job(3), job(4, { name: "Zest" }), job(5, { active: false })];
  const jobs = withStoredJobs(answers, stored, names);
  expect(jobs.map((one) => one.location.name)).toEqual(["Nopa", "Zest"]);
  expect(jobs[0]).toMatchObject({
    roles: [{ ...sent, workHistoryId: 1 }, edited, unsent],
    removedIds: [3],
  });
});
