import { useRef } from "react";
import type { TransferMethodBody } from "#/domain/records/organization";
import { isMethodOf, methodsIn } from "#/shared/payment/newMethod";
import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { createOnce } from "#/state/createOnce";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { payWith } from "./payWith";

/**
 * Adds a payment method for this billing account. It counts as added once it also pays for the account.
 * Otherwise the old card would go on paying, or an order would go out that nothing pays for.
 */
export function useAddMethod(billingAccountId: number) {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  /** What the last try has created. The next one goes on from there, unless something else was typed. */
  const created = useRef({ typed: "", id: 0 });

  return async (body: TransferMethodBody): Promise<ApiResult> => {
    const typed = JSON.stringify(body);
    if (created.current.typed !== typed) {
      const result = await dispatch(
        createOnce({
          request: BusinessActions.createChargeMethod(organizationId, body),
          list: BusinessActions.findChargeMethods(organizationId),
          read: methodsIn,
          isSame: isMethodOf(body),
        }),
      );
      if (!isSuccess(result)) return result;
      created.current = { typed, id: result.response.id };
    }
    const paying = await dispatch(payWith(billingAccountId, created.current.id));
    if (isSuccess(paying) || paying.isOutlived) return paying;
    // A location without a billing account has 0, and for that nobody keeps a method.
    if (billingAccountId === 0) return nothingToAsk;
    return { ...paying, error: `Unable to set up the default charge method. ${paying.error}` };
  };
}
