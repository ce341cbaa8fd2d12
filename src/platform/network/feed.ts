import type { GetFeedOptions, ReactionFilterConditions, StreamApiError } from "getstream";
import { settings } from "../build/configuration";

/** `next` is empty at the end. Only notifications have a count of unseen ones. */
export type FeedPage<Item> = { results?: Item[]; next?: string; unseen?: number };

export type FeedService = Awaited<ReturnType<typeof connectFeedService>>;

/** What the reader did with an activity, and what everybody did. */
const enriched = { enrich: true, withOwnReactions: true, withReactionCounts: true };

/**
 * Connects a member to the hosted service that keeps posts, comments, likes and notifications. It calls
 * back when the service refuses the member's token, which may have run out.
 */
export async function connectFeedService(userToken: string, onRefused = () => {}) {
  const { connect } = await import("getstream").catch(() => {
    // A browser fetches it only now.
    throw { isUnanswered: true };
  });
  const { FEED_SERVICE_URL: url, STREAM_API_KEY: key, STREAM_API_ID: appId } = settings;
  const client = connect(key, userToken, appId, {
    ...(url && { urlOverride: { api: `${url}api/` }, fayeUrl: `${url}live` }),
  });
  let isOpen = true;

  const answerMember = <Value>(ask: () => Promise<unknown>) =>
    answer<Value>(ask).catch((failure) => {
      const isMemberRefused = [401, 403].includes(failure.statusCode);
      if (isMemberRefused) onRefused();
      throw { ...failure, isMemberRefused };
    });

  return {
    /** A group's feed needs the read token of the group. */
    readFeed: <Item>(group: string, name: string, options: GetFeedOptions, readToken?: string) =>
      (readToken ? answer : answerMember)<FeedPage<Item>>(() =>
        client.feed(group, name, readToken).get({ ...enriched, ...options }),
      ),

    readActivities: <Item>(ids: string[]) =>
      answerMember<FeedPage<Item>>(() => client.getActivities({ ids, ...enriched })),

    readReactions: <Item>(conditions: ReactionFilterConditions) =>
      answerMember<FeedPage<Item>>(() => client.reactions.filter(conditions)),

    /** The reaction also goes to the target feed. */
    addReaction: <Item>(kind: string, activityId: string, targetFeed: string, data?: object) =>
      answerMember<Item>(() =>
        client.reactions.add(kind, activityId, { ...data }, { targetFeeds: [targetFeed] }),
      ),

    updateReaction: <Item>(id: string, data: object) =>
      answerMember<Item>(() => client.reactions.update(id, { ...data })),

    deleteReaction: (id: string) => answerMember(() => client.reactions.delete(id)),

    /** Calls back whenever the feed changes, until the service is closed. */
    async listen(group: string, name: string, onChange: () => void) {
      await client.feed(group, name).subscribe(() => isOpen && onChange());
      // It can't be disconnected while it connects.
      if (!isOpen) client.fayeClient?.disconnect();
    },

    /** Ends the live connection. Requests under way still get their answers. */
    close() {
      isOpen = false;
      client.fayeClient?.disconnect();
    },
  };
}

/** What it throws has no message: the service explains itself to developers. */
async function answer<Value>(ask: () => Promise<unknown>) {
  try {
    const value = await ask();
    // A guest network answers everything with a page of its own.
    if (typeof value !== "object") throw new Error("This is no answer.");
    return value as Value;
  } catch (failure) {
    const { response } = failure as StreamApiError<unknown>;
    throw { statusCode: response?.status, isUnanswered: !response };
  }
}
