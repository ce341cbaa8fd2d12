import { Placeholder } from "#/navigation/Placeholder";
import { useScreen } from "#/navigation/useScreen";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useAct } from "#/ui/hooks/useAct";

/** Until these forms are built, a button of each sends what somebody would have typed. */

const useOrganizationId = () => useBusinessState(({ me }) => me.organizationId ?? 0);

export function LocationDetailPlaceholder() {
  const { params, goBack } = useScreen("LocationDetail");
  const dispatch = useAppDispatch();
  const organizationId = useOrganizationId();
  const { isBusy, run } = useAct(async () => {
    const result = await (params.locationId
      ? dispatch(BusinessActions.updateLocation(params.locationId, { instructions }))
      : dispatch(BusinessActions.createNewLocation(organizationId, newLocation)));
    await dispatch(BusinessActions.getOrgLocations(organizationId));
    return result;
  }, goBack);
  return (
    <Placeholder name="LocationDetailsScene">
      <KelvoButton isLoading={isBusy} onPress={run}>
        SAVE CHANGES
      </KelvoButton>
    </Placeholder>
  );
}

const instructions = "Ask for the kitchen at the front desk.";

const newLocation = {
  name: "Marisol Castro",
  instructions,
  address: "500 Castro St, San Francisco, CA 94114",
  addressLines: { line_1: "500 Castro St" },
  city: "San Francisco",
  state: "CA",
  zipCode: "94114",
  phone: "+14155550305",
  catering: false,
  commissary: false,
  billingAccount: "Mission",
};

export function OnsiteContactPlaceholder() {
  const { params, goBack } = useScreen("OnsiteContact");
  const { locationId = 0, contact } = params;
  const dispatch = useAppDispatch();
  const organizationId = useOrganizationId();
  const { isBusy, run } = useAct(
    () =>
      contact?.id
        ? dispatch(
            BusinessActions.updateOrganizationOnsiteContact(organizationId, contact.id, {
              ...person,
              lastName: contact.lastName,
            }),
          )
        : dispatch(BusinessActions.createLocationOnsiteContact(locationId, person)),
    goBack,
  );
  return (
    <Placeholder name="OnsiteContactScene">
      <KelvoButton isLoading={isBusy} onPress={run}>
        SAVE
      </KelvoButton>
    </Placeholder>
  );
}

const person = {
  firstName: "Ines",
  lastName: "Vidal",
  phone: "+14155550506",
  email: "ines@example.com",
  title: "Shift Lead",
};

export function NewPaymentMethodPlaceholder() {
  const { params, goBack } = useScreen("NewPaymentMethod");
  const { billingAccountId, afterCreatedMethod } = params;
  const dispatch = useAppDispatch();
  const organizationId = useOrganizationId();
  const { isBusy, run } = useAct(
    () => dispatch(BusinessActions.createChargeMethod(organizationId, card)),
    ({ response }) => {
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
