import { METHOD_TYPE } from "#/domain/constants/payments";
import { nextId } from "../world/nextId";
import type { World } from "../world/world";
import { ANA } from "./common";

/** How a Pro is paid: to a card, and soon to a bank account. */
export function profile(world: World) {
  const { transferMethods, defaultTransferMethod } = world.pros;
  const add = (type: number, status: number, last4: string, name?: string) => {
    const id = nextId(world, "paymentMethod");
    transferMethods.push({ id, userId: ANA, type, status, name, last4, active: true });
    return id;
  };
  defaultTransferMethod[ANA] = add(METHOD_TYPE.CARD, 20, "4242", "Visa");
  add(METHOD_TYPE.BANK_ACCOUNT, 10, "6789");
}
