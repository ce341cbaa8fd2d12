/*
 * Saves a fixed card as a charge method of the organization, then makes it the default of the
 * billing account from the screen's params. The second request needs the id that the first one
 * answers with, so it is sent from the handler that receives the answer, before the opener is told
 * and the screen goes back.
 */
import { Placeholder } from "#/navigation/Placeholder";
import { useScreen } from "#/navigation/useScreen";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useAct } from "#/ui/hooks/useAct";

/** Until the form is built, its button sends what somebody would have typed. */

const useOrganizationId = () => useBusinessState(({ me }) => me.organizationId ?? 0);

export function NewPaymentMethodPlaceholder() {
  const { params, goBack } = useScreen("NewPaymentMethod");
  const { billingAccountId, afterCreatedMethod } = params;
  const dispatch = useAppDispatch();
  const organizationId = useOrganizationId();
  const { isBusy, run } = useAct(
    () => dispatch(BusinessActions.createChargeMethod(organizationId, card)),
    ({ response }) => {
      // The second dispatch isn't awaited, so the screen closes without waiting for its outcome.
      const methodId = Number(response.result);
      dispatch(BusinessActions.setBillingAccountDefaultChargeMethod(billingAccountId, methodId));
      afterCreatedMethod?.();
      goBack();
    },
  );
  return (
    <Placeholder name="NewPaymentMethodScene">
      <KelvoButton isLoading={isBusy} onPress={run}>
        SAVE
      </KelvoButton>
    </Placeholder>
  );
}

const card = {
  type: 200,
  cardholderName: "Dana Reyes",
  cardNumber: "4242424242424242",
  expMonth: "12",
  expYear: "2030",
  cvc: "123",
} as const;
