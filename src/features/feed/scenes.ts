import { placeholder } from "#/navigation/Placeholder";
import { FeedPostDetailScene } from "./detail/FeedPostDetailScene";

/** The community feed. */
export const feed = {
  FeedScene: placeholder("FeedScene"),
  FeedDetailScene: placeholder("FeedDetailScene"),
  FeedPostDetailScene: () => FeedPostDetailScene,
  FeedReactionDetailScene: placeholder("FeedReactionDetailScene"),
  FeedNotificationScene: placeholder("FeedNotificationScene"),
};
