/*
 * Lists the feed's reports as functions in two groups, screens and events. All of them go through
 * the `screen` and `track` that `withPrefix` returns for "Feed ", so the names below are written
 * without that word. `onEvent` passes on what it is given and `onBareEvent` sends a name alone,
 * while impressions and profile presses pick their fields.
 */
import type { Facts } from "#/platform/services/messages";
import { withPrefix } from "./withPrefix";

const { screen, track } = withPrefix("Feed ");

type Id = number | string | null | undefined;

/** As the other reports name a post: `foreignId` is what was posted. */
type PostImpression = { postId: Id; foreignId: string; postSerializedKey: string };

type ProfilePress = {
  /** Unknown for a mention. */
  postId?: Id;
  foreignId: string;
  userIdProfileNavigatedTo: Id;
  fromMention: boolean;
};

/**
 * `id` may be missing, so `feedGroup` and `feedName` are what is sure to name the group.
 */
type Group = { id: Id; feedGroup: string; feedName: string };

/**
 * The type is fixed when the table is built: `onEvent<Group>` holds callers to those three fields,
 * while a plain `onEvent` accepts any `Facts`.
 */
const onEvent =
  <Properties extends Facts>(event: string) =>
  (properties: Properties) =>
    track(event, properties);
/**
 * Drops whatever it is called with, so a press or scroll event handed to it stays out of the
 * report.
 */
const onBareEvent = (event: string) => () => track(event);

/** The community feed. */
export const feedAnalytics = {
  analyticsScreen: {
    feedHome: () => screen("Home Scene"),
    // The post has to be known here, while the link screen below also accepts a missing id.
    feedPostDetail: (postId: string) => screen("Post Detail Scene", { postId }),
    feedPostLinkWebview: (postId: Id) => screen("Post Link Webview Scene", { postId }),
    groupsTab: () => screen("Groups Tab"),
    groupsSurvey: () => screen("Groups Survey"),
    notificationInterface: (notificationCount: number) =>
      screen("Notification Interface", { notificationCount }),
  },

  analyticsTrack: {
    feedPostCreated: onEvent("Post Created"),
    feedPostDeleted: onEvent("Post Deleted"),
    createPostCTAPressed: onEvent("Create Post CTA Pressed"),
    feedPostFormExited: onEvent("Exit Post Form Editor"),
    feedPostLiked: onEvent("Post Liked"),
    feedPostUnLiked: onEvent("Post UnLiked"),
    feedPostCommented: onEvent("Post Commented"),
    feedPostCommentEdited: onEvent("Comment Edited"),
    feedPostCommentDeleted: onEvent("Comment Deleted"),
    feedPostCommentBarSelected: onEvent("Comment Bar Selected"),
    // Only these three fields are sent, even if the caller passes a larger object. The key has to
    // come ready-made from the caller.
    feedPostImpression: ({ postId, foreignId, postSerializedKey }: PostImpression) =>
      track("Post Impression", { postId, foreignId, postSerializedKey }),
    feedPostProfilePressed: (press: ProfilePress) => {
      // Picked by name for the same reason. For a mention `postId` may be undefined and is passed
      // on as such.
      const { postId, foreignId, userIdProfileNavigatedTo, fromMention } = press;
      track("Post Profile Pressed", { postId, foreignId, userIdProfileNavigatedTo, fromMention });
    },
    feedPostContentClicked: onEvent("Content Clicked"),
    groupViewed: onEvent<Group & { viewedFrom: "timeline" | "MyGroups" }>("Group Viewed"),
    groupJoined: onEvent<Group & { joinedFrom: "Explore Groups" | "Preview" }>("Group Joined"),
    groupLeft: onEvent<Group>("Group Left"),
    groupPreviewed: onEvent<Group>("Group Previewed"),
    closedGroupModalOpened: onEvent<Group>("Closed Group Modal Opened"),
    closedGroupModalClosed: onEvent<Group & { isQualified: boolean }>("Closed Group Modal Closed"),
    closedGroupModalMeTabLinkPressed: onEvent<Group>("Closed Group Modal Me Tab Link Pressed"),
    groupPageScrolled: onEvent<Group>("Group Page Scrolled"),
    recommendedGroupsListScrolled: onBareEvent("Recommended Groups List Scrolled"),
    groupsTabScrolled: onBareEvent("Groups Tab Scrolled"),
    branchLinkPressed: onEvent("Branch Link Pressed"),
    feedMentionsIconPressed: onBareEvent("Mentions Icon Pressed"),
    feedMentionDropdownPressed: onBareEvent("Mentions Dropdown Pressed"),
    notificationProfilePressed: onBareEvent("Notification Profile Pressed"),
    notificationPressed: onBareEvent("Notification Pressed"),
    notificationInterfaceScrolled: onBareEvent("Notification Interface Scrolled"),
  },
};
