import { ERROR_MESSAGES } from "#/domain/constants/feed";
import { utc } from "#/domain/feed/timeAgo";
import type { FeedComment, FeedMention, FeedPhoto, FeedPost } from "#/domain/records/feed";
import { at, HOUR } from "#/domain/time/instant";
import type { Photo } from "#/platform/photos/photo";
import { type ApiResult, isSuccess } from "../../api/call";
import { describeFailure } from "../../api/exchange";
import { carryOut, type Lookup, whether } from "../../carryOut";
import type { Thunk } from "../../dispatch";
import { type PhotoUploader, storedAt } from "../../photos";
import { FeedActions } from "./feed";
import type { DeletedPost, NewPost } from "./posts";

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

/** The same may have been written before. Phones can be wrong about the time. */
const isNew = (time: string | null | undefined) =>
  Math.abs(at(utc(time ?? "")) - Date.now()) < HOUR;

const isPosted =
  (
    { feedGroup, feedName, richText, images }: NewPost,
    userId: number,
    known: Record<string, unknown>,
  ): Lookup =>
  async (dispatch) => {
    const isThis = ({ id, actor, time, object: { data } }: FeedPost) =>
      !(id in known) &&
      String(actor.id) === String(userId) &&
      isNew(time) &&
      (data?.richText ?? "") === richText &&
      data?.attachments?.images?.[0]?.photoUrl === images[0]?.photoUrl;
    const group = await dispatch(FeedActions.getFeedDetails(feedGroup, feedName));
    const authToken = isSuccess(group) && group.response.readToken;
    if (!authToken) return undefined;
    const page = { authToken, feedGroup, feedName, userId, limit: 10 };
    return dispatch(
      whether(FeedActions.getGroupPosts(page), ({ results = [] }) => results.some(isThis)),
    );
  };

/** `known` are the posts that stood there before, by id. */
export const sendPost = (post: NewPost, userId: number, known: Record<string, unknown>) =>
  carryOut(FeedActions.addFeedPost(post), isPosted(post, userId, known));

export const deletePost = (post: DeletedPost) =>
  carryOut(FeedActions.deleteFeedPost(post), async (dispatch) => {
    const found = await dispatch(FeedActions.getFeedPost(post.postId));
    if (isSuccess(found)) return false;
    return found.error === ERROR_MESSAGES.NOT_FOUND || undefined;
  });

/** A text in the forms in which it is sent. */
export type Written = { text: string; richText: string; mentions: FeedMention[] };

type NewComment = Written & { postId: string; userId: number };

/** `known` are the comments that stood there before. */
export const sendComment = (
  { postId, userId, text, richText, mentions }: NewComment,
  known: readonly string[],
) =>
  carryOut(
    FeedActions.addPostComment(postId, text, userId, richText, mentions),
    async (dispatch) => {
      const newest = await dispatch(FeedActions.findComments({ activity_id: postId, limit: 10 }));
      if (!isSuccess(newest)) return undefined;
      const response = newest.response.results?.find(
        ({ id, user_id, data, created_at }) =>
          !known.includes(id) &&
          String(user_id) === String(userId) &&
          data.richText === richText &&
          isNew(created_at),
      );
      if (response) dispatch(FeedActions.addPostComment.success({ response, payload: undefined }));
      return response !== undefined;
    },
    `comment on ${postId}`,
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
