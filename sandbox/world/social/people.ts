/*
 * Brings workers, business users and listed members into one `Member` shape and answers simple
 * questions about it. `everybody` is the common source for lookups by id, and its headlines are
 * more than display text: `workplaceOf` reads the employer back out of them.
 */
import type { Member } from "#/domain/records/network";
import { photoOf } from "../../outside/site";
import { nextId } from "../nextId";
import type { World } from "../world";

/** Somebody for the lists, such as "Grace Lin", "Server at Harbor Grill". They never sign in. */
export function addMember(world: World, name: string, headline: string) {
  const [firstName = "", lastName = ""] = name.split(" ");
  const id = nextId(world, "user");
  // The last four digits run from 9000 to 9999: id 507 gets +14155559507. Ids a thousand apart
  // share a number.
  const phone = `+1415555${9000 + (id % 1000)}`;
  world.members.push({ id, firstName, lastName, phone, photoUrl: photoOf(id), headline });
  return id;
}

/** Everybody, with what all may see of them. */
export function everybody({ workers, orgUsers, organizations, members }: World): Member[] {
  return [
    ...workers.map((worker) => ({ ...named(worker), headline: worker.headline ?? "Kelvo Pro" })),
    ...orgUsers.map((user) => {
      // Only the first organization counts. Without one the user has no headline, and so no
      // workplace either.
      const organization = organizations.find(({ id }) => id === user.organizations?.[0]);
      if (!organization) return named(user);
      const { id, name } = organization;
      const headline = `${user.title || "Team Member"} at ${name}`;
      return { ...named(user), headline, organization: { id, name } };
    }),
    ...members.map((member) => ({ ...named(member), headline: member.headline })),
  ];
}

/**
 * Picks the fields one by one, so that a phone number or anything else on the record doesn't get
 * out through `everybody`.
 */
const named = ({ id, firstName, lastName, photoUrl = null }: Member) => ({
  id,
  firstName,
  lastName,
  photoUrl,
});

/** What a member's invitations carry, such as ANA101. */
export const referralCodeOf = ({ firstName, id }: Pick<Member, "firstName" | "id">) =>
  `${firstName}${id}`.toUpperCase();

export const firstNameOf = (world: World, userId: unknown) =>
  everybody(world).find(({ id }) => id === Number(userId))?.firstName;

export const isCalled = ({ firstName, lastName }: Member, asked: unknown) =>
  `${firstName} ${lastName}`.toLowerCase().includes(String(asked).toLowerCase());

/**
 * "Server at Harbor Grill" gives "Harbor Grill", while "Kelvo Pro" gives undefined. Changing the "
 * at " in a headline breaks the suggestions by workplace.
 */
export const workplaceOf = ({ headline }: Member) => headline?.split(" at ")[1];
