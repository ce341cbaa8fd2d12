import type { Member } from "#/domain/records/network";
import { photoOf } from "../../outside/site";
import type { World } from "../world";

const others = `Grace Lin, Server, Harbor Grill
Omar Haddad, Line Cook, Harbor Grill
Priya Nair, Pastry Cook, Flour & Fig
Luis Ortega, Bartender, The Copper Still
Mei Tanaka, Barista, Morning Bell
Noah Fischer, Prep Cook, Harbor Grill
Amara Diallo, Event Server, Laurel Events
Tomas Novak, Dishwasher, Flour & Fig
Sofia Rossi, Line Cook, Osteria Lume
Jamal Price, Barback, The Copper Still
Hana Kim, Server, Osteria Lume
Victor Lopes, Oyster Shucker, Pier Nine
Ivy Chen, Barista, Morning Bell
Dario Mancini, Line Cook, Osteria Lume
Lena Vogel, Event Cook, Laurel Events
Marcus Hill, Busser, Pier Nine
Rosa Delgado, Prep Cook, Casa Delgado
Kofi Mensah, Server, Pier Nine
Nina Petrov, Cashier, Morning Bell
Theo Blake, Bartender, The Copper Still
Camila Reyes, Server, Casa Delgado
Andre Moreau, Pastry Cook, Flour & Fig`;

/** They fill the lists of the network. Nobody signs in as one of them. */
export const createMembers = (): Member[] =>
  others.split("\n").map((line, i) => {
    const [name = "", role, business] = line.split(", ");
    const [firstName = "", lastName = ""] = name.split(" ");
    const phone = `+1415555${9501 + i}`;
    const id = 501 + i;
    const headline = `${role} at ${business}`;
    return { id, firstName, lastName, phone, photoUrl: photoOf(id), headline };
  });

/** Everybody, with what all may see of them. */
export function everybody({ workers, orgUsers, organizations, members }: World): Member[] {
  return [
    ...workers.map((worker) => ({ ...named(worker), headline: worker.headline ?? "Kelvo Pro" })),
    ...orgUsers.map((user) => {
      const organization = organizations.find(({ id }) => id === user.organizations?.[0]);
      if (!organization) return named(user);
      const { id, name } = organization;
      const headline = `${user.title || "Team Member"} at ${name}`;
      return { ...named(user), headline, organization: { id, name } };
    }),
    ...members.map((member) => ({ ...named(member), headline: member.headline })),
  ];
}

const named = ({ id, firstName, lastName, photoUrl = null }: Member) => ({
  id,
  firstName,
  lastName,
  photoUrl,
});

export const isCalled = ({ firstName, lastName }: Member, asked: unknown) =>
  `${firstName} ${lastName}`.toLowerCase().includes(String(asked).toLowerCase());

export const workplaceOf = ({ headline }: Member) => headline?.split(" at ")[1];
