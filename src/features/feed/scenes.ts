import { placeholder } from "#/ui/Placeholder";

/** The community feed. */
export const feed = {
  FeedScene: placeholder("FeedScene"),
  FeedDetailScene: placeholder("FeedDetailScene"),
  FeedPostDetailScene: placeholder("FeedPostDetailScene"),
  FeedReactionDetailScene: placeholder("FeedReactionDetailScene"),
  FeedNotificationScene: placeholder("FeedNotificationScene"),
};
