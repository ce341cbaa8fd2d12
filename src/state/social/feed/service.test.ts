import { waitFor } from "@testing-library/react-native";
import { COMMENT_FETCH_DIRECTION } from "#/domain/constants/feed";
import { connectFeedService } from "#/platform/network/feed";
import { sign } from "../../../../sandbox/feed/tokens";
import { startSandbox } from "../../../../sandbox/inUnitTests";
import { signOut } from "../../signOut";
import { createAppStore } from "../../store";
import { WorkerActions } from "../../worker/actions";
import { FeedClient } from "./FeedClient";
import { FeedActions } from "./feed";

const { OLD, NEW } = COMMENT_FETCH_DIRECTION;
const ana = 101;
/** The post of Ana's with twelve comments. */
const question = "3";

let stop: () => void;
const { dispatch, getState } = createAppStore();
const feed = () => getState().feed;
const texts = (postId: string) =>
  feed().postById[postId]?.commentIds?.map((id) => feed().commentById[id]?.data.text);

beforeAll(async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  stop = await startSandbox();
  await dispatch(WorkerActions.login("ana@example.com", "password"));
  await dispatch(FeedClient.initialize());
});
afterAll(async () => {
  await dispatch(signOut());
  stop();
});

test("the timeline comes in pages", async () => {
  while (!feed().allPostsFetched) {
    await dispatch(FeedActions.getStreamFeed(ana, 5, feed().postOffset));
  }
  expect(feed().postAllIds).toEqual(["1", "2", "3", "5", "6", "7", "9", "10", "11", "12", "13"]);
});

test("a post is written, liked, commented on and taken back", async () => {
  const group = { feedGroup: "public", feedName: "everyone" };
  await dispatch(FeedActions.getFeedDetails("public", "everyone"));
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
  expect(await dispatch(FeedActions.getFeedPost(id))).toMatchObject({ error: "200" });
});

test("comments are read from the chosen one on, in both directions", async () => {
  await dispatch(FeedActions.getFeedPost(question));
  const read = (direction: typeof OLD | typeof NEW, isInitial = false, chosen?: string) => {
    const { olderCommentOffsetByPostId: older, newerCommentOffsetByPostId: newer } = feed();
    const cursor = (direction === OLD ? older : newer)[question] ?? "";
    return dispatch(
      FeedActions.getPostComments(question, chosen ?? cursor, 4, direction, isInitial),
    );
  };
  const ids = () => feed().postById[question]?.commentIds?.map(Number);

  await read(OLD, true, "6");
  expect(ids()).toEqual([3, 4, 5, 6]);
  await read(OLD);
  expect(ids()).toEqual([1, 2, 3, 4, 5, 6]);
  expect(feed().olderCommentLimitReachedByPostId[question]).toBe(true);

  await dispatch(FeedActions.addPostComment(question, "Thank you!", ana, "Thank you!", []));
  while (!feed().newerCommentLimitReachedByPostId[question]) await read(NEW);
  expect(ids()?.sort((one, other) => one - other)).toEqual([
    ...Array.from({ length: 12 }, (_, i) => i + 1),
    expect.any(Number),
  ]);
});

test("the count of unseen notifications follows live, until the member signs out", async () => {
  const unseen = () => feed().notificationCount;
  await dispatch(FeedActions.subscribeToNotificationFeed(ana));
  expect(unseen()).toBe(3);
  await dispatch(FeedActions.getNotifications(ana, 10, 0));
  expect(unseen()).toBe(0);

  const grace = await connectFeedService(sign({ user_id: "501" }));
  await grace.addReaction("comment", question, "user_comment:501", { text: "You're welcome" });
  await waitFor(() => expect(unseen()).toBe(1));

  const late = dispatch(FeedActions.getStreamFeed(ana, 10));
  const asked = jest.spyOn(FeedClient.getSharedInstance(), "readFeed");
  await dispatch(signOut());
  expect(await late).toMatchObject({ isOutlived: true });
  expect(feed().postAllIds).toEqual([]);
  await grace.addReaction("like", question, "user_like:501");
  await new Promise((done) => setTimeout(done, 100));
  expect(asked).not.toHaveBeenCalled();
  expect(unseen()).toBe(0);
  expect(await dispatch(FeedActions.getStreamFeed(ana, 10))).toMatchObject({
    error: "The feed is not connected. Please try again.",
  });
});
