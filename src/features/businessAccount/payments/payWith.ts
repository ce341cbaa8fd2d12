import { BusinessActions } from "#/state/business/actions";
import { carryOut, whether } from "#/state/carryOut";

/** From now on this method pays for the shifts of the account. */
export const payWith = (billingAccountId: number, methodId: number) =>
  carryOut(
    BusinessActions.setBillingAccountDefaultChargeMethod(billingAccountId, methodId),
    whether(
      BusinessActions.getBillingAccountDefaultChargeMethod(billingAccountId),
      (method) => method?.id === methodId,
    ),
    // Two methods take turns: the one that was chosen last has to arrive last.
    `what pays for ${billingAccountId}`,
  );
