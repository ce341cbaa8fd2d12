/*
 * Fills the feed with volume and with odd cases: two dozen members, many groups, and posts that
 * are deleted, long, linked, illustrated, heavily liked or heavily discussed. Two local helpers
 * add groups and posts, and reactions are then attached to the post objects they return. The posts
 * share one clock that moves forward with each write, so the order of the calls is the order in
 * the feed. At the end some notices are copied or altered by hand, which works only once the posts
 * and comments that cause them exist.
 */
import type { FeedPhoto } from "#/domain/records/feed";
import { dishOf } from "../outside/site";
import { nextId } from "../world/nextId";
import type { WorldGroup, WorldPost } from "../world/records/feed";
import { addPost, react } from "../world/social/feed";
import { addMember } from "../world/social/people";
import type { World } from "../world/world";
import { ANA } from "./common";
import type { At } from "./times";

/**
 * Order matters: the first three become grace, omar and priya below, and slices of the list decide
 * who reacts.
 */
const names =
  "Grace Lin,Omar Haddad,Priya Nair,Tomas Novak,Lucia Conti,Ben Okafor,Mei Tanaka,Hugo Silva,Nora Walsh,Samir Khan,Elena Petrova,Jonas Berg,Amara Diallo,Felix Braun,Carmen Ortiz,Dev Patel,Ruth Adler,Marco Rossi,Sofia Lund,Ivan Horvat,Leah Stone,Paolo Greco,Yara Aziz,Max Meyer";

const LONG_POSTS = "talk:long_posts";
const PICTURES = "talk:pictures";
const BUSY = "talk:busy_kitchen";

