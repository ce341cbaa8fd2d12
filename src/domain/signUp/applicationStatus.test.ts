/*
 * Checks where an application stands, whether its references suffice and which notice the worker
 * sees. The references are built from one base record whose age is set in hours before a fixed
 * moment. That moment is also passed to the functions that need a clock, so limits can be tested
 * exactly.
 */
import type { UserReference } from "#/domain/records/user";
import {
  applicationNotice,
  applicationStatus,
  areReferencesReady,
  isReferenceNotComeBack,
  wasReminded,
} from "./applicationStatus";

const now = new Date("2026-06-30T12:00:00Z");
const hoursAgo = (hours: number) => new Date(now.getTime() - hours * 3_600_000).toISOString();
const reference = (more: Partial<UserReference>): UserReference => ({
  id: 1,
  name: "Ida",
  phone: "+14155550150",
  isSupervisor: false,
  isCoworker: true,
  createdAt: hoursAgo(1),
  ...more,
});
const supervisor = reference({ isSupervisor: true, isCoworker: false, surveyReceived: true });
const fresh = reference({});
/**
 * Overdue starts at 25 hours, the 24 to answer plus one more, so this one is just on the limit.
 */
const late = reference({ createdAt: hoursAgo(25) });

test.each([
  [{ approved: true, archivedId: 5 }, 240, "approved"],
  // Last time's reason is still there.
  [{ archivedId: null }, 20, "inReview"],
  [{ archivedId: 5 }, undefined, "inReview"],
  [{ archivedId: 5 }, 180, "waitlisted"],
  [{ archivedId: 5 }, 99, "returned"],
])("the application %j with the reason %s is %s", (worker, archive_status, status) => {
  expect(applicationStatus(worker, { archive_status })).toBe(status);
});

// A missing isSupervisor counts as true, which is why the third row passes with a single
// reference.
test.each([
  [[supervisor], true],
  [[fresh], false],
  [[fresh, fresh], true],
  [[reference({ isSupervisor: undefined })], true],
  [[], false],
])("one supervisor or two coworkers are enough (%#)", (references, isReady) => {
  expect(areReferencesReady(references)).toBe(isReady);
});

// In the fourth row the late one no longer matters, since two others have answered.
test.each([
  [[late], true],
  [[reference({ createdAt: hoursAgo(24.9) })], false],
  // The newest one counts.
  [[late, fresh], false],
  [[late, supervisor, supervisor], false],
  [[supervisor], false],
])("who doesn't answer within a day is overdue (%#)", (references, isOverdue) => {
  expect(isReferenceNotComeBack(references, now)).toBe(isOverdue);
});

// The order of the checks decides: a known reason such as 150 wins over overdue surveys, while 99
// has no name and falls through. A pause from March 30 ends at exactly this moment, which isn't
// over yet; one from March 29 is.
test.each([
  [{ archive_status: 150 }, [], null],
  [{}, [supervisor], null],
  [{}, [fresh], "TooFewReferences"],
  [{ archive_status: 99 }, [late, late], "SurveysOverdue"],
  [{ archive_status: 150 }, [late, late], "OutOfService"],
  [{ archive_status: 230, created_at: "2026-04-30T12:00:00Z" }, [supervisor], "ApplicationPaused"],
  [{ archive_status: 230, created_at: "2026-03-30T12:00:00Z" }, [supervisor], "ApplicationPaused"],
  [{ archive_status: 230, created_at: "2026-03-29T12:00:00Z" }, [supervisor], "ApplicationReady"],
])("the reason %j says what to do (%#)", (archive, references, notice) => {
  expect(applicationNotice(archive, references, now)).toBe(notice);
});

test("a reference is reminded once a day", () => {
  // 23 hours is within the day, exactly 24 is not, and an id without an entry counts as not
  // reminded.
  const log = { reference1: { time: hoursAgo(23) }, reference2: { time: hoursAgo(24) } };
  expect([1, 2, 3].map((id) => wasReminded(log, id, now))).toEqual([true, false, false]);
});
