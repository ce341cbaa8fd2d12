import { useRef } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { type ApiFailureAction, isSuccess } from "#/state/api/call";
import { isCutOff } from "#/state/api/exchange";
import { askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import type { Order } from "#/state/business/shifts/orders";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { tellFailure } from "#/ui/dialogs/notify";
import { useBusy } from "#/ui/hooks/useBusy";
import { useIsOpen } from "#/ui/hooks/useIsOpen";

type Terms = Omit<Order, "summary" | "location" | "knowsLast">;

/** Sends the order, once there is something that pays for it. The form beneath tells the outcome. */
export function useConfirm(getTerms: () => Promise<Terms | ApiFailureAction>) {
  const { summary, location, knowsLast, tempShiftId, place } = useScreen("ShiftSummary").params;
  const { id, organizationId, billingAccountId } = location;
  const dispatch = useAppDispatch();
  const confirming = useBusy<true>();
  const isOpen = useIsOpen();
  const isMethodNew = useRef(false);
  const hasMethod = useBusinessState(
    ({ locationEntities, defaultBillingAccountPaymentMethod: answers }) => {
      const accountId = billingAccountId ?? 0;
      // The location may still tell of a method that the account has no more.
      return accountId in answers
        ? Boolean(answers[accountId])
        : Boolean(locationEntities.locations[id]?.billingAccount?.defaultChargeMethodId);
    },
  );

  async function send() {
    await place(async () => {
      const terms = await getTerms();
      return "error" in terms ? terms : { summary, location, knowsLast, ...terms };
    }, tempShiftId);
    if (isMethodNew.current) dispatch(BusinessActions.getOrgLocations(organizationId));
  }

  const addMethod = () =>
    navigate("NewPaymentMethod", {
      billingAccountId: billingAccountId ?? 0,
      showACH: false,
      fromShiftSummary: true,
      afterCreatedMethod() {
        KelvoAnalytics.track("paymentMethodAdded", { view: "shiftSummary" });
        isMethodNew.current = true;
        confirming.run(true, send);
      },
    });

  const confirm = () =>
    confirming.run(true, async () => {
      if (hasMethod || isMethodNew.current) return send();
      if (!billingAccountId) return addMethod();
      // The answer may have been lost when the form asked.
      const method = await askTwice(() =>
        dispatch(BusinessActions.getBillingAccountDefaultChargeMethod(billingAccountId)),
      );
      // Who has turned back orders nothing.
      if (!isOpen.current) return;
      if (!isSuccess(method) && isCutOff(method)) return tellFailure(method);
      // Servers that can't tell may book it all the same.
      return !isSuccess(method) || method.response ? send() : addMethod();
    });

  return { isBusy: confirming.busy !== null, confirm };
}
