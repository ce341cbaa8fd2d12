/*
 * Checks how rows are filtered, sorted and grouped, and which field decides whether a choice and
 * an item are the same.
 */
import { getSections, isChoice } from "./items";

const names = (...items: string[]) => items.map((name) => ({ name }));
const all = { searchText: "", orderByName: false, showSectionHeader: false };

test("rows are searched in either case, sorted by their letters' codes, and grouped as they come", () => {
  const searched = getSections(names("Anna", "Dan", "Bo"), { ...all, searchText: "AN" });
  expect(searched[0]?.data).toEqual(names("Anna", "Dan"));

  // Capitals have lower codes than small letters, so "bob" comes after "Carl".
  const sorted = getSections(names("bob", "Alice", "Carl"), { ...all, orderByName: true });
  expect(sorted[0]?.data).toEqual(names("Alice", "Carl", "bob"));

  // The index becomes the id, which tells the two rows of type "B" apart. They end up together
  // although "A" stands between them, and "B" leads because its row came first.
  const [b, a, other] = ["B", "A", "B"].map((type, id) => ({ id, type, name: "Dana" }));
  expect(getSections([b, a, other] as never, { ...all, showSectionHeader: true })).toEqual([
    { title: "B", data: [b, other] },
    { title: "A", data: [a] },
  ]);
});

// A value of 0 counts as given and decides, while an empty text is passed over in favour of the
// id.
test.each([
  ["an id", { id: 2, name: "Blue Door" }, { id: 1, name: "Blue Door" }, false],
  ["an id, renamed", { id: 1, name: "Blue Door" }, { id: 1, name: "Red Door" }, true],
  ["a value", { value: 0, id: 1 }, { value: 0, id: 2, name: "Cook" }, true],
  ["an id beside an empty value", { value: "", id: 1 }, { value: "", id: 2, name: "Cook" }, false],
  ["only a name", { name: "Cook" }, { id: 1, name: "Cook" }, true],
  ["nothing", {}, { name: "Cook" }, false],
])("a choice with %s finds its item and no other", (_what, choice, item, isFound) => {
  expect(isChoice(choice, item)).toBe(isFound);
});
