import { useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { receivedAt } from "#/analytics/feedFormats";
import type { FeedId } from "#/domain/records/feed";
import { strings } from "#/strings/tableB";
import { CreatePostIcon } from "#/ui/icons/feed";
import { useFeedExperiments } from "../useFeedExperiments";
import { FeedPostForm } from "./FeedPostForm";

const { createPostCTAPressed, feedPostFormExited } = feedAnalytics.analyticsTrack;

type Props = {
  /** How reports name the screen. */
  scene: "FeedScene" | "FeedDetailScene";
  /** The group of this page. It is chosen already if the member can post there. */
  group?: FeedId;
  /** `target` is the group that the member chose in the end. */
  onPosted: (target: FeedId) => void;
  onGoToGroups?: () => void;
};

/** The round button over a list of posts. It opens the form for another one. */
export function CornerCTA({ scene, onPosted, ...form }: Props) {
  const { feedUGCEnabled } = useFeedExperiments();
  const [isOpen, setIsOpen] = useState(false);
  if (!feedUGCEnabled) return null;

  const report = (track: typeof createPostCTAPressed) =>
    track({ scene, receivedAt: receivedAt(), group: form.group });

  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${strings.whats_on_your_mind}?`}
        onPress={() => {
          setIsOpen(true);
          report(createPostCTAPressed);
        }}
        style={({ pressed }) => [styles.corner, pressed && { opacity: 0.2 }]}
      >
        <CreatePostIcon />
      </Pressable>
      <FeedPostForm
        {...form}
        visible={isOpen}
        onExit={() => {
          setIsOpen(false);
          report(feedPostFormExited);
        }}
        onPosted={(target) => {
          setIsOpen(false);
          onPosted(target);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: "absolute",
    right: 15,
    bottom: 15,
    borderRadius: 28,
    boxShadow: "0 2px 7.5px rgba(0, 0, 0, 0.25)",
  },
});
