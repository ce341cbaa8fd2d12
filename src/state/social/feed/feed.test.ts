/*
 * Runs the feed reducer over chains of ready-made success actions and checks the state that
 * results, without any service. Small builders make posts, comments, groups and the actions that
 * carry them, and `after` applies these in order from the initial state. The cases cover paging
 * the timeline, moving the newer-comment cursor, and groups changing between the recommended ones
 * and the member's own.
 */
import { COMMENT_FETCH_DIRECTION } from "#/domain/constants/feed";
import type { FeedComment, FeedGroup, FeedPost } from "#/domain/records/feed";
import { FEED_REDUCER_SHARED_INITIAL_STATE, type FeedState } from "./FeedState";
import { FeedActions, feed } from "./feed";

const { OLD, NEW } = COMMENT_FETCH_DIRECTION;

type Step = Parameters<typeof feed>[1];
const after = (...steps: Step[]) =>
  steps.reduce((state: FeedState, step) => feed(state, step), FEED_REDUCER_SHARED_INITIAL_STATE);

/**
 * `more` is spread last, so a test can replace the actor or the object. The cast lets malformed
 * posts through on purpose.
 */
const post = (id: string, more: object = {}) =>
  ({ id, actor: { id: "1" }, object: { data: { text: "Hi" } }, ...more }) as FeedPost;
const withText = (text: string) => ({ object: { data: { text } } });
const posts = (offset: number, ...results: FeedPost[]) =>
  FeedActions.getStreamFeed.success({ response: { results }, payload: { limit: 10, offset } });

test("a page of the timeline holds what may be shown, and only an empty one is the last", () => {
  const first = posts(0, post("a"), post("b"));
  // "b" comes a second time and must stay single. The length limit goes by visible characters:
  // 2501 letters are too many, while 2500 family emoji pass although they take 20000 UTF-16 units.
  // A post without text is fine, but rich text that is a number, a null object or an actor that is
  // a bare string hides it.
  const hidden = posts(
    10,
    post("b"),
    post("deleted", { deleted_at: "2026-01-01" }),
    post("long", withText("x".repeat(2501))),
    post("emoji", withText("👩‍👩‍👧".repeat(2500))),
    post("photo", { object: { data: {} } }),
    post("number", { object: { data: { text: "Hi", richText: 5 } } }),
    post("nothing", { object: null }),
    post("nobody", { actor: "SU:123" }),
  );
  const state = after(first, hidden, posts(20, post("gone", { deleted_at: "2026-01-01" })));
  // The offset is that of the last page plus its limit, 20 + 10, however few posts were shown.
  // That page held one deleted post, so it wasn't empty and doesn't end the list.
  expect(state).toMatchObject({
    postAllIds: ["a", "b", "emoji", "photo"],
    postOffset: 30,
    allPostsFetched: false,
  });
  expect(feed(state, posts(30)).allPostsFetched).toBe(true);
  // A page at offset 0 replaces the list instead of adding to it.
  expect(feed(state, posts(0, post("c"))).postAllIds).toEqual(["c"]);
});

test("a page that was asked for before a refresh leaves no gap", () => {
  // The refresh at the end leaves just "c" and sets the next offset back to 10.
  const state = after(posts(0, post("a")), posts(10, post("b")), posts(0, post("c")));
  // Offset 20 doesn't join on to 10, so the page is ignored. The one at 10 below fits and is
  // added.
  expect(feed(state, posts(20, post("z"))).postAllIds).toEqual(["c"]);
  expect(feed(state, posts(10, post("a"))).postAllIds).toEqual(["c", "a"]);
});

/** Those with later letters were written later. */
const comment = (id: string) => {
  // The place of the letter becomes the second: "c" is written at 00:00:02. Only a to f give a
  // valid date.
  const created_at = `2026-01-01T00:00:0${"abcdef".indexOf(id)}Z`;
  return {
    id,
    activity_id: "post",
    user_id: "1",
    data: { text: "Yes" },
    created_at,
  } as FeedComment;
};
/**
 * Each letter of `ids` becomes one comment, in the order given. An empty `next` stands for the
 * last page.
 */
const comments = (direction: typeof OLD | typeof NEW, cursor: string, ids: string, next = "more") =>
  FeedActions.getPostComments.success({
    response: { results: [...ids].map((id) => comment(id)), next },
    payload: { postId: "post", cursor, direction, isOpening: false },
  });
const deleted = (commentId: string) =>
  FeedActions.removePostComment.success({
    response: undefined,
    payload: { commentId, postId: "post" },
  });
