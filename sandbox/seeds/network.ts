/*
 * Builds the social side of the world around Ana, Cleo and Dana: members, connections, open and
 * ignored requests, and chats. Members come first, since everything after them refers to the ids
 * that `addMember` returns. Connections and requests are kept to different pairs, so nobody here
 * is both connected to someone and waiting for them.
 */
import { openChannel, post } from "../world/social/chats";
import { connect, requestConnection } from "../world/social/network";
import { addMember } from "../world/social/people";
import type { World } from "../world/world";
import { ANA, CLEO, DANA } from "./common";
import type { At } from "./times";

/** Who knows whom, who would like to, and what they write to each other. */
export function network(world: World, at: At) {
  const grace = addMember(world, "Grace Lin", "Server at Harbor Grill");
  const omar = addMember(world, "Omar Haddad", "Line Cook at Harbor Grill");
  const priya = addMember(world, "Priya Nair", "Pastry Cook at Flour & Fig");
  const luis = addMember(world, "Luis Ortega", "Bartender at The Copper Still");
  const amara = addMember(world, "Amara Diallo", "Event Server at Laurel Events");
  const tomas = addMember(world, "Tomas Novak", "Dishwasher at Flour & Fig");
  const sofia = addMember(world, "Sofia Rossi", "Line Cook at Osteria Lume");
  const jamal = addMember(world, "Jamal Price", "Barback at The Copper Still");
  const hana = addMember(world, "Hana Kim", "Server at Osteria Lume");
  const marcus = addMember(world, "Marcus Hill", "Busser at Pier Nine");
  const ivy = addMember(world, "Ivy Chen", "Barista at Morning Bell");
  // The ids of these last three aren't kept, so they stay without any connection or request here.
  addMember(world, "Mei Tanaka", "Barista at Morning Bell");
  addMember(world, "Noah Fischer", "Prep Cook at Harbor Grill");
  addMember(world, "Nina Petrov", "Cashier at Morning Bell");

  // The first id is connected with each one after it.
  connect(world, ANA, grace, omar, priya, DANA);
  connect(world, CLEO, grace, luis);
  connect(world, DANA, priya);
  connect(world, grace, omar, luis);
  connect(world, omar, tomas);
  // A contact of Ana's who is neither connected with her nor asked to be.
  world.network.contacts.push([ANA, amara]);

  // The one who asks comes first, then the one who is asked: these two wait for Ana's answer.
  for (const userId of [tomas, sofia]) requestConnection(world, userId, ANA);
  // The request stays in the world, marked as ignored nine days ago.
  requestConnection(world, jamal, ANA).ignoredAt = at(-9 * 24);
  for (const userId of [hana, marcus]) requestConnection(world, ANA, userId);
  requestConnection(world, ivy, DANA);
  requestConnection(world, DANA, CLEO);

  const { chats } = world;
  const withDana = openChannel(chats, ANA, DANA);
  // Runs from the oldest day to the latest, so messages are posted in order of time. Even days are
  // Dana's question and odd days Ana's answer: day 12 asks, day 11 replies, and day 1 ends with
  // Ana.
  for (let day = 12; day > 0; day--) {
    const [author, text] = day % 2 ? [ANA, "Sure, see you then."] : [DANA, "Can you start early?"];
    post(chats, withDana, author, text, at(-day * 24));
  }
  // Half an hour ago, and the next one 27 minutes ago, so the conversation ends with two messages
  // from Dana.
  post(chats, withDana, DANA, "Hi Ana! The back door is open today.", at(-0.5));
  post(chats, withDana, DANA, "Please bring your own knife.", at(-0.45));
  post(chats, openChannel(chats, ANA, grace), grace, "Are you working on Friday?", at(-3));
}
