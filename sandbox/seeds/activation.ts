/*
 * Adds two approved dishwashers whose W-9 isn't verified, and two shifts in their role that nobody
 * has accepted here. `approve` builds both people alike, and its callers pass only what sets them
 * apart.
 */
import type { Worker } from "#/domain/records/user";
import { bookShift } from "../world/shifts";
import { SHOES } from "../world/worker/tools";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";
import { DISHWASHER, MISSION } from "./common";
import type { At } from "./times";

/** Who was approved just now, and has to sign before the first gig. */
export function activation(world: World, at: At) {
  // `worker` is spread last, so what a caller passes wins over the defaults. The email is made
  // from the first name, so two people need different ones.
  const approve = (firstName: string, phone: string, worker: Partial<Worker>) =>
    addWorker(world, {
      firstName,
      lastName: "Ferro",
      email: `${firstName.toLowerCase()}@example.com`,
      phone,
      phoneVerified: true,
      termsAccepted: true,
      worker: {
        approved: true,
        w9Verified: false,
        archivedId: null,
        termsAccepted: true,
        ...worker,
      },
      userRolesDesired: [{ role: DISHWASHER }],
      userRoles: [{ role: DISHWASHER }],
      equipment: [{ equipment: SHOES }],
    });
  approve("Gia", "+14155550131", { ivDOB: "1996-04-12" }).referredByCode = "ANA22";
  // Has told no birthday, and the papers need one.
  approve("Ivo", "+14155550132", { ivDOB: null });

  // Six hours each and a day apart: 30 to 36 hours ahead, and 54 to 60.
  for (const start of [30, 54]) {
    bookShift(world, {
      locationId: MISSION,
      role: DISHWASHER,
      startsAt: at(start),
      endsAt: at(start + 6),
    });
  }
}
