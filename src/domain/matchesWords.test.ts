/*
 * Checks both searches by name, the one by words and the one letter by letter.
 */
import { matchesLetters, matchesWords } from "./matchesWords";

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

// Here words aren't split at digits or capitals, so "mcd" is found but "pier39" is not.
test.each([
  ["Siobhán O’Brien", "o'brien ", true],
  ["McDonald", "mcd", true],
  ["Pier 39", "pier39", false],
])("while somebody types, %s is found by %j: %s", (name, typed, isFound) => {
  expect(matchesLetters(name, typed)).toBe(isFound);
});
