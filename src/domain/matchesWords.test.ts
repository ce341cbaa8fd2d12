import { matchesWords } from "./matchesWords";

test.each([
  ["Café-Bar", "cafe", true],
  ["Joe's Diner", "joes", true],
  ["Joe’s Diner", "joe's d", true],
  ["PierSide 39", "pier side", true],
  ["Marisol Mission", "", true],
  ["Marisol Mission", "chelsea", false],
])("%s is found by %s: %s", (name, typed, isFound) => {
  expect(matchesWords(name, typed)).toBe(isFound);
});
