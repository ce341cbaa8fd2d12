/*
 * Checks with a real store that liking one of three posts draws only that post's cell again.
 * PostMedia is replaced by a stand that notes the id of each post it draws, so the notes show
 * which cells rendered. The first render is noted and cleared before the like is dispatched.
 */
import { act, render } from "@testing-library/react-native";
import { Provider } from "react-redux";
import type { FeedLike, FeedPost } from "#/domain/records/feed";
import { useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { getPosts } from "#/state/social/feed/selectors";
import { createAppStore } from "#/state/store";
import { FeedPostCell } from "./FeedPostCell";

/**
 * The name must begin with "mock": Jest lifts jest.mock above the imports and lets its factory use
 * outer variables only with that prefix.
 */
const mockDrawn: string[] = [];
jest.mock("./PostMedia", () => ({
  PostMedia({ post }: { post: FeedPost }) {
    mockDrawn.push(post.id);
    return null;
  },
}));

const post = (id: string) =>
  ({ id, time: "2026-01-01", actor: { id: "1" }, object: { data: { text: id } } }) as FeedPost;
/**
 * Made once, outside List. An arrow function written inside it would be a new prop on each render
 * and would get past memo, so all three cells would draw again.
 */
const ignore = () => {};
const cell = { belongsTo: "timeline", isUnableToComment: false } as const;

const List = () =>
  useWorkerState(({ feed }) => getPosts(feed)).map((one) => (
    <FeedPostCell key={one.id} post={one} {...cell} onOpen={ignore} onPressUrl={ignore} />
  ));

test("a like draws only its own post again", async () => {
  const store = createAppStore();
  const results = ["a", "b", "c"].map(post);
  store.dispatch(
    FeedActions.getStreamFeed.success({ response: { results }, payload: { limit: 10, offset: 0 } }),
  );
  await render(
    <Provider store={store}>
      <List />
    </Provider>,
  );
  // splice(0) returns the notes and empties the array in one go, so the last check sees only what
  // was drawn after the like.
  expect(mockDrawn.splice(0)).toEqual(["a", "b", "c"]);
  const like = { id: "like", activity_id: "b", user_id: "1" } as FeedLike;
  await act(async () => {
    store.dispatch(FeedActions.addPostLike.success({ response: like, payload: undefined }));
  });
  expect(mockDrawn).toEqual(["b"]);
});
