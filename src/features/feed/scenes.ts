import { placeholder } from "#/navigation/Placeholder";

/** The community feed. */
export const feed = {
  FeedScene: placeholder("FeedScene"),
  FeedDetailScene: placeholder("FeedDetailScene"),
  FeedPostDetailScene: placeholder("FeedPostDetailScene"),
  FeedReactionDetailScene: placeholder("FeedReactionDetailScene"),
  FeedNotificationScene: placeholder("FeedNotificationScene"),
};
