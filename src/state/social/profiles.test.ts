/*
 * Runs lists of search answers through the `user` reducer and checks how many members are held and
 * whether more may come. The start of a search is never reduced here, so `asked` stays null and
 * the late page is turned away by `search` alone.
 */
import { UserActions, user } from "./profiles";

/**
 * Both ends count: `members(10, 19)` makes ten, the first of which repeats the last of `members(1,
 * 10)`.
 */
const members = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => ({ id: from + i, firstName: "", lastName: "" }));

const found = (name: string, offset: number, data: ReturnType<typeof members>) =>
  UserActions.searchUsers.success({
    response: { count: 25, data },
    payload: { name, businessName: "", limit: 10, offset },
  });

test.each<[string, ReturnType<typeof found>[], { ids: number; more: boolean }]>([
  ["a full page", [found("a", 0, members(1, 10))], { ids: 10, more: true }],
  ["a short page", [found("a", 0, members(1, 7))], { ids: 7, more: false }],
  [
    "a next page that repeats a member",
    [found("a", 0, members(1, 10)), found("a", 10, members(10, 19))],
    { ids: 19, more: false },
  ],
  [
    "a new search",
    [found("a", 0, members(1, 10)), found("b", 0, members(21, 23))],
    { ids: 3, more: false },
  ],
  [
    "a late page of the search before",
    [
      found("a", 0, members(1, 10)),
      found("b", 0, members(21, 30)),
      found("a", 10, members(11, 20)),
    ],
    { ids: 10, more: true },
  ],
])("the member search: %s", (_what, answers, { ids, more }) => {
  const state = answers.reduce(user, undefined);
  expect(state?.connectionUsers).toHaveLength(ids);
  expect(state?.showMoreConnectionUsers).toBe(more);
});