const written = (id: string) =>
  FeedActions.addPostComment.success({ response: comment(id), payload: undefined });

// Each row gives a name, the steps, the ids expected on show, the newer cursor and whether the end
// is reached. In the row with one's own comment, writing "d" leaves the cursor at "b"; the page
// from there puts "c" before "d" by date and doesn't repeat "d". When nothing is left, cursor and
// end are both cleared, so they read as undefined.
test.each<[string, Step[], string, string | undefined, boolean | undefined]>([
  ["a page that goes on", [comments(NEW, "", "abc")], "abc", "c", false],
  ["the end", [comments(NEW, "", "abc", "")], "abc", "c", true],
  ["only the cursor again", [comments(NEW, "", "abc"), comments(NEW, "c", "c")], "abc", "c", true],
  [
    "a comment of one's own, which a later page brings again",
    [comments(NEW, "", "ab"), written("d"), comments(NEW, "b", "bcd", "")],
    "abcd",
    "d",
    true,
  ],
  [
    "a cursor that somebody deleted",
    [comments(NEW, "", "abc"), comments(NEW, "c", "de"), comments(NEW, "b", "bde")],
    "abde",
    "e",
    false,
  ],
  [
    "a cursor that the member deleted",
    [comments(NEW, "", "abc"), deleted("c"), comments(NEW, "b", "bde")],
    "abde",
    "e",
    false,
  ],
  ["no comment left", [comments(NEW, "", "a"), comments(NEW, "a", "")], "", undefined, undefined],
])("newer comments: %s", (_what, steps, ids, cursor, isEnd) => {
  // The post has to be loaded first, or the comment pages would be dropped.
  const state = after(posts(0, post("post")), ...steps);
  expect(state.postById.post?.commentIds?.join("")).toBe(ids);
  expect(state.newerCommentOffsetByPostId.post).toBe(cursor);
  expect(state.newerCommentLimitReachedByPostId.post).toBe(isEnd);
  // The comments survive a refresh of the timeline.
  expect(feed(state, posts(0, post("post"))).postById.post?.commentIds?.join("")).toBe(ids);
});

const group = (feedId: string, privacyType = "open") =>
  ({ feedId, privacyType, displayName: feedId, restrictActivity: false }) as FeedGroup;
const recommended = (offset: number, ...response: FeedGroup[]) =>
  FeedActions.getRecommendedGroups.success({ response, payload: { offset } });
const mine = (offset: number, ...response: FeedGroup[]) =>
  FeedActions.getMyGroups.success({ response, payload: { offset } });

test("a group moves between the recommended ones and the member's own", () => {
  const payload = { feedId: "b" };
  const before = after(
    mine(0, group("x")),
    recommended(0, group("c", "closed"), group("b"), group("a")),
  );
  // The answer came as c, b, a, so the reducer sorts recommended groups itself.
  expect(before.recommendedGroupIds).toEqual(["a", "b", "c"]);

  // Joining moves "b" across and shifts both offsets by one: own groups from 1 to 2, recommended
  // ones from 3 to 2.
  const joined = feed(before, FeedActions.joinGroup.success({ response: undefined, payload }));
  expect(joined).toMatchObject({
    myGroupIds: ["b", "x"],
    myGroupsOffset: 2,
    recommendedGroupIds: ["a", "c"],
    recommendedGroupsOffset: 2,
    groupById: { b: { isFollowing: true, followerRestrictActivity: false } },
  });
  // The servers now list "b" as well, and it must not appear twice.
  expect(feed(joined, mine(0, group("b"), group("x"))).myGroupIds).toEqual(["b", "x"]);
  // A refresh of the first page leaves the others.
  const page = [..."bcdef"].map((id) => group(id));
  // Five groups and then one more make an offset of 6, which a refresh of the first five must not
  // lower.
  const all = after(mine(0, ...page), mine(5, group("x")));
  expect(feed(all, mine(0, ...page))).toMatchObject({
    myGroupsOffset: 6,
    allMyGroupsFetched: true,
  });
  // Joining a group that is already one's own must not count it again.
  const again = feed(joined, FeedActions.joinGroup.success({ response: undefined, payload }));
  expect(again.myGroupsOffset).toBe(2);

  // Leaving empties the recommended list and sets its offset to 0, while the group's record stays
  // with `isFollowing` false.
  const left = feed(joined, FeedActions.leaveGroup.success({ response: undefined, payload }));
  expect(left).toMatchObject({
    myGroupIds: ["x"],
    myGroupsOffset: 1,
    recommendedGroupIds: [],
    recommendedGroupsOffset: 0,
    groupById: { b: { isFollowing: false } },
  });
});
