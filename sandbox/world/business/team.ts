import type { WorldOrgUser } from "../businesses";
import { nextId } from "../nextId";
import { refuseKnown } from "../refuseKnown";
import type { World } from "../world";

type NewUser = Pick<WorldOrgUser, "firstName" | "lastName" | "email" | "phone"> &
  Partial<Pick<WorldOrgUser, "title" | "organizations">>;

/** Somebody new in the business app: by signing up, or because a colleague invites them. */
export function addOrgUser(world: World, user: NewUser): WorldOrgUser {
  const { firstName, lastName, email, phone, title = "", organizations = [] } = user;
  refuseKnown(world.orgUsers, user);
  const added: WorldOrgUser = {
    id: nextId(world),
    firstName,
    lastName,
    email,
    phone,
    photoUrl: null,
    title,
    organizations,
    termsAccepted: false,
    locationIds: [],
  };
  world.orgUsers.push(added);
  return added;
}
