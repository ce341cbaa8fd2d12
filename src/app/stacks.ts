/*
 * Defines the conversation stack and the inbox tab that nests it under the same route name,
 * `ChatChannel`. Other tabs can mount `ChatStack` too, so a route added to it becomes reachable
 * from each of them.
 */
import type { Stack } from "#/navigation/tree";
import { calendar, gigs, profile, social } from "./scenes/scenes";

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

/**
 * True for `["ChatInbox"]` and for an empty list, false for `["ChatInbox", "ChatChannel"]`, which
 * hides the tab bar there.
 */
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
