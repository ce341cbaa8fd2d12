/*
 * Makes sample notifications and links for one app out of the present state of the world. For
 * notifications it first settles which user they are for, then walks through requests,
 * connections, shifts, chats and the feed, and adds to one growing list. Links need no user, just
 * the app. Nothing in the world is changed.
 */
import { everybody } from "../world/social/people";
import type { World } from "../world/world";

type App = "worker" | "business";

/** A push notification: what the phone shows, and what the app learns from it. */
type Notice = { name: string; text: string; data: Record<string, string> };

const LINK_HOST = "https://link.example.com";

/** Who uses the app now, or else the first who could. */
function userOf({ sessions, workers, orgUsers }: World, app: App): number {
  const client = app === "worker" ? "work-app" : "book-app";
  // Takes the last matching session in the order of the collection, so with several sign-ins the
  // one added last decides.
  const session = [...sessions.values()].findLast((one) => one.client === client);
  // Without a session the first worker or organization user stands in, and 0 if there is none.
  return session?.userId ?? (app === "worker" ? workers : orgUsers)[0]?.id ?? 0;
}

/** A notification of each kind, about what happens in this world. */
export function noticesFor(world: World, app: App): Notice[] {
  const userId = userOf(world, app);
  const people = everybody(world);
  // Gives an empty name for a missing or unknown id, so a text can always be put together.
  const nameOf = (id?: number | null) => people.find((one) => one.id === id)?.firstName ?? "";
  const notices: Notice[] = [];
  // The id comes after the spread, so it would replace one in the data. It counts from the length
  // before the push: the first notice is notice-1, the second notice-2.
  const add = (name: string, text: string, data: Notice["data"]) =>
    notices.push({ name, text, data: { ...data, id: `notice-${notices.length + 1}` } });

  const asker = world.network.requests.find(({ toUserId }) => toUserId === userId)?.fromUserId;
  // Without a request the name of user 501 is used, so this notice is made in any case.
  add("Connection request", `${nameOf(asker ?? 501)} wants to connect with you.`, {
    type: "CONNECTION_REQUEST_RECEIVED",
  });

  // The fallback is a list with one id, so that the search for the other half of a pair works on
  // it too.
  const friend = world.network.connections.find((pair) => pair.includes(userId)) ?? [501];
  const friendId = friend.find((id) => id !== userId);
  add("New connection", `You and ${nameOf(friendId)} are now connected.`, {
    type: "CONNECTION_REQUEST_ACCEPTED",
    toUserId: String(friendId),
  });

  const now = new Date().toISOString();
  // Keeps the order of world.shifts: coming[0] is the first in that list, not necessarily the next
  // to start.
  const coming = world.shifts.filter(({ startsAt, active }) => active && startsAt > now);
  // A default argument also replaces undefined. So when a search below finds no match, the notice
  // is about coming[0] instead, and it is left out just when nothing is coming.
  const addShift = (name: string, lead: string, shift = coming[0]) => {
    if (!shift) return;
    const {
      id,
      startsAt,
      endsAt,
      locationTimezone,
      role,
      roleName = "",
      rate,
      locationName = "",
    } = shift;
    // Numbers are turned into strings because the data of a notice holds nothing but text.
    add(name, `${lead}: ${roleName} at ${locationName}`, {
      shiftId: String(id),
      startsAt,
      endsAt,
      timezone: locationTimezone ?? "",
      role: String(role),
      offerRate: String(rate),
      locationName,
    });
  };
  if (app === "worker") {
    addShift(
      "Gig",
      "New gig",
      coming.find(({ status }) => status === "OPEN"),
    );
    // Somebody holds it, and it isn't this user. An open shift fails on the first half, the user's
    // own on the second.
    const isTaken = ({ acceptedShiftOfferUserId: holder }: (typeof coming)[0]) =>
      Boolean(holder) && holder !== userId;
    addShift("Gig that is gone", "New gig", coming.find(isTaken));
  } else {
    addShift(
      "Shift",
      "Your shift is filled",
      coming.find(({ status }) => status === "FILLED"),
    );
  }

  const channel = world.chats.channels.find(({ userIds }) => userIds.includes(userId));
  // The last message by somebody else, so the user isn't notified of their own. Authors are
  // strings, hence the conversion of the id.
  const message = channel?.messages.findLast(({ author }) => author !== String(userId));
  if (channel && message) {
    // Turned back into a number, since nameOf compares ids strictly and would find nobody for a
    // string.
    add("Message", `${nameOf(Number(message.author))}: ${message.body}`, {
      twi_message_type: "twilio.conversations.new_message",
      twi_body: message.body,
      channel_sid: channel.sid,
    });
  }

  if (app === "worker") {
    const comment = world.feed.reactions.find(({ kind }) => kind === "comment");
    // Without a comment the search is for an undefined id, and the check below then skips the
    // notice.
    const post = world.feed.posts.find(({ id }) => id === comment?.postId);
    if (post && comment) {
      add("Feed", `${nameOf(comment.userId)} commented: ${comment.data.text}`, {
        type: "FEED_NOTIFICATION",
        targetFeed: post.feedId,
        activityId: post.id,
        commentId: comment.id,
      });
    }
    add("Marketing", "New jobs are waiting for you.", {
      type: "BRAZE",
      ab_uri: `${LINK_HOST}/hiring`,
    });
  }
  return notices;
}

/** A link of each kind. */
export function linksFor({ feed, hiring, workers, orgUsers }: World, app: App): string[] {
  const [post] = feed.posts;
  // Splits the id of the feed at its colon: "a:b" gives the group a and the name b, which the two
  // links into the feed pass separately.
  const [feedGroup, feedName] = post?.feedId.split(":") ?? [];
  const inFeed = `feed_group=${feedGroup}&feed_name=${feedName}`;
  // The lists of both apps are built on each call, and the last line picks one. The optional
  // chaining on positions and users matters for either app, because an empty list would otherwise
  // throw for both.
  const links = {
    worker: [
      "offers?roles=110",
      "hiring?tab=1",
      `position_details?position_id=${hiring.positions[0]?.id}`,
      "connections?tab=1",
      "invite",
      "feed",
      "groups",
      `group?${inFeed}`,
      `post?${inFeed}&id=${post?.id}`,
      "add_work_history",
      `impersonate?token=${workers.at(-1)?.email}`,
    ],
    business: [
      "book?role=110",
      "payments",
      "settings",
      "users",
      "me",
      "connections?tab=1",
      "invite",
      `impersonate?token=${orgUsers[1]?.email}`,
    ],
  };
  // The entries above are relative, so the host is put before each of them here.
  return links[app].map((link) => `${LINK_HOST}/${link}`);
}
