/*
 * Gathers the scenes of chat and the network into one table by name. Each entry is a function that
 * returns the component, not the component itself, so whoever uses the table must call the entry
 * and then draw what it returns. The imported component is thus looked up on that call and not
 * when the table is built.
 */
import { ChatChannelScene } from "./chat/conversation/ChatChannelScene";
import { ChatInboxScene } from "./chat/inbox/ChatInboxScene";
import { ProfileShiftListScene } from "./chat/shifts/ProfileShiftListScene";
import { GigConnectionsScene } from "./gig/GigConnectionsScene";
import { ConnectionInboxListScene } from "./network/ConnectionInboxListScene";
import { ConnectionsInboxScene } from "./network/ConnectionsInboxScene";
import { NetworkScene } from "./network/NetworkScene";
import { ReferralsScene } from "./referrals/ReferralsScene";
import { ConnectionsSearchScene } from "./search/ConnectionsSearchScene";

/** Chat and the professional network, in both apps. */
export const social = {
  ChatInboxScene: () => ChatInboxScene,
  ChatChannelScene: () => ChatChannelScene,
  ProfileShiftListScene: () => ProfileShiftListScene,
  NetworkScene: () => NetworkScene,
  ConnectionInboxListScene: () => ConnectionInboxListScene,
  ConnectionsInboxScene: () => ConnectionsInboxScene,
  ConnectionsSearchScene: () => ConnectionsSearchScene,
  GigConnectionsScene: () => GigConnectionsScene,
  ReferralsScene: () => ReferralsScene,
};
