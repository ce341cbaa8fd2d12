import { addOrgUser } from "../world/business/team";
import { addWorker } from "../world/worker/workers";
import type { World } from "../world/world";

/** Who has only begun. */
export function onboarding(world: World) {
  addWorker(world, {
    firstName: "Ben",
    lastName: "Okafor",
    email: "ben@example.com",
    phone: "+14155550102",
    phoneVerified: false,
    isFeedBanned: false,
    termsAccepted: true,
    worker: { approved: false, w9Verified: false, archivedId: null, termsAccepted: true },
  });
  // Has an account since a minute ago, and the sign-up still before them.
  addWorker(world, { firstName: "Finn", lastName: "Lowe", email: "finn@example.com", phone: null });
  // Has no business yet.
  addOrgUser(world, {
    firstName: "Eli",
    lastName: "Stone",
    email: "eli@example.com",
    phone: "+14155550202",
  });
}
