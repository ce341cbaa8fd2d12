import { calendar } from "#/features/calendar/scenes";
import { gigs } from "#/features/gigs/scenes";
import { profile } from "#/features/profile/scenes";
import { social } from "#/features/social/scenes";
import type { Stack } from "#/navigation/tree";

/** Stacks that both apps mount. */

/** One conversation, and what its screens open. */
export const ChatStack: Stack = {
  kind: "stack",
  initial: "ChatChannel",
  opensAlone: true,
  routes: {
    ChatChannel: social.ChatChannelScene,
    ProfileShiftList: social.ProfileShiftListScene,
    GigDetailFromChat: gigs.GigDetailsScene,
    ShiftDetailFromChat: calendar.ShiftDetailsScene,
    KelvoProfile: profile.KelvoProfileScene,
    ConnectionList: profile.ConnectionListScene,
    Map: gigs.MapScene,
    OrgUserProfile: profile.OrgUserProfileScene,
  },
};

export const isAtFirstScreen = (open: string[]) => open.length <= 1;

export const InboxTabStack: Stack = {
  kind: "stack",
  initial: "ChatInbox",
  showsTabBar: isAtFirstScreen,
  routes: {
    ChatInbox: social.ChatInboxScene,
    ChatChannel: ChatStack,
  },
};
