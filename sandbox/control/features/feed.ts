import { Router } from "express";
import { firstNameOf } from "../../world/social/people";
import type { Feature } from "../feature";
import { findPerson } from "../findPerson";

export const feed: Feature = {
  routes: (world) =>
    Router().post("/ban-from-feed", (request, response) => {
      const { email, banned } = request.body;
      Object.assign(findPerson(world, email), { isFeedBanned: Boolean(banned) });
      response.json({});
    }),

  notices(world, app) {
    const comment = world.feed.reactions.find(({ kind }) => kind === "comment");
    const post = world.feed.posts.find(({ id }) => id === comment?.postId);
    if (app === "business" || !post || !comment) return [];
    return [
      {
        name: "Feed",
        text: `${firstNameOf(world, comment.userId)} commented: ${comment.data.text}`,
        data: {
          type: "FEED_NOTIFICATION",
          targetFeed: post.feedId,
          activityId: post.id,
          commentId: comment.id,
        },
      },
    ];
  },

  links({ feed: { posts } }, app) {
    if (app === "business") return [];
    const inFeeds = posts.slice(0, 1).flatMap(({ id, feedId }) => {
      const [group, name] = feedId.split(":");
      const inFeed = `feed_group=${group}&feed_name=${name}`;
      return [`group?${inFeed}`, `post?${inFeed}&id=${id}`];
    });
    return ["feed", "groups", ...inFeeds];
  },
};
