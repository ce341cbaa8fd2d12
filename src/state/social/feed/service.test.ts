/*
 * Drives the feed actions of a worker store against a sandbox server and compares the store with
 * the seeded world. One store and one sign-in serve all tests, so what one test writes is there
 * for the next, and the test that signs out has to come last. State is read anew through small
 * functions such as `feed`, since a state taken before a dispatch doesn't show what it changed.
 * Where a second member or a strange server is needed, a test connects a feed service of its own.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { waitFor } from "@testing-library/react-native";
import { COMMENT_FETCH_DIRECTION } from "#/domain/constants/feed";
import { settings } from "#/platform/build/configuration";
import { connectFeedService } from "#/platform/network/feed";
import { sign } from "../../../../sandbox/feed/tokens";
import { startSandbox } from "../../../../sandbox/inUnitTests";
import { createWorld, type Story } from "../../../../sandbox/seeds/createWorld";
import { signOut } from "../../signOut";
import { createAppStore } from "../../store";
import { WorkerActions } from "../../worker/actions";
import { FeedClient } from "./FeedClient";
import { FeedActions } from "./feed";

const { OLD, NEW } = COMMENT_FETCH_DIRECTION;
const ana = 101;
const stories: Story[] = ["feed"];
const { feed: told, members } = createWorld(stories);
const { posts, groups, reactions } = told;
/** The post of Ana's with twelve comments, the oldest first. */
const question = posts.find(({ text }) => text.startsWith("What do you wear"))?.id ?? "";
const answers = reactions.flatMap(({ id, kind, postId }) =>
  kind === "comment" && postId === question ? [Number(id)] : [],
);

let stop: () => void;
const { dispatch, getState } = createAppStore();
const feed = () => getState().feed;
const texts = (postId: string) =>
  feed().postById[postId]?.commentIds?.map((id) => feed().commentById[id]?.data.text);

beforeAll(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  stop = await startSandbox(stories);
  await dispatch(WorkerActions.login("ana@example.com", "password"));
});
afterAll(async () => {
  await dispatch(signOut());
  stop();
});

test("the timeline comes in pages", async () => {
  // Each request starts where the one before left `postOffset`. Eleven posts in pages of five take
  // at least three requests, so the joining of pages is tested too.
  while (!feed().allPostsFetched) {
    await dispatch(FeedActions.getStreamFeed(ana, 5, feed().postOffset));
  }
  const hers = groups.filter(({ memberIds }) => memberIds.includes(ana)).map((one) => one.feedId);
  const expected = posts.filter(({ feedId }) => hers.includes(feedId)).map(({ id }) => id);
  // Without this, an empty list from the seeds would match an empty timeline.
  expect(expected).toHaveLength(11);
  expect(feed().postAllIds).toEqual(expected);
});

test("a post is written, liked, commented on and taken back", async () => {
  const group = { feedGroup: "public", feedName: "everyone" };
  await dispatch(FeedActions.getFeedDetails("public", "everyone"));
  // The token to read the group comes with its details, so these have to be in the store before
  // `readGroup` is called.
  const authToken = feed().groupById["public:everyone"]?.readToken ?? "";
  const readGroup = () =>
    dispatch(FeedActions.getGroupPosts({ ...group, authToken, userId: ana, limit: 10 }));
  const newest = () => {
    const [id = ""] = feed().postIdsByFeedId["public:everyone"] ?? [];
    return feed().postById[id];
  };

  const written = { text: "Hello", richText: "Hello", images: [], mentions: [] };
  await dispatch(FeedActions.addFeedPost({ ...group, ...written }));
  await readGroup();
  const { id = "", foreign_id = "" } = newest() ?? {};
  expect(newest()?.object.data?.text).toBe("Hello");

  await dispatch(FeedActions.addPostLike(id, ana));
  await dispatch(FeedActions.addPostComment(id, "First", ana, "First", []));
  // The group wasn't read again since the comment was sent, so `addPostComment` itself has to
  // bring the new id into the store.
  const [commentId = ""] = newest()?.commentIds ?? [];
  await dispatch(FeedActions.updatePostComment(commentId, "Second", "Second", []));
  await readGroup();
  expect(newest()).toMatchObject({
    reaction_counts: { like: 1, comment: 1 },
    ownLikeIds: [expect.any(String)],
  });
  expect(texts(id)).toEqual(["Second"]);

  await dispatch(FeedActions.removePostLike(newest()?.ownLikeIds?.[0] ?? "", id));
  await dispatch(FeedActions.removePostComment(commentId, id));
  expect(newest()).toMatchObject({ reaction_counts: { like: 0, comment: 0 }, ownLikeIds: [] });

  const post = { ...group, postId: id, postForeignId: foreign_id, userId: ana };
  await dispatch(FeedActions.deleteFeedPost(post));
  // A failed request resolves with its error instead of rejecting, so the result can be matched
  // directly.
  expect(await dispatch(FeedActions.getFeedPost(id))).toMatchObject({
    errorCode: 404,
    error: "200",
  });
});