/** A large community: everything of which the feed has to show a lot, or something unusual. */
export function community(world: World, at: At) {
  const members = names.split(",").map((name) => addMember(world, name, "Cook at Copper Lane"));
  const [grace = 0, omar = 0, priya = 0] = members;

  // The fields in more are spread last and so replace any default. With isAnas false, Ana is left
  // out of memberIds and sees the group as an outsider.
  const addGroup = (feedId: string, displayName: string, isAnas: boolean, more = {}) => {
    const group: WorldGroup = {
      id: nextId(world, "feedGroup"),
      ...{ feedId, displayName, privacyType: "open", positions: [] },
      description: `What there is to say about ${displayName.toLowerCase()}.`,
      restrictActivity: false,
      isForAll: false,
      memberIds: isAnas ? [ANA, ...members] : [...members],
      ...more,
    };
    world.feed.groups.push(group);
  };
  addGroup(LONG_POSTS, "Long posts", true);
  addGroup(PICTURES, "Pictures", true);
  addGroup(BUSY, "Busy kitchen", true);
  // Nothing is written to this group here, so it shows the feed of a group without posts from this
  // story.
  addGroup("talk:quiet_room", "Quiet room", true);
  for (const name of ["Knives", "Night shifts", "Sourdough"]) {
    addGroup(`talk:${name}`, name, true);
  }
  for (const name of ["Coffee", "Wine", "Banquets", "Catering", "Food trucks"]) {
    addGroup(`talk:${name}`, name, false);
  }
  // Ana has worked as one of these.
  addGroup("qualified:line_cooks", "Line cooks", false, { privacyType: "closed", positions: [1] });
  // Differs from the line cooks in its position, and Ana is a member of neither.
  addGroup("qualified:sommeliers", "Sommeliers", false, { privacyType: "closed", positions: [99] });
  // An explicit undefined still overwrites the default "open" when spread, which leaves this group
  // without a privacy type.
  addGroup("talk:old_times", "Old times", false, { privacyType: undefined });

  // Lowered before each post, so the first is 299 hours old and each later one an hour younger.
  // The 57 posts of this story end at 243 hours; the 300th would be dated now, and any after it in
  // the future.
  let hoursAgo = 300;
  // Grace is the author and richText equals text unless more says otherwise. A text with a mention
  // therefore has to bring its own richText and mentions.
  const write = (feedId: string, text: string, more: Partial<WorldPost> = {}) => {
    hoursAgo -= 1;
    const written = { userId: grace, feedId, text, richText: text, mentions: [], ...more };
    return addPost(world, written, at(-hoursAgo));
  };

  for (let day = 1; day <= 25; day += 1) write(BUSY, `Service ${day} is done.`);
  // Written before the visible posts of the group, so these ten deleted ones are the oldest there.
  for (let turn = 1; turn <= 10; turn += 1) {
    write(LONG_POSTS, `Second thoughts ${turn}`, { isDeleted: true });
  }

  // The sentence has 64 characters with its final space, so the mention and the link come after
  // 192 characters, where a shortened view may cut them off.
  const before = "On Sunday we cook for everybody who was on their feet all week. ".repeat(3);
  const link = "https://example.com/sunday-table?from=feed";
  write(LONG_POSTS, `${before}Ask @Ana Torres. The list is on ${link} and closes soon!`, {
    richText: `${before}Ask @${ANA}. The list is on ${link} and closes soon!`,
    mentions: [ANA],
  });
  write(LONG_POSTS, "Onions\nCarrots\nCelery\nOnions\nBay leaf");
  // An at sign that is no mention: the list of mentions stays empty.
  write(LONG_POSTS, "See you @6pm");
  write(LONG_POSTS, "No picture there: https://example.com/plain", {
    url: "https://example.com/plain",
  });
  // Has a url like the post before it, but asks for the link preview to be hidden and brings an
  // empty list of images.
  write(LONG_POSTS, "Only the picture: https://example.com/menu", {
    url: "https://example.com/menu",
    attachments: { images: [], hideLinkPreview: true },
  });

  const show = (text: string, width: number, height: number, size = 90_000) => {
    const images: FeedPhoto[] = [{ photoUrl: dishOf(width, height), width, height, size }];
    return write(PICTURES, text, { attachments: { images, hideLinkPreview: true } });
  };
  show("The whole table", 1200, 400);
  show("A very tall cake", 600, 1200);
  show("Straight from the camera, and too large to show", 4000, 3000, 6_000_000);

  const loved = write(BUSY, "We were named restaurant of the year!", { userId: ANA });
  // Grace is in members already, so this makes 25 calls for 24 people, with her as both the first
  // and the last.
  for (const userId of [...members, grace]) {
    react(world, loved, { kind: "like", userId, data: {} }, at(-3));
  }
  const discussed = write(BUSY, "Salt the water before or after it boils?", { userId: omar });
  // Comments are a hundredth of an hour apart, from 1.99 hours ago to 1.6. The remainder walks
  // through the members and starts again: turn 1 is Omar, turn 24 is Grace, turn 40 is the member
  // at index 16.
  for (let turn = 1; turn <= 40; turn += 1) {
    const text = turn % 2 ? `Before. (${turn})` : `After! (${turn})`;
    const data = { text, richText: text, mentions: [] };
    const userId = members[turn % members.length] ?? grace;
    react(world, discussed, { kind: "comment", userId, data }, at(-2 + turn / 100));
  }

  // All there is to hear, from one member, from two, and from more than the service counts.
  const mentions = [{ id: ANA, firstName: "Ana", lastName: "Torres" }];
  for (const count of [1, 2, 15]) {
    // With 15 this includes Priya, who then also comments on her own posts.
    const some = members.slice(0, count);
    const ask = (userId: number, more = {}) =>
      write(BUSY, `What do ${count} of you do with leftover bread?`, { userId, ...more });
    const say = (post: WorldPost, text: string, more = {}) => {
      for (const userId of some) {
        const data = { text, richText: text.replace("@Ana Torres", `@${ANA}`), ...more };
        react(world, post, { kind: "comment", userId, data }, at(-1));
      }
    };

    const liked = ask(ANA);
    for (const userId of some) react(world, liked, { kind: "like", userId, data: {} }, at(-1.1));
    // Notifications still tell of it.
    liked.isDeleted = count === 2;
    say(ask(ANA), "Breadcrumbs, and a pudding when there is milk left at the end of the week.");
    say(ask(priya), "@Ana Torres knows.", { mentions });

    const named = ask(priya, { mentions: [ANA] });
    const [first] = world.feed.notices.filter(({ postId }) => postId === named.id);
    // Copies the first notice for each further member, so 15 people give 14 copies and one person
    // gives none. Without a first notice there is nothing to copy.
    if (first)
      world.feed.notices.push(...some.slice(1).map((id) => ({ ...first, fromUserId: id })));
  }
  // Has to follow the loop, where the comments that mention Ana are made. The first notice is
  // changed in place, while the second is copied, so its original stays as it was.
  const [one, other] = world.feed.notices.filter(({ verb }) => verb === "comment_mention");
  if (one && other) {
    one.form = "records";
    world.feed.notices.push({ ...other, verb: "like", postId: discussed.id, form: "broken" });
  }
}
