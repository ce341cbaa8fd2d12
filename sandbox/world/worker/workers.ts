import type { User, Worker } from "#/domain/records/user";
import { nextId } from "../nextId";
import { refuseKnown } from "../refuseKnown";
import type { World } from "../world";

/** Before the staff look at the application. */
export const newPro: Worker = {
  approved: false,
  w9Verified: false,
  archivedId: null,
  termsAccepted: false,
};

/** Somebody new in the worker app. */
export function addWorker(world: World, worker: Omit<User, "id">): User {
  refuseKnown(world.workers, worker);
  const added = { ...worker, id: nextId(world, "user") };
  world.workers.push(added);
  return added;
}
