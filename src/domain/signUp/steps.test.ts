/*
 * Checks on which page an unfinished sign-up goes on, in the classic and the short form. Each row
 * spreads its gaps over one complete user, so the expected page follows from those gaps alone.
 * Where several things are missing, the earliest step wins.
 */
import { SIGN_UP_STEP } from "../constants/signUp";
import type { User, WorkHistoryItem } from "../records/user";
import { getCorvaneSignUpStep, getOnboardingStep } from "./steps";

const job: WorkHistoryItem = { id: 1, name: "Zest", position: 1, startedAt: "", endedAt: null };
const address = { line1: "1 Main St", zip: "94103", state: "CA", city: "San Francisco" };

/**
 * The phone is left unverified on purpose of the rows below: the short sign-up still ends at
 * "Experiment", because that check comes after the one for finished users.
 */
const complete: User = {
  id: 1,
  firstName: "Ana",
  lastName: "Torres",
  email: "ana@example.com",
  phone: "+14155550101",
  phoneVerified: false,
  photoUrl: "ana.jpg",
  worker: { address, ivDOB: "1990-01-31" },
  userRolesDesired: [{ role: 110 }],
  workHistory: [job],
  userReferences: [{ id: 1, name: "Dana", phone: "" }],
};

// An address alone isn't enough, as the row without ivDOB shows, and an undefined list counts as
// an empty one.
test.each<[keyof typeof SIGN_UP_STEP, Partial<User>]>([
  ["PROFILE", {}],
  ["BASIC", { phone: "" }],
  ["BASIC", { worker: null }],
  ["ADDRESS", { worker: { address } }],
  ["ADDRESS", { photoUrl: null }],
  ["DESIRED_ROLES", { userRolesDesired: [], workHistory: [], userReferences: [] }],
  ["WORK_HISTORY", { workHistory: undefined }],
  ["USER_REFERENCES", { userReferences: [] }],
])("the classic sign-up goes on at %s with %j", (page, missing) => {
  expect(getOnboardingStep({ ...complete, ...missing })).toBe(SIGN_UP_STEP[page]);
});

test.each<[string, Partial<User>, boolean]>([
  ["Experiment", {}, true],
  ["AccountCreation", { phone: null }, true],
  ["PhoneVerification", { workHistory: [] }, true],
  ["AddWorkHistory", { workHistory: [], photoUrl: null }, false],
  ["AddWorkHistory", { workHistory: [], phoneVerified: true }, true],
  ["UploadProfilePic", { photoUrl: null }, false],
])("the short sign-up goes on at %s with %j", (step, missing, checkPhone) => {
  expect(getCorvaneSignUpStep({ ...complete, ...missing }, checkPhone)).toBe(step);
});

test("somebody unknown starts at the beginning", () => {
  expect(getOnboardingStep(undefined)).toBe(SIGN_UP_STEP.BASIC);
  expect(getCorvaneSignUpStep(undefined, true)).toBe("AccountCreation");
});
