/*
 * Collects the feed's scenes under their names. Each value is a function that returns the
 * component, so it must be called first and its result rendered, not the function itself.
 */
import { FeedPostDetailScene } from "./detail/FeedPostDetailScene";
import { FeedDetailScene } from "./group/FeedDetailScene";
import { FeedScene } from "./home/FeedScene";
import { FeedReactionDetailScene } from "./likes/FeedReactionDetailScene";
import { FeedNotificationScene } from "./notifications/FeedNotificationScene";

/** The community feed. */
export const feed = {
  FeedScene: () => FeedScene,
  FeedDetailScene: () => FeedDetailScene,
  FeedPostDetailScene: () => FeedPostDetailScene,
  FeedReactionDetailScene: () => FeedReactionDetailScene,
  FeedNotificationScene: () => FeedNotificationScene,
};
