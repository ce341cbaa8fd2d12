import type { TransferMethodBody } from "#/domain/records/organization";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { isMethodOf, useCreateOnce } from "./useCreateOnce";

/** Keeps a new way for a worker to be paid. */
export function useCreateMethod() {
  const dispatch = useAppDispatch();
  const createOnce = useCreateOnce(WorkerActions.findPaymentMethods);

  return async (body: TransferMethodBody): Promise<ApiResult> => {
    if (body.type === 300) {
      const held = await dispatch(WorkerActions.findPaymentMethods());
      // All checks go to the same address, so a second one changes nothing.
      const methods = isSuccess(held) ? Object.values(held.response.entities.methods ?? {}) : [];
      if (methods.some(({ type, active }) => type === 300 && active)) return held;
    }
    return createOnce(WorkerActions.createPaymentMethod(body), isMethodOf(body));
  };
}
