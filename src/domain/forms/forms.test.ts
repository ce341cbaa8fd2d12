/*
 * Checks the helpers behind the forms: writing a social security number while it is typed,
 * validating emails and states, and naming the fields that changed.
 */
import { getObjectFieldsDifference } from "./getObjectFieldsDifference";
import { formatSSN, unformatSSN } from "./ssn";
import { isValidEmail, isValidState } from "./validators";

// A dash comes with the digit after it, so "123" has none yet and deleting never gets stuck on
// one. The tenth digit is dropped.
test.each([
  ["123", "123"],
  ["1234", "123-4"],
  ["12345", "123-45"],
  ["12345678", "123-45-678"],
  ["123-45-6789 0", "123-45-6789"],
])("the social security number %s reads %s", (typed, text) => {
  expect(formatSSN(typed)).toBe(text);
  expect(formatSSN(unformatSSN(text))).toBe(text);
});

test("an email address is a name, an at sign and a domain", () => {
  const valid = ["ana@kelvo.com", "a.b+c@mail.kelvo.co", '"a b"@kelvo.com', "ana@[10.0.0.1]"];
  const invalid = ["", "ana", "ana@kelvo", "ana@kelvo.c", "a..b@kelvo.com", "a b@kelvo.com"];
  expect(valid.filter(isValidEmail)).toEqual(valid);
  expect(invalid.filter(isValidEmail)).toEqual([]);
});

test("a state is one of 53 codes in upper case", () => {
  expect(isValidState("NY")).toBe(true);
  expect(isValidState("ny")).toBe(false);
  expect(isValidState("ny", { caseInsensitive: true })).toBe(true);
  expect(isValidState("GU")).toBe(false);
  expect(isValidState(undefined)).toBe(false);
});

test("changed fields are told by name, those of inner records too", () => {
  // Names follow the order of the new record, and an inner field is told without its parent:
  // "city". The comparison is strict, so "5" and 5 differ, as do null and a missing field.
  const before = { email: "ana@kelvo.com", size: "5", address: { city: "Oakland", state: "CA" } };
  const now = { address: { city: "Reno", state: "CA" }, email: "ana@kelvo.co", size: 5, new: null };
  expect(getObjectFieldsDifference(now, before)).toEqual(["city", "email", "size", "new"]);
  expect(getObjectFieldsDifference(before, before)).toEqual([]);
});
