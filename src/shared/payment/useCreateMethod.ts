import type { TransferMethodBody } from "#/domain/records/organization";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { createOnce } from "#/state/createOnce";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { isMethodOf, methodsIn } from "./newMethod";

/** Keeps a new way for a worker to be paid. */
export function useCreateMethod() {
  const dispatch = useAppDispatch();

  return async (body: TransferMethodBody): Promise<ApiResult> => {
    const list = WorkerActions.findPaymentMethods();
    if (body.type === 300) {
      const held = await dispatch(list);
      // All checks go to the same address, so a second one changes nothing.
      const methods = isSuccess(held) ? methodsIn(held.response) : [];
      if (methods.some(({ type, active }) => type === 300 && active)) return held;
    }
    return dispatch(
      createOnce({
        request: WorkerActions.createPaymentMethod(body),
        list,
        read: methodsIn,
        isSame: isMethodOf(body),
        // The first of all gets the pay, even if it was mistyped.
        wentThrough: strings.last_payment_method_went_through,
      }),
    );
  };
}
