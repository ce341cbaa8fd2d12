import type { FlashListRef } from "@shopify/flash-list";
import { useRef } from "react";
import type { HeldPost } from "#/state/social/feed/FeedState";
import { useRenewal } from "#/ui/hooks/useRenewal";
import type { FeedPages } from "./useFeedPages";

/**
 * Whoever has posted wants to see it, however far down they were, and a longer absence brings a new list.
 * Give `list` to the `FeedFlatList`.
 */
export function useShowNewest({ reload }: FeedPages) {
  const list = useRef<FlashListRef<HeldPost>>(null);
  async function showNewest() {
    // The list holds the reader's place while it measures its rows, which would end an animation halfway.
    if (await reload()) list.current?.scrollToTop({ animated: false });
  }
  useRenewal(showNewest);
  return { list, showNewest };
}
