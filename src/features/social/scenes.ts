import { placeholder } from "#/navigation/Placeholder";
import { GigConnectionsScene } from "./gig/GigConnectionsScene";
import { ConnectionInboxListScene } from "./network/ConnectionInboxListScene";
import { ConnectionsInboxScene } from "./network/ConnectionsInboxScene";
import { NetworkScene } from "./network/NetworkScene";
import { ReferralsScene } from "./referrals/ReferralsScene";
import { ConnectionsSearchScene } from "./search/ConnectionsSearchScene";

/** Chat and the professional network, in both apps. */
export const social = {
  ChatInboxScene: placeholder("ChatInboxScene"),
  ChatChannelScene: placeholder("ChatChannelScene"),
  ProfileShiftListScene: placeholder("ProfileShiftListScene"),
  NetworkScene: () => NetworkScene,
  ConnectionInboxListScene: () => ConnectionInboxListScene,
  ConnectionsInboxScene: () => ConnectionsInboxScene,
  ConnectionsSearchScene: () => ConnectionsSearchScene,
  GigConnectionsScene: () => GigConnectionsScene,
  ReferralsScene: () => ReferralsScene,
};
