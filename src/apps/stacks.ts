import type { Routes, Stack } from "#/navigation/tree";
import { DrawingGuard } from "./DrawingGuard";
import { profile, social } from "./scenes/scenes";

/** Stacks that both apps mount. */

/** One conversation, and what its screens open. What they say of a shift is for each app to show. */
export const chatStack = (shifts: Routes): Stack => ({
  kind: "stack",
  initial: "ChatChannel",
  opensAlone: true,
  routes: {
    ChatChannel: social.ChatChannelScene,
    ProfileShiftList: social.ProfileShiftListScene,
    KelvoProfile: profile.KelvoProfileScene,
    ConnectionList: profile.ConnectionListScene,
    OrgUserProfile: profile.OrgUserProfileScene,
    ...shifts,
  },
});

/** A tab that can't be drawn leaves the others as they are. */
export const guarded = (tab: Stack): Stack => ({ ...tab, frame: () => DrawingGuard });

export const isAtFirstScreen = (open: string[]) => open.length <= 1;

export const inboxTabStack = (chat: Stack): Stack => ({
  kind: "stack",
  initial: "ChatInbox",
  showsTabBar: isAtFirstScreen,
  routes: {
    ChatInbox: social.ChatInboxScene,
    ChatChannel: chat,
  },
});
