import { firstNameOf } from "../../world/social/people";
import type { Feature, Notice } from "../feature";

export const network: Feature = {
  notices(world, _app, userId) {
    const { connections, requests } = world.network;
    const notices: Notice[] = [];

    const request = requests.find(({ toUserId }) => toUserId === userId);
    if (request) {
      notices.push({
        name: "Connection request",
        text: `${firstNameOf(world, request.fromUserId)} wants to connect with you.`,
        data: { type: "CONNECTION_REQUEST_RECEIVED" },
      });
    }

    const friend = connections.find((pair) => pair.includes(userId))?.find((id) => id !== userId);
    if (friend) {
      notices.push({
        name: "New connection",
        text: `You and ${firstNameOf(world, friend)} are now connected.`,
        data: { type: "CONNECTION_REQUEST_ACCEPTED", toUserId: String(friend) },
      });
    }

    const channel = world.chats.channels.find(({ userIds }) => userIds.includes(userId));
    const message = channel?.messages.findLast(({ author }) => author !== String(userId));
    if (channel && message) {
      notices.push({
        name: "Message",
        text: `${firstNameOf(world, message.author)}: ${message.body}`,
        data: {
          twi_message_type: "twilio.conversations.new_message",
          twi_body: message.body,
          channel_sid: channel.sid,
        },
      });
    }
    return notices;
  },

  links: () => ["connections?tab=1", "invite"],
};
