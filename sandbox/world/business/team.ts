/*
 * Adds a user to the world's business users. The contact details are checked before an id is
 * drawn, so a refused user leaves both the list and the id counter as they were.
 */
import { nextId } from "../nextId";
import type { WorldOrgUser } from "../records/business";
import { refuseKnown } from "../refuseKnown";
import type { World } from "../world";

type NewUser = Pick<WorldOrgUser, "firstName" | "lastName" | "email" | "phone"> &
  Partial<WorldOrgUser>;

/** Somebody new in the business app: by signing up, or because a colleague invites them. */
export function addOrgUser(world: World, user: NewUser): WorldOrgUser {
  refuseKnown(world.orgUsers, user);
  const { firstName, lastName, email, phone, photoUrl = null, title = "" } = user;
  const { organizations = [], termsAccepted = false, locationIds = [] } = user;
  // An `id` passed in `user` is ignored, as the fields are picked by name.
  const added: WorldOrgUser = {
    id: nextId(world, "user"),
    ...{ firstName, lastName, email, phone, photoUrl, title },
    ...{ organizations, termsAccepted, locationIds },
  };
  world.orgUsers.push(added);
  return added;
}
