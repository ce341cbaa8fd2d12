import type { FlashListRef } from "@shopify/flash-list";
import { useRef } from "react";
import type { HeldPost } from "#/state/social/feed/FeedState";
import type { FeedPages } from "./useFeedPages";

/** Whoever has posted wants to see it, however far down they were. Give `list` to the `FeedFlatList`. */
export function useShowNewest({ reload }: FeedPages) {
  const list = useRef<FlashListRef<HeldPost>>(null);
  async function showNewest() {
    await reload();
    list.current?.scrollToTop({ animated: true });
  }
  return { list, showNewest };
}
