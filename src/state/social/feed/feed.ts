/*
 * Merges the request creators of six feed areas into one object, and builds one reducer from the
 * case handlers of five of them, which all work on the same `FeedState`. `WritingActions` adds
 * requests but registers no cases here.
 */
import { createReducer } from "@reduxjs/toolkit";
import { CommentActions, onComments } from "./comments";
import { FEED_REDUCER_SHARED_INITIAL_STATE } from "./FeedState";
import { GroupActions, onGroups } from "./groups";
import { LikeActions, onLikes } from "./likes";
import { NotificationActions, onNotifications } from "./notifications";
import { onPosts, PostActions } from "./posts";
import { WritingActions } from "./writing";

/** The requests of the community feed. */
export const FeedActions = {
  ...PostActions,
  ...CommentActions,
  ...LikeActions,
  ...GroupActions,
  ...NotificationActions,
  ...WritingActions,
};

export const feed = createReducer(FEED_REDUCER_SHARED_INITIAL_STATE, (on) => {
  onPosts(on);
  onComments(on);
  onLikes(on);
  onGroups(on);
  onNotifications(on);
});