test("comments are read from the chosen one on, in both directions", async () => {
  await dispatch(FeedActions.getFeedPost(question));
  // Without a `chosen` comment it goes on from the cursor the store keeps for that direction, or
  // from an empty one if there is none.
  const read = (direction: typeof OLD | typeof NEW, isInitial = false, chosen?: string) => {
    const { olderCommentOffsetByPostId: older, newerCommentOffsetByPostId: newer } = feed();
    const cursor = (direction === OLD ? older : newer)[question] ?? "";
    return dispatch(
      FeedActions.getPostComments(question, chosen ?? cursor, 4, direction, isInitial),
    );
  };
  const ids = () => feed().postById[question]?.commentIds?.map(Number);

  // A page includes the chosen comment: four from the sixth back are those at 2 to 5. The next
  // request for four finds just the two at 0 and 1, and so reaches the end.
  await read(OLD, true, String(answers[5]));
  expect(ids()).toEqual(answers.slice(2, 6));
  await read(OLD);
  expect(ids()).toEqual(answers.slice(0, 6));
  expect(feed().olderCommentLimitReachedByPostId[question]).toBe(true);

  await dispatch(FeedActions.addPostComment(question, "Thank you!", ana, "Thank you!", []));
  while (!feed().newerCommentLimitReachedByPostId[question]) await read(NEW);
  // `sort` works on the copy that `map` made, not on the list in the store. The new comment is
  // expected last, as the thirteenth.
  expect(ids()?.sort((one, other) => one - other)).toEqual([...answers, expect.any(Number)]);
});

test("a timeline that was asked for before a like doesn't take it back", async () => {
  const service = await dispatch(FeedClient.getSharedInstance());
  const { readFeed } = service;
  // The real answer is fetched first and held back until the like is in, so it tells of a time
  // before the like.
  const reading = jest.spyOn(service, "readFeed").mockImplementationOnce(async (...asked) => {
    const late = await readFeed(...asked);
    await dispatch(FeedActions.addPostLike(question, ana));
    return late as never;
  });
  await dispatch(FeedActions.getStreamFeed(ana, 10));
  reading.mockRestore();
  expect(feed().postById[question]?.ownLikeIds).toHaveLength(1);
});

test("the page of a guest network is no answer", async () => {
  const network = createServer((_request, response) => response.end("<h1>Welcome</h1>")).listen(0);
  const { port } = network.address() as AddressInfo;
  const { FEED_SERVICE_URL } = settings;
  // The address is changed only while the service connects and put back before the request, so a
  // failed expectation below can't leave the wrong one to the next test.
  settings.FEED_SERVICE_URL = `http://localhost:${port}/`;
  const service = await connectFeedService(sign({ user_id: "101" }));
  settings.FEED_SERVICE_URL = FEED_SERVICE_URL;
  await expect(service.deleteReaction("1")).rejects.toMatchObject({ isUnanswered: true });
  network.close();
});

test("the count of unseen notifications follows live, until the member signs out", async () => {
  const unseen = () => feed().notificationCount;
  await dispatch(FeedActions.subscribeToNotificationFeed(ana));
  expect(unseen()).toBe(3);
  await dispatch(FeedActions.getNotifications(ana, 10, 0));
  expect(unseen()).toBe(0);

  const user_id = String(members[0]?.id);
  const camila = await connectFeedService(sign({ user_id }));
  await camila.addReaction("comment", question, `user_comment:${user_id}`, {
    text: "You're welcome",
  });
  await waitFor(() => expect(unseen()).toBe(1));

  // Not awaited, so that the sign-out overtakes it. Its result is then marked as outlived, and
  // none of its posts may reach the emptied timeline.
  const late = dispatch(FeedActions.getStreamFeed(ana, 10));
  const asked = jest.spyOn(await dispatch(FeedClient.getSharedInstance()), "readFeed");
  await dispatch(signOut());
  expect(await late).toMatchObject({ isOutlived: true });
  expect(feed().postAllIds).toEqual([]);
  await camila.addReaction("like", question, `user_like:${user_id}`);
  // That nothing comes can't be waited for. The pause gives word of the like time to arrive, if
  // the subscription had outlived the sign-out.
  await new Promise((done) => setTimeout(done, 100));
  expect(asked).not.toHaveBeenCalled();
  expect(unseen()).toBe(0);
});
