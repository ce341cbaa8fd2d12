/*
 * Builds the feed a world starts with: groups, posts, likes, comments and the notices that follow
 * from them. All times are counted back from the `now` passed in, so the feed looks equally fresh
 * whenever it is created. Posts and reactions get their ids from their place in the lists, and the
 * comments and notices refer to posts by these ids, so the order of the rows matters.
 */
import { HOUR } from "#/domain/time/instant";
import { outside } from "../../outside/site";
import { ANA } from "../names";
import type { Feed, WorldGroup } from "./feed";

const NEWS = "public:kelvo_news";
const EVERYONE = "public:everyone";
const BOH = "qualified:role-back_of_house";
const FOH = "qualified:role-front_of_house";
const SF = "public:san_francisco";

/**
 * Spread first in each group, so that a group writes down only what differs: the closed ones
 * override `privacyType` and `positions`. `as const` keeps the type at "open" instead of any
 * string.
 */
const openGroup = {
  privacyType: "open" as const,
  restrictActivity: false,
  isForAll: false,
  positions: [],
};

const createGroups = (): WorldGroup[] => [
  {
    ...openGroup,
    id: 1,
    feedId: NEWS,
    displayName: "Kelvo News",
    description: "What is new at Kelvo.",
    restrictActivity: true,
    isForAll: true,
    memberIds: [101, 103, 501, 502, 503, 504, 505, 506],
  },
  {
    ...openGroup,
    id: 2,
    feedId: EVERYONE,
    displayName: "Everyone",
    description: "For everybody who works in hospitality.",
    isForAll: true,
    memberIds: [101, 103, 501, 502, 503, 504, 505, 506],
  },
  {
    ...openGroup,
    id: 3,
    feedId: BOH,
    displayName: "Back of House",
    description: "Cooks, dishwashers and everybody else behind the pass.",
    privacyType: "closed",
    positions: [1],
    memberIds: [101, 502, 503, 506],
  },
  {
    ...openGroup,
    id: 4,
    feedId: FOH,
    displayName: "Front of House",
    description: "Servers, bartenders and baristas.",
    privacyType: "closed",
    positions: [2, 3, 4],
    memberIds: [501, 504, 505],
  },
  {
    ...openGroup,
    id: 5,
    feedId: SF,
    displayName: "San Francisco Pros",
    description: "Gigs, streets and late-night food in the city.",
    memberIds: [501, 505],
  },
];

const meal = { photoUrl: `${outside}plate.png`, width: 600, height: 314, size: 12_576 };

/** Hours ago, who, where, what. */
const posts: [number, number, string, string, typeof meal?][] = [
  [1, 502, BOH, "Who has a good trick against onion tears? Asking for the whole prep line."],
  [3, 501, EVERYONE, "First double of the season done. Feet up!"],
  [5, 101, EVERYONE, "What do you wear on your feet for ten hours?"],
  [8, 504, FOH, "A guest folded their napkin into a swan for me today."],
  [
    20,
    503,
    BOH,
    "Puff pastry at 35 degrees in the kitchen. It can be done:\nice\npatience\nmore ice\nand a friend who opens the fridge for you",
  ],
  [26, 506, EVERYONE, "Looking for somebody to share a ride to Pier Nine on Friday."],
  [
    30,
    501,
    NEWS,
    "You can now see your earnings of the week on one page. https://example.com/earnings",
  ],
  [49, 505, SF, "The best coffee before a morning shift is on Valencia. Change my mind."],
  [53, 101, BOH, "My knife was sharpened today, and I have cut myself on a tomato."],
  [74, 502, EVERYONE, "Thank you @Ana Torres for staying the extra hour yesterday!"],
  [
    98,
    503,
    EVERYONE,
    "Staff meal of the day: yesterday's lamb, today's bread, tomorrow's regrets.",
    meal,
  ],
  [120, 505, EVERYONE, "Does anybody have a spare apron for tonight?"],
  [170, 501, NEWS, "Welcome to the community! Be kind, and tip your dishwasher."],
];

/** Of Ana's question, from the oldest to the newest. */
const answers: [number, string][] = [
  [501, "Clogs. Always clogs."],
  [502, "Clogs until you meet a wet floor. Non-skid sneakers."],
  [503, "Two pairs, and change at half-time."],
  [504, "Whatever you take, buy it half a size larger."],
  [505, "Compression socks changed my life."],
  [506, "Cheap shoes, good insoles."],
  [501, "I take back the clogs."],
  [502, "Told you."],
  [503, "Cork insoles, if you can find them."],
  [505, "And lie down with your feet against the wall after the shift."],
  [504, "That one works!"],
  [506, "What did you buy in the end?"],
];

/**
 * `now` is in milliseconds. The rows of `posts` run from the newest to the oldest, the same order
 * that `addPost` keeps by putting new posts in front.
 */
export function createFeed(now: number): Feed {
  const hoursAgo = (hours: number) => new Date(now - hours * HOUR).toISOString();
  // The ids of two rows in `posts`: the third asks about shoes, the tenth thanks Ana. A row
  // inserted above them shifts the ids, and these two must follow.
  const question = "3";
  const thanks = "10";

  // The number of likes goes round in fours: the first post gets four, the second three, the third
  // two, the fourth one, and the fifth four again. The newest post is an hour old, so with 0.9
  // hours no like is older than its post.
  const likes = posts.flatMap((_post, i) =>
    [502, 504, 505, 506].slice(i % 4).map((userId) => ({
      kind: "like",
      postId: String(i + 1),
      userId,
      data: {},
      at: hoursAgo(0.9),
    })),
  );
  // A quarter of an hour apart: the first answer came 4.5 hours ago and the twelfth 1.75 hours
  // ago. The question was asked 5 hours ago, so each answer follows it.
  const comments = answers.map(([userId, text], i) => ({
    kind: "comment",
    postId: question,
    userId,
    data: { text, richText: text, mentions: [] },
    at: hoursAgo(4.5 - i / 4),
  }));
  // The comments come first and take the ids 1 to 12, and the likes go on from 13. `at` is taken
  // out here because a reaction carries its time as `createdAt` and `updatedAt`.
  const reactions = [...comments, ...likes].map(({ at, ...reaction }, i) => ({
    ...reaction,
    id: String(i + 1),
    createdAt: at,
    updatedAt: at,
  }));

  // Each reaction yields an unseen notice for the author of its post, found by turning the id back
  // into an index: post "3" is `posts[2]`, written by 101. Links and mentions are read from the
  // text, and a post without a photo has undefined `attachments`.
  return {
    groups: createGroups(),
    posts: posts.map(([hours, userId, feedId, text, photo], i) => ({
      id: String(i + 1),
      at: hoursAgo(hours),
      userId,
      feedId,
      text,
      richText: text.replace("@Ana Torres", `@${ANA}`),
      attachments: photo && { images: [photo], hideLinkPreview: true },
      url: text.match(/https:\S+/)?.[0],
      mentions: text.includes("@Ana Torres") ? [ANA] : [],
    })),
    reactions,
    notices: [
      ...reactions.map(({ id, kind, postId, userId, createdAt }) => ({
        userId: posts[Number(postId) - 1]?.[1] ?? 0,
        fromUserId: userId,
        verb: kind,
        at: createdAt,
        postId,
        reactionId: id,
        isSeen: false,
      })),
      {
        userId: ANA,
        fromUserId: 502,
        verb: "post_mention",
        at: hoursAgo(74),
        postId: thanks,
        isSeen: true,
      },
    ],
    // An empty function, so that `feed.tell` can be called even when nobody listens.
    tell: () => {},
  };
}
