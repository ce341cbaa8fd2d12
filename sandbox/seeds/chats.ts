/*
 * Fills the chats of Ana, Dana and Bea. `talk` opens a channel between two people and spreads
 * messages over the hours up to now, and `hold` gives a worker a shift that is ahead or already
 * worked. The three histories in `common` are used twice, by index: for Dana with three Pros, and
 * for Ana with three new bars. Bea gets forty short chats, which make a long list.
 */
import { addLocation, addOrganization } from "../world/business/businesses";
import { addOrgUser } from "../world/business/team";
import { accept, bookShift, cancel, work } from "../world/shifts";
import { openChannel, post } from "../world/social/chats";
import { connect } from "../world/social/network";
import { addMember } from "../world/social/people";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";
import { ANA, CLEO, DANA, LINE_COOK, MISSION } from "./common";
import type { At } from "./times";

const answers = [
  "Sure, see you then.",
  "Thanks!",
  "Could you take my shift on Saturday? My sister gets married, and I have nobody else to ask.",
  "I'm at the back door.",
  "Perfect.",
];

/** Conversations of every length, with partners of every kind. */
export function chats(world: World, at: At) {
  const talk = (one: number, other: number, count: number, hours: number) => {
    const channel = openChannel(world.chats, one, other);
    for (let i = 0; i < count; i++) {
      // Counted from 0, `one` writes messages 1, 4, 7 and so on, and `other` the rest, the first
      // included.
      const author = i % 3 === 1 ? one : other;
      const text = answers[i % answers.length] ?? "";
      // Oldest first, in equal steps that stop short of now: 25 messages over 72 hours begin at
      // -72 and end at -2.88. With a count of 0 the loop never runs, so nothing is divided by
      // zero.
      post(world.chats, channel, author, text, at(-hours * (1 - i / count)));
    }
    return channel;
  };

  const nadia = addMember(world, "Nadia Haas", "Server at Pier Nine");
  const pablo = addMember(world, "Pablo Cruz", "Line Cook at Casa Delgado");
  const ines = addMember(world, "Inés Fernández-Villanueva", "Pastry Cook at Flour & Fig");
  const withoutPhoto = world.members.find(({ id }) => id === ines);
  if (withoutPhoto) withoutPhoto.photoUrl = null;
  connect(world, ANA, nadia, pablo, ines);

  const threeDays = talk(ANA, nadia, 25, 72);
  // Ana has read 22 of the 25 messages, which leaves three unread.
  threeDays.read[ANA] = 22;
  talk(ANA, pablo, 0, 0);
  talk(ANA, ines, 2, 30);

  const hold = (locationId: number, userId: number, hours: number) => {
    const times = { startsAt: at(hours), endsAt: at(hours + 6) };
    const shift = bookShift(world, { locationId, role: LINE_COOK, ...times });
    // A past gig was accepted a day before it began, and one ahead a day before now.
    accept(shift, userId, at(Math.min(hours, 0) - 24));
    if (hours < 0) work(shift);
    return shift;
  };

  // What a Pro and a business have in common: a gig ahead and past ones, past ones only, a canceled one.
  const common = [
    (locationId: number, userId: number) =>
      [30, -100, -200].map((h) => hold(locationId, userId, h)),
    (locationId: number, userId: number) => [-60, -130].map((h) => hold(locationId, userId, h)),
    (locationId: number, userId: number) => cancel(hold(locationId, userId, 60)),
  ];
  for (const [i, pro] of [CLEO, nadia, pablo].entries()) {
    talk(DANA, pro, 3 + i, 20 + i * 24);
    // Cleo gets one gig ahead and two worked, Nadia two worked, and Pablo a canceled one.
    common[i]?.(MISSION, pro);
  }
  for (const [i, firstName] of ["Piet", "Maud", "Sven"].entries()) {
    const { id } = addOrganization(world, { name: `${firstName}'s Bar` });
    const bar = addLocation(world, { organizationId: id, name: `${firstName}'s Bar`, state: "CA" });
    const manager = addOrgUser(world, {
      firstName,
      lastName: "Janssen",
      email: `${firstName.toLowerCase()}@example.com`,
      phone: `+1415555${4000 + i}`,
      title: "Bar Manager",
      organizations: [id],
      termsAccepted: true,
    });
    talk(manager.id, ANA, 4 + i, 90 + i * 24);
    common[i]?.(bar.id, ANA);
  }

  const bea = addWorker(world, {
    firstName: "Bea",
    lastName: "Almeida",
    email: "bea@example.com",
    phone: "+14155550140",
    phoneVerified: true,
    termsAccepted: true,
    userRolesDesired: [{ role: LINE_COOK }],
    userRoles: [{ role: LINE_COOK }],
    worker: { approved: true, w9Verified: true, archivedId: null, termsAccepted: true },
  });
  const first = ["Kai", "Lou", "Mila", "Nico", "Orla", "Paz", "Quinn", "Remy"];
  const last = ["Berg", "Castro", "Dubois", "Evans", "Fonseca"];
  // Eight first names times five last names make 40 friends, and the last name changes fastest.
  for (const [i, name] of first.flatMap((a) => last.map((b) => `${a} ${b}`)).entries()) {
    const friend = addMember(world, name, "Server at Osteria Lume");
    connect(world, bea.id, friend);
    const channel = talk(bea.id, friend, 1 + (i % 4), 5 + i * 9);
    // Indexes that divide by five are left out, so the chats with the eight Bergs aren't marked as
    // read here.
    if (i % 5) channel.read[bea.id] = channel.messages.length;
  }
}
