import { useRef } from "react";
import type { PaymentMethod, TransferMethodBody } from "#/domain/records/organization";
import { type ApiAction, type ApiResult, isSuccess } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import type { Id, Normalized, Table } from "#/state/schemas/normalize";

type Tables = { methods: Table<PaymentMethod> };

/**
 * For requests that create a payment method. None is created twice: after a lost answer the list of
 * methods tells whether there is a new one that `isSame`. Gives its id.
 */
export function useCreateOnce(find: () => ApiAction<Normalized<Tables, Id[]>>) {
  const dispatch = useAppDispatch();
  const doubt = useRef(false);
  /** What was there before the first try. */
  const known = useRef<readonly Id[]>([]);

  return async (
    request: ApiAction<Normalized<Tables>>,
    isSame: (method: PaymentMethod) => boolean,
  ): Promise<ApiResult<Id | undefined>> => {
    if (!doubt.current) {
      const before = await dispatch(find());
      if (!isSuccess(before)) return before;
      known.current = before.response.result;
    }
    let found: PaymentMethod | undefined;
    const isThere = whether(find(), ({ entities }) => {
      found = Object.values(entities.methods ?? {}).find(
        (method) => !known.current.includes(method.id) && isSame(method),
      );
      return found !== undefined;
    });
    const result = await dispatch(carryOut(request, isThere, doubt));
    return isSuccess(result)
      ? { ...result, response: result.response?.result ?? found?.id }
      : result;
  };
}

/** Whether this is the method that was typed. */
export const isMethodOf =
  (body: TransferMethodBody) =>
  ({ type, last4 }: PaymentMethod) => {
    if (type !== body.type) return false;
    if (body.type === 300 || !last4) return true;
    return (body.type === 200 ? body.cardNumber : body.accountNumber).endsWith(last4);
  };
