/*
 * Sets up a small community with five groups, thirteen posts, one long discussion and a spread of
 * likes. A local helper turns plain text into a post, deriving mention, link and attachment from
 * it, and keeps each result in a list for the likes at the end. Posts are written from the oldest
 * to the newest, and Ana's notices are marked seen partway through, so the order of the calls is
 * part of the data.
 */
import type { FeedPhoto } from "#/domain/records/feed";
import { outside } from "../outside/site";
import { nextId } from "../world/nextId";
import type { WorldGroup, WorldPost } from "../world/records/feed";
import { addPost, markSeen, react } from "../world/social/feed";
import { addMember } from "../world/social/people";
import type { World } from "../world/world";
import { ANA, CLEO } from "./common";
import type { At } from "./times";

const NEWS = "public:kelvo_news";
const EVERYONE = "public:everyone";
const BOH = "qualified:role-back_of_house";
const FOH = "qualified:role-front_of_house";
const SF = "public:san_francisco";

/**
 * Goes with a single post; the others have no attachments at all.
 */
const meal = { photoUrl: `${outside}plate.png`, width: 600, height: 314, size: 12_576 };

/** The groups of the community, and what is talked about there. */
export function feed(world: World, at: At) {
  const camila = addMember(world, "Camila Reyes", "Server at Casa Delgado");
  const rosa = addMember(world, "Rosa Delgado", "Prep Cook at Casa Delgado");
  const andre = addMember(world, "Andre Moreau", "Pastry Cook at Flour & Fig");
  const theo = addMember(world, "Theo Blake", "Bartender at The Copper Still");
  const kofi = addMember(world, "Kofi Mensah", "Server at Pier Nine");
  const victor = addMember(world, "Victor Lopes", "Oyster Shucker at Pier Nine");
  // Cleo is in no group but the two that use this list.
  const everyone = [ANA, CLEO, camila, rosa, andre, theo, kofi, victor];

  // Copies memberIds, because two groups are given the same everyone array and a member joining
  // one would otherwise join both.
  const addGroup = (
    feedId: string,
    displayName: string,
    description: string,
    memberIds: number[],
    more: Partial<WorldGroup> = {},
  ) =>
    world.feed.groups.push({
      id: nextId(world, "feedGroup"),
      ...{ feedId, displayName, description, memberIds: [...memberIds] },
      privacyType: "open",
      restrictActivity: false,
      isForAll: false,
      positions: [],
      ...more,
    });
  // The only group with restrictActivity set, and Camila writes both of its posts.
  addGroup(NEWS, "Kelvo News", "What is new at Kelvo.", everyone, {
    restrictActivity: true,
    isForAll: true,
  });
  addGroup(EVERYONE, "Everyone", "For everybody who works in hospitality.", everyone, {
    isForAll: true,
  });
  addGroup(
    BOH,
    "Back of House",
    "Cooks, dishwashers and everybody else behind the pass.",
    [ANA, rosa, andre, victor],
    { privacyType: "closed", positions: [1] },
  );
  addGroup(FOH, "Front of House", "Servers, bartenders and baristas.", [camila, theo, kofi], {
    privacyType: "closed",
    positions: [2, 3, 4],
  });
  // Ana belongs neither here nor to Front of House, so each of the two has a post from a group she
  // is not in.
  addGroup(SF, "San Francisco Pros", "Gigs, streets and late-night food in the city.", [
    camila,
    kofi,
  ]);

  /** The newest first. */
  const written: WorldPost[] = [];
  const write = (
    hoursAgo: number,
    userId: number,
    feedId: string,
    text: string,
    photo?: FeedPhoto,
  ) => {
    const post = addPost(
      world,
      {
        ...{ userId, feedId, text },
        richText: text.replace("@Ana Torres", `@${ANA}`),
        attachments: photo && { images: [photo], hideLinkPreview: true },
        url: text.match(/https:\S+/)?.[0],
        mentions: text.includes("@Ana Torres") ? [ANA] : [],
      },
      at(-hoursAgo),
    );
    // Calls run from old to new, so adding at the front keeps the newest first. That holds only
    // while hoursAgo falls from call to call.
    written.unshift(post);
    return post;
  };
  write(170, camila, NEWS, "Welcome to the community! Be kind, and tip your dishwasher.");
  write(120, kofi, EVERYONE, "Does anybody have a spare apron for tonight?");
  const food = "Staff meal of the day: yesterday's lamb, today's bread, tomorrow's regrets.";
  write(98, andre, EVERYONE, food, meal);
  write(74, rosa, EVERYONE, "Thank you @Ana Torres for staying the extra hour yesterday!");
  // Stands after the post that mentions Ana and before her own posts get answers and likes. Moved
  // to the end, it would come after those as well.
  markSeen(world, ANA);
  write(53, ANA, BOH, "My knife was sharpened today, and I have cut myself on a tomato.");
  write(49, kofi, SF, "The best coffee before a morning shift is on Valencia. Change my mind.");
  const news =
    "You can now see your earnings of the week on one page. https://example.com/earnings";
  write(30, camila, NEWS, news);
  write(26, victor, EVERYONE, "Looking for somebody to share a ride to Pier Nine on Friday.");
  const pastry =
    "Puff pastry at 35 degrees in the kitchen. It can be done:\nice\npatience\nmore ice\nand a friend who opens the fridge for you";
  write(20, andre, BOH, pastry);
  write(8, theo, FOH, "A guest folded their napkin into a swan for me today.");
  const question = write(5, ANA, EVERYONE, "What do you wear on your feet for ten hours?");
  write(3, camila, EVERYONE, "First double of the season done. Feet up!");
  write(1, rosa, BOH, "Who has a good trick against onion tears? Asking for the whole prep line.");

  // In order of time, since the index sets the hour of each answer. Several people answer twice,
  // so that they reply to each other.
  const answers: [number, string][] = [
    [camila, "Clogs. Always clogs."],
    [rosa, "Clogs until you meet a wet floor. Non-skid sneakers."],
    [andre, "Two pairs, and change at half-time."],
    [theo, "Whatever you take, buy it half a size larger."],
    [kofi, "Compression socks changed my life."],
    [victor, "Cheap shoes, good insoles."],
    [camila, "I take back the clogs."],
    [rosa, "Told you."],
    [andre, "Cork insoles, if you can find them."],
    [kofi, "And lie down with your feet against the wall after the shift."],
    [theo, "That one works!"],
    [victor, "What did you buy in the end?"],
  ];
  for (const [i, [userId, text]] of answers.entries()) {
    const data = { text, richText: text, mentions: [] };
    // A quarter of an hour apart, from 4.5 hours ago to 1.75, and so all later than the question,
    // which is 5 hours old.
    react(world, question, { kind: "comment", userId, data }, at(-4.5 + i / 4));
  }
  for (const [i, post] of written.entries()) {
    // The slice drops 0 to 3 people in turn, so posts get 4, 3, 2 and 1 likes and then 4 again.
    // The question is at index 2 and gets two, from Kofi and Victor.
    for (const userId of [rosa, theo, kofi, victor].slice(i % 4)) {
      // Later than the newest post, which is one hour old, so no like comes before its post.
      react(world, post, { kind: "like", userId, data: {} }, at(-0.9));
    }
  }
}
