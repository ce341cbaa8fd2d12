/*
 * Adds 120 members by pairing first and last names, then ties a few of them to Ana by request or
 * as contacts. Two full workers follow: one left without any tie, and one connected to Ana who
 * shares her workplace. The members picked for a tie are chosen by their place in the list.
 */
import { accept, bookShift, work } from "../world/shifts";
import { connect, requestConnection } from "../world/social/network";
import { addMember } from "../world/social/people";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";
import { ANA, LINE_COOK, MISSION } from "./common";
import type { At } from "./times";

const firstNames = [
  "Aldo",
  "Bea",
  "Chidi",
  "Dara",
  "Emeka",
  "Fern",
  "Gio",
  "Hugo",
  "Ines",
  "Jonas",
];
const lastNames =
  "Abara Brandt Costa Duarte Eriksen Fontaine Greco Haddad Ito Jansen Kaur Lund".split(" ");
const headlines = [
  "Line Cook at Harbor Grill",
  "Host at The Little Tern",
  "Bartender at Osteria Lume",
  "Event Captain",
];

const approved = {
  phoneVerified: true,
  termsAccepted: true,
  worker: { approved: true, w9Verified: true, archivedId: null, termsAccepted: true },
};

/** More people than fit on a page, a colleague of Ana's, and somebody who knows none of them. */
export function crowd(world: World, at: At) {
  // Goes through all ten first names for each last name, so index 7 is Hugo Abara and the last
  // four share the name Lund.
  const people = lastNames.flatMap((lastName, turn) =>
    firstNames.map((firstName, place) => {
      const headline = headlines[(turn + place) % headlines.length] ?? "";
      return addMember(world, `${firstName} ${lastName}`, headline);
    }),
  );
  // The first six ask Ana, and the last four become her contacts. The two slices must not overlap
  // if nobody is to be both.
  for (const id of people.slice(0, 6)) requestConnection(world, id, ANA);
  for (const id of people.slice(-4)) world.network.contacts.push([ANA, id]);
  const faceless = world.members.find(({ id }) => id === people[7]);
  if (faceless) faceless.photoUrl = null;

  addWorker(world, {
    firstName: "Odile",
    lastName: "Quint",
    email: "odile@example.com",
    phone: "+14155550197",
    ...approved,
  });

  const wanda = addWorker(world, {
    firstName: "Wanda",
    lastName: "Falk",
    email: "wanda@example.com",
    phone: "+14155550199",
    ...approved,
  });
  connect(world, ANA, wanda.id);
  // Has worked where Ana works, and is there today.
  for (const start of [-72, -1]) {
    const times = { startsAt: at(start), endsAt: at(start + 10) };
    const shift = bookShift(world, { locationId: MISSION, role: LINE_COOK, ...times });
    accept(shift, wanda.id, at(-100));
    // Only the shift of three days ago is worked off. The other began an hour ago, ends in nine,
    // and stays accepted.
    if (start === -72) work(shift);
  }
}
