import { requestConnection } from "../world/social/network";
import { addMember } from "../world/social/people";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";
import { ANA } from "./common";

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
const lastNames = ["Abara", "Brandt", "Costa", "Duarte"];
const headlines = [
  "Line Cook at Harbor Grill",
  "Host at The Little Tern",
  "Bartender at Osteria Lume",
  "Event Captain",
];

/** More people than fit on a page, and somebody who knows none of them. */
export function crowd(world: World) {
  const people = lastNames.flatMap((lastName, turn) =>
    firstNames.map((firstName, place) => {
      const headline = headlines[(turn + place) % headlines.length] ?? "";
      return addMember(world, `${firstName} ${lastName}`, headline);
    }),
  );
  for (const id of people.slice(0, 6)) requestConnection(world, id, ANA);
  for (const id of people.slice(-4)) world.network.contacts.push([ANA, id]);
  const faceless = world.members.find(({ id }) => id === people[7]);
  if (faceless) faceless.photoUrl = null;

  addWorker(world, {
    firstName: "Odile",
    lastName: "Quint",
    email: "odile@example.com",
    phone: "+14155550197",
    phoneVerified: true,
    termsAccepted: true,
    worker: { approved: true, w9Verified: true, archivedId: null, termsAccepted: true },
  });
}
