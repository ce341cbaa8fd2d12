/*
 * Checks how a group of activities is read into one notification and worded. `told` builds a group
 * with one activity around a shared actor and object. Each readable case runs twice, with these
 * two as records and as JSON text, and both readings must tell the same.
 */
import type { FeedNotificationGroup } from "../records/feed";
import { deedOf, othersOf, quoteOf, readNotification } from "./notifications";

const actor = { id: 7, firstName: "Ann", photoUrl: "ann.jpg" };
const object = {
  displayName: "Everyone",
  postText: "Great shift",
  commentText: "x".repeat(70),
  target: "public:everyone",
  postId: "1",
};

/**
 * `more` is spread last, so a test can replace the actor or the object.
 */
const told = (verb: string, actor_count: number, more: object = {}) =>
  ({
    id: "one",
    actor_count,
    updated_at: "2026-01-01T00:00:00Z",
    activities: [{ verb, actor, object, ...more }],
  }) as FeedNotificationGroup;

test.each([
  [told("like", 1), "", "liked your post in", "Great shift"],
  [told("like", 2), "1 other", "liked your post in", "Great shift"],
  [told("comment", 3), "2 others", "commented on your post in", `${"x".repeat(65)}...`],
  [told("post_mention", 15), "14+ others", "mentioned you in a post in", "Great shift"],
  [told("wave", 1), "", "", "Great shift"],
])("what happened is told in one sentence", (group, others, deed, quote) => {
  const asJson = told(group.activities[0]?.verb ?? "", group.actor_count, {
    actor: JSON.stringify(actor),
    object: JSON.stringify(object),
  });
  for (const news of [readNotification(group), readNotification(asJson)]) {
    if (!news) throw new Error("It can be read.");
    expect([othersOf(news), deedOf(news), quoteOf(news)]).toEqual([others, deed, quote]);
    expect(news).toMatchObject({ actor, photoUrls: ["ann.jpg"] });
  }
});

test("one that can't be read is left out", () => {
  // "{" makes the parser throw, while "null" parses well but yields no object with a `postId`.
  // Either way no activity is left.
  expect(readNotification(told("like", 1, { actor: "{" }))).toBeNull();
  expect(readNotification(told("like", 1, { object: "null" }))).toBeNull();
  // It has a length like a text but can't be cut like one, so the type is checked while reading.
  const commentText = { length: 500 };
  expect(readNotification(told("comment", 1, { object: { ...object, commentText } }))).toBeNull();
});
