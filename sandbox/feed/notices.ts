/*
 * Records what members are to be notified of and signals each change through `feed.tell`.
 */
import type { Notice } from "../world/social/feed";
import type { World } from "../world/world";

type News = Omit<Notice, "at" | "isSeen">;

/** Nobody is told of their own deeds. */
export function notify({ feed }: World, news: News) {
  if (news.userId === news.fromUserId) return;
  feed.notices.push({ ...news, at: new Date().toISOString(), isSeen: false });
  feed.tell(news.userId);
}

export function markSeen({ feed }: World, userId: number) {
  const unseen = feed.notices.filter((notice) => notice.userId === userId && !notice.isSeen);
  for (const notice of unseen) notice.isSeen = true;
  // Without news there is no signal, so reading a seen list again stays quiet.
  if (unseen.length > 0) feed.tell(userId);
}
