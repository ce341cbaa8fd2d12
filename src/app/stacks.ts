import type { Stack } from "#/navigation/tree";
import { placeholder } from "./Placeholder";

/** Stacks that both apps mount. */

/** One conversation, and what its screens open. */
export const ChatStack: Stack = {
  kind: "stack",
  initial: "ChatChannel",
  opensAlone: true,
  routes: {
    ChatChannel: placeholder("ChatChannelScene"),
    ProfileShiftList: placeholder("ProfileShiftListScene"),
    GigDetailFromChat: placeholder("GigDetailsScene"),
    ShiftDetailFromChat: placeholder("ShiftDetailsScene"),
    KelvoProfile: placeholder("KelvoProfileScene"),
    ConnectionList: placeholder("ConnectionListScene"),
    Map: placeholder("MapScene"),
    OrgUserProfile: placeholder("OrgUserProfileScene"),
  },
};

export const isAtFirstScreen = (open: string[]) => open.length <= 1;

export const InboxTabStack: Stack = {
  kind: "stack",
  initial: "ChatInbox",
  showsTabBar: isAtFirstScreen,
  routes: {
    ChatInbox: placeholder("ChatInboxScene"),
    ChatChannel: ChatStack,
  },
};
