import {
  askForName,
  EMPTY_DRAFT,
  editDraft,
  finishDraft,
  type MentionDraft,
  mention,
  queryOf,
} from "./mentionDraft";
import { displayedTextOf, parseTextWithTags, replaceNameWithMentionUserId } from "./mentions";

const bo = { id: 7, firstName: "Bo", lastName: "Li" };

/** What the field reports, one after the other. `PICK` chooses Bo Li among the suggestions. */
const PICK = Symbol();
/**
 * Every edit gets Bo as already mentioned, so "Bo Li" typed out in full becomes a mention even
 * without `PICK`.
 */
const after = (steps: (string | typeof PICK)[], begin: MentionDraft = EMPTY_DRAFT) =>
  steps.reduce(
    (draft: MentionDraft, step) =>
      step === PICK ? mention(draft, bo) : editDraft(draft, step, [bo]),
    begin,
  );

const greeting = after(["Hi @b", "Hi @", "Hi ", "Hi @", "Hi @b", PICK, "Hi Bo Li!"]);

// In the last column "" means a search with nothing typed yet, null no search.
test.each<[string, (string | typeof PICK)[], string, string | null]>([
  ["an @ looks for somebody", ["Hi @"], "Hi @", ""],
  ["so do the letters behind it", ["Hi @", "Hi @b", "Hi @bo l"], "Hi @bo l", "bo l"],
  ["a swiped word counts as a whole", ["@", "@Bonnie"], "@Bonnie", "Bonnie"],
  ["a typo can be corrected", ["@", "@bp", "@b"], "@b", "b"],
  ["in the middle too", [" there", "@ there", "@b there", PICK], "@7 there", null],
  ["a blank right behind it ends that", ["@", "@ "], "@ ", null],
  ["so does a new line", ["@", "@bo", "@bo\n"], "@bo\n", null],
  ["so does deleting the @", ["Hi @", "Hi "], "Hi ", null],
  ["so does writing elsewhere", ["Hi @", "Hi @b", "Oh, Hi @b"], "Oh, Hi @b", null],
  ["an @ that comes to light asks nothing", ["a@b", "a@"], "a@", null],
  ["a deleted word stays deleted", ["@", "@bo li", "@"], "@", ""],
  ["everything can be deleted", ["Hi @", "Hi @b", ""], "", null],
])("%s", (_what, steps, stored, query) => {
  const draft = after(steps);
  expect(replaceNameWithMentionUserId(draft.parts)).toBe(stored);
  expect(queryOf(draft)).toBe(query);
});

// In "Hi B Bo Li!" the comparison finds " B" inserted after the old B, which splits the mention;
// the search for whole names then restores it.
test.each([
  ["a name stays through an edit before it", "Oh, Hi Bo Li!", "Oh, Hi @7!"],
  ["also when its own first letter is typed there", "Hi B Bo Li!", "Hi B @7!"],
  ["a digit behind it does not join the id", "Hi Bo Li5!", "Hi @7\u20605!"],
  ["somebody else is no mention", "Hi Bo Lin!", "Hi Bo Lin!"],
  ["a name that is cut into is a text", "Hi Bo L!", "Hi Bo L!"],
])("%s", (_what, typed, stored) => {
  const { parts } = after([typed], greeting);
  expect(replaceNameWithMentionUserId(parts)).toBe(stored);
  expect(displayedTextOf(parseTextWithTags(stored, [bo]))).toBe(typed);
});

test("a name that is written out again, or pasted, is a mention again", () => {
  const stored = (...steps: string[]) => replaceNameWithMentionUserId(after(steps, greeting).parts);
  expect(stored("Hi Bo L!", "Hi Bo Li!")).toBe("Hi @7!");
  expect(stored("Hi !", "Hi Bo Lin!")).toBe("Hi Bo Lin!");
  expect(stored("Hi dBo Li!", "Hi dear Bo Li!")).toBe("Hi dear @7!");
  expect(stored("", "Thanks, Bo Li")).toBe("Thanks, @7");
});

test("what was typed, pasted and corrected is sent as it stood there, without blank lines", () => {
  const typed = [
    "Hi @",
    PICK,
    "Hi Bo Li, see yuo @6pm",
    "Hi Bo Li, see you @6pm",
    "\nHi Bo Li, see you @6pm 👩‍🍳\n \n\n  bo@example.com, example.com/menu\n",
  ] as const;
  expect(finishDraft(after([...typed]), [bo])).toEqual({
    richText: "Hi @7, see you @6pm 👩‍🍳\n  bo@example.com, example.com/menu",
    text: "Hi @Bo Li, see you @6pm 👩‍🍳\n  bo@example.com, example.com/menu",
    mentions: [bo],
  });
});

test("the button asks for a name where the caret stands", () => {
  // Position 3 is the edge of the name, not inside it, so the old mention stays whole.
  const draft = askForName(greeting, 3);
  expect(displayedTextOf(draft.parts)).toBe("Hi @Bo Li!");
  expect(queryOf(draft)).toBe("");
  expect(replaceNameWithMentionUserId(mention(draft, bo).parts)).toBe("Hi @7@7!");
});
