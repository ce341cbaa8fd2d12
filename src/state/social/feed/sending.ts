import { ERROR_MESSAGES } from "#/domain/constants/feed";
import type { FeedComment, FeedMention, FeedPhoto, FeedPost } from "#/domain/records/feed";
import type { FeedPage } from "#/platform/network/feed";
import type { Photo } from "#/platform/photos/photo";
import { strings } from "#/strings/tableB";
import { type ApiResult, isAnswer, isSuccess } from "../../api/call";
import { describeFailure } from "../../api/exchange";
import { carryOut } from "../../carryOut";
import { createOnce } from "../../createOnce";
import type { Thunk } from "../../dispatch";
import { type PhotoUploader, storedAt } from "../../photos";
import type { FeedState } from "./FeedState";
import { FeedActions } from "./feed";
import type { DeletedPost, GroupPage, NewPost } from "./posts";

/**
 * What members write, change and delete. When the answer gets lost, the feed tells whether it was done,
 * and then the store learns of it as from the answer.
 */

/** Uploads the photo of a post, and gives its record. */
export const uploadPostPhoto =
  (uploader: PhotoUploader, { uri, ...facts }: Photo): Thunk<Promise<ApiResult<FeedPhoto>>> =>
  async (dispatch) => {
    const upload = await dispatch(FeedActions.uploadFeedPhoto(uploader, uri));
    if (!isSuccess(upload)) return upload;
    const photoUrl = storedAt(upload.response);
    return photoUrl
      ? { ...upload, response: { ...facts, photoUrl } }
      : FeedActions.uploadFeedPhoto.failure(describeFailure(upload));
  };

type Group = Pick<NewPost, "feedGroup" | "feedName">;

/** The newest posts of a group, for the eye or just to look something up. */
const readPosts =
  (
    read: (page: GroupPage) => Thunk<Promise<ApiResult<FeedPage<FeedPost>>>>,
    { feedGroup, feedName }: Group,
    userId: number,
  ): Thunk<Promise<ApiResult<FeedPost[]>>> =>
  async (dispatch) => {
    const group = await dispatch(FeedActions.getFeedDetails(feedGroup, feedName));
    if (!isSuccess(group)) return group;
    const authToken = group.response.readToken ?? "";
    const found = await dispatch(read({ authToken, feedGroup, feedName, userId, limit: 10 }));
    // Our own servers have just answered, so a post can reach them, whatever keeps the hosted feed away.
    if (!isSuccess(found)) return { ...found, error: strings.something_went_wrong };
    return { ...found, response: found.response.results ?? [] };
  };

/** Brings the newest posts of a group in sight. */
export const readGroup = (group: Group, userId: number) =>
  readPosts(FeedActions.getGroupPosts, group, userId);

/** That the servers took it is enough: the group may show it later, and nothing needs its id. */
const publish =
  (post: NewPost): Thunk<Promise<ApiResult<{ id: string }>>> =>
  async (dispatch) => {
    const result = await dispatch(FeedActions.addFeedPost(post));
    return isSuccess(result) ? { ...result, response: { id: "new" } } : result;
  };

type Sending = {
  userId: number;
  /** That of the phone. Each upload gives the photo another address. */
  photoUri?: string;
  /** Shows it in the timeline, when no answer has come. */
  onFound: () => void;
};

export const sendPost =
  (post: NewPost, { userId, photoUri, onFound }: Sending): Thunk<Promise<ApiResult>> =>
  (dispatch) =>
    dispatch(
      createOnce({
        request: publish(post),
        list: readPosts(FeedActions.findGroupPosts, post, userId),
        read: (answer): (Pick<FeedPost, "id"> & Partial<FeedPost>)[] => [answer].flat(),
        isSame: ({ actor, object }) =>
          String(actor?.id) === String(userId) &&
          (object?.data?.richText ?? "") === post.richText &&
          object?.data?.attachments?.images?.[0]?.photoUrl === post.images[0]?.photoUrl,
        onFound() {
          dispatch(readGroup(post, userId));
          onFound();
        },
        about: "post",
        isOneOfMany: true,
        wanted: { ...post, images: photoUri },
      }),
    );

export const deletePost = (post: DeletedPost) =>
  carryOut(FeedActions.deleteFeedPost(post), async (dispatch) => {
    const found = await dispatch(FeedActions.getFeedPost(post.postId));
    if (!isAnswer(found)) return undefined;
    return !isSuccess(found) && found.error === ERROR_MESSAGES.NOT_FOUND;
  });

/** A text in the forms in which it is sent. */
export type Written = { text: string; richText: string; mentions: FeedMention[] };

type NewComment = Written & { postId: string; userId: number };
type FeedOwner = { feed: FeedState };

export const sendComment =
  ({
    postId,
    userId,
    text,
    richText,
    mentions,
  }: NewComment): Thunk<Promise<ApiResult>, FeedOwner> =>
  (dispatch, getState) =>
    dispatch(
      createOnce({
        request: FeedActions.addPostComment(postId, text, userId, richText, mentions),
        list: FeedActions.findComments({ activity_id: postId, limit: 10 }),
        read: (answer): FeedComment[] => ("id" in answer ? [answer] : (answer.results ?? [])),
        isSame: ({ user_id, data }) =>
          String(user_id) === String(userId) && data.richText === richText,
        onFound(response) {
          // It may have come with a refresh.
          if (getState().feed.postById[postId]?.commentIds?.includes(response.id)) return;
          dispatch(FeedActions.addPostComment.success({ response, payload: undefined }));
        },
        about: `comment on ${postId}`,
        isOneOfMany: true,
        wanted: richText,
      }),
    );

/** The comment as the service has it. */
const findComment =
  ({ id, activity_id }: FeedComment): Thunk<Promise<{ comment?: FeedComment } | undefined>> =>
  async (dispatch) => {
    const from = await dispatch(FeedActions.findComments({ activity_id, id_gte: id, limit: 1 }));
    if (!isSuccess(from)) return undefined;
    return { comment: from.response.results?.find((one) => one.id === id) };
  };

export const changeComment = (comment: FeedComment, { text, richText, mentions }: Written) =>
  carryOut(
    FeedActions.updatePostComment(comment.id, text, richText, mentions),
    async (dispatch) => {
      const found = await dispatch(findComment(comment));
      if (found?.comment?.data.richText !== richText) return found && false;
      const response = found.comment;
      dispatch(FeedActions.updatePostComment.success({ response, payload: undefined }));
      return true;
    },
    `comment ${comment.id}`,
  );

export const deleteComment = (comment: FeedComment) => {
  const payload = { commentId: comment.id, postId: comment.activity_id };
  return carryOut(
    FeedActions.removePostComment(payload.commentId, payload.postId),
    async (dispatch) => {
      const found = await dispatch(findComment(comment));
      if (!found || found.comment) return found && false;
      dispatch(FeedActions.removePostComment.success({ response: undefined, payload }));
      return true;
    },
    `comment ${comment.id}`,
  );
};
