import { useRef } from "react";
import type { PaymentMethod, TransferMethodBody } from "#/domain/records/organization";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";

/**
 * Keeps a new way to be paid, and never the same one twice: after a lost answer the list of methods tells
 * whether it is there.
 */
export function useCreateMethod() {
  const dispatch = useAppDispatch();
  const doubt = useRef(false);
  /** What was there before the first try. */
  const known = useRef<readonly unknown[]>([]);

  return async (body: TransferMethodBody): Promise<ApiResult> => {
    if (!doubt.current) {
      const before = await dispatch(WorkerActions.findPaymentMethods());
      if (!isSuccess(before)) return before;
      known.current = before.response.result;
      const methods = Object.values(before.response.entities.methods ?? {});
      // All checks go to the same address, so a second one changes nothing.
      if (body.type === 300 && methods.some(({ type, active }) => type === 300 && active))
        return before;
    }
    const isThere = whether(WorkerActions.findPaymentMethods(), ({ entities }) =>
      Object.values(entities.methods ?? {}).some(
        (method) => !known.current.includes(method.id) && isSame(method, body),
      ),
    );
    return dispatch(carryOut(WorkerActions.createPaymentMethod(body), isThere, doubt));
  };
}

function isSame({ type, last4 }: PaymentMethod, body: TransferMethodBody) {
  if (type !== body.type) return false;
  if (body.type === 300 || !last4) return true;
  return (body.type === 200 ? body.cardNumber : body.accountNumber).endsWith(last4);
}
