import { placeholder } from "#/navigation/Placeholder";

/** Chat and the professional network, in both apps. */
export const social = {
  ChatInboxScene: placeholder("ChatInboxScene"),
  ChatChannelScene: placeholder("ChatChannelScene"),
  ProfileShiftListScene: placeholder("ProfileShiftListScene"),
  NetworkScene: placeholder("NetworkScene"),
  ConnectionInboxListScene: placeholder("ConnectionInboxListScene"),
  ConnectionsInboxScene: placeholder("ConnectionsInboxScene"),
  ConnectionsSearchScene: placeholder("ConnectionsSearchScene"),
  GigConnectionsScene: placeholder("GigConnectionsScene"),
  ReferralsScene: placeholder("ReferralsScene"),
};
