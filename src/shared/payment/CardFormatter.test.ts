/*
 * Checks how a typed card is brought into shape and when it counts as complete.
 */
import { emptyCard, formatValues, isComplete } from "./CardFormatter";

// Hyphens are dropped before grouping. The second number has the groups 4-6-5 instead of four
// fours.
test.each([
  ["4242-4242-4242-4242", "4242 4242 4242 4242"],
  ["378282246310005", "3782 822463 10005"],
  ["42424", "4242 4"],
  ["", ""],
])("the number %s is shown in the groups of its brand", (typed, number) => {
  expect(formatValues({ ...emptyCard, number: typed }).number).toBe(number);
});

// No month begins with 3, so it is complete as 03, while 1 may still become 10, 11 or 12.
test.each([
  ["3", "03"],
  ["1", "1"],
  ["0", "0"],
  ["123", "12"],
])("the month %s becomes %s", (typed, expiryMonth) => {
  expect(formatValues({ ...emptyCard, expiryMonth: typed }).expiryMonth).toBe(expiryMonth);
});

test("the code is as long as the brand says", () => {
  const code = (number: string) => formatValues({ ...emptyCard, number, cvc: "12345" }).cvc;
  // Without a number there is no brand, and three digits apply.
  expect([code("4242"), code("3782"), code("")]).toEqual(["123", "1234", "123"]);
});

test("a card is complete with a number that can be right", () => {
  const card = { number: "4242 4242 4242 4242", expiryMonth: "03", expiryYear: "31", cvc: "123" };
  expect(isComplete({ ...card, name: "Dora Lind" })).toBe(true);
  // The changed last digit breaks the checksum.
  expect(isComplete({ ...card, name: "Dora Lind", number: "4242 4242 4242 4241" })).toBe(false);
  expect(isComplete({ ...card, name: "" })).toBe(false);
});
