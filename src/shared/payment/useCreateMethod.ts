import type { PaymentMethod, TransferMethodBody } from "#/domain/records/organization";
import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";
import { atMost, WARNING_MAY_TAKE_MS } from "#/state/atMost";
import { createOnce } from "#/state/createOnce";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { isMethodOf, methodsIn } from "./newMethod";
import { payBy, tellUnpaid } from "./payBy";

/** Keeps a new way for a worker to be paid. From then on it gets the pay. */
export function useCreateMethod() {
  const dispatch = useAppDispatch();

  async function create(body: TransferMethodBody): Promise<ApiResult<PaymentMethod>> {
    const list = WorkerActions.findPaymentMethods();
    if (body.type === 300) {
      const held = await dispatch(list);
      // All checks go to the same address, so a second one changes nothing.
      const methods = isSuccess(held) ? methodsIn(held.response) : [];
      const check = methods.find(({ type, active }) => type === 300 && active);
      if (check) return { ...nothingToAsk, response: check };
    }
    return dispatch(
      createOnce({
        request: WorkerActions.createPaymentMethod(body),
        list,
        read: methodsIn,
        isSame: isMethodOf(body),
        wentThrough: strings.last_payment_method_went_through,
      }),
    );
  }

  return async (body: TransferMethodBody): Promise<ApiResult> => {
    const created = await create(body);
    if (!isSuccess(created)) return created;
    const paying = dispatch(payBy(created.response.id)).then((paid) => {
      if (!isSuccess(paid) && !paid.isOutlived) tellUnpaid(paid);
    });
    // It exists: who gave it goes on, or the next try would add another.
    await atMost(WARNING_MAY_TAKE_MS, paying);
    return created;
  };
}
