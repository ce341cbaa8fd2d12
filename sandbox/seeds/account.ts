import { METHOD_STATUS, METHOD_TYPE } from "#/domain/constants/payments";
import { photoOf } from "../outside/site";
import { addOrgUser } from "../world/business/team";
import { nextId } from "../world/nextId";
import type { World } from "../world/world";
import { CHELSEA, MARISOL } from "./common";

/** Who works in the office of a business, and how it pays. */
export function account(world: World) {
  // She has been invited, and hasn't accepted the terms yet.
  addOrgUser(world, {
    firstName: "Fay",
    lastName: "Lindgren",
    email: "fay@example.com",
    phone: "+14155550203",
    photoUrl: photoOf(203),
    organizations: [MARISOL],
    title: "Chef de Cuisine",
    locationIds: [CHELSEA],
  });
  // It waits for its check.
  world.billing.methods.push({
    id: nextId(world, "paymentMethod"),
    organizationId: MARISOL,
    type: METHOD_TYPE.BANK_ACCOUNT,
    status: METHOD_STATUS.NEW,
    last4: "6789",
    active: true,
  });
}
