import { type ApiFailureAction, type ApiResult, isSuccess, refusal } from "#/state/api/call";
import { isCutOff } from "#/state/api/exchange";
import { carryOut, whether } from "#/state/carryOut";
import type { Thunk } from "#/state/dispatch";
import { defaultMethodIn } from "#/state/worker/account/earnings";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";

/** From now on the worker's pay goes this way. */
export const payBy =
  (methodId: number): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const isDefault = whether(
      WorkerActions.getDefaultPaymentMethod(),
      (answer) => defaultMethodIn(answer) === methodId,
    );
    const result = await dispatch(
      // One at a time, whichever method it is: the last one counts.
      carryOut(WorkerActions.setDefaultPaymentMethod(methodId), isDefault, "where the pay goes"),
    );
    const isRefused = isSuccess(result) && result.response && !defaultMethodIn(result.response);
    return isRefused ? refusal(strings.unable_to_set_up_payment) : result;
  };

export const tellUnpaid = (failure: ApiFailureAction) =>
  openNext({
    title: strings.warning,
    // Their pay may go there already.
    subTitle: isCutOff(failure)
      ? `${strings.unknown_where_pay_goes} ${failure.error}`
      : strings.unable_to_set_up_payment,
    negativeText: strings.ok,
  });
