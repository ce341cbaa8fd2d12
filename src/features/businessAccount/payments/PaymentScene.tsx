/*
 * Shows one billing account at a time with the method that pays for it, its locations, and the
 * bank accounts still to be verified. A first load fetches the accounts and methods; a second,
 * held back until the first has succeeded, fetches the details of the chosen account. What is
 * drawn is read from the business state, while the loads tell whether to wait, offer another try
 * or show the content. Closing the verification window sets off both loads again.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { colors } from "#/domain/constants/colors";
import { isToVerify } from "#/domain/money/isUnverified";
import type { PaymentMethod } from "#/domain/records/organization";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { detailForPaymentMethod } from "#/shared/payment/describeMethod";
import { LocationCell } from "#/shared/places/LocationCell";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { useRenewal } from "#/ui/hooks/useRenewal";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText2, Caption } from "#/ui/typography/Typography";
import { BillingAccountField, useActiveBillingAccounts } from "../BillingAccountField";
import { PaymentMethodField } from "./PaymentMethodField";
import { VerifyBankAccount } from "./VerifyBankAccount";

/** What pays for the shifts of each billing account, and for which locations. */
export function PaymentScene() {
  const { goBack } = useScreen("Payments");
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const methods = useBusinessState(({ methodEntities }) => methodEntities.methods);
  const accounts = useActiveBillingAccounts();
  const [chosenId, setChosenId] = useState<number>();
  // Falls back to the first active account when nothing is chosen yet or the chosen one is no
  // longer active: with 7 chosen and accounts 3 and 5 left, 3 is shown.
  const account = accounts.find(({ id }) => id === chosenId) ?? accounts[0];
  // Locations without a billing account have 0.
  const accountId = account?.id ?? 0;
  // Two lookups: the account leads to the id of its default, and that id to the method. It stays
  // undefined if either is absent, for example while the default is known but the methods aren't.
  const method = useBusinessState(
    ({ defaultBillingAccountPaymentMethod }) =>
      methods[defaultBillingAccountPaymentMethod[accountId] ?? 0],
  );
  // The fallback stands outside the selector, so the selector itself returns what is stored and
  // not a new array on each call.
  const locations =
    useBusinessState(({ billingAccountLocations }) => billingAccountLocations[accountId]) ?? [];
  /** Also those that don't pay for this account: the calendar leads here to verify them. */
  const unverified = Object.values(methods).filter(isToVerify);
  // The method whose verification window is open, or null while it is closed.
  const [verifying, setVerifying] = useState<PaymentMethod | null>(null);

  useEffect(() => bookAnalytics.paymentSceneDidLoad(), []);

  // Neither request needs the other's answer, so they run side by side. If both fail, the failure
  // of the accounts is the one shown.
  const load = useLoad(async () => {
    const [billingAccounts, chargeMethods] = await Promise.all([
      dispatch(BusinessActions.getOrganizationBillingAccounts(organizationId)),
      dispatch(BusinessActions.findChargeMethods(organizationId)),
    ]);
    return isSuccess(billingAccounts) ? chargeMethods : billingAccounts;
  });
  const isReady = !load.isFirst && !load.error;
  const details = useLoad(
    async () => {
      // Until the first load is through, the account id may be just the fallback 0, so no details
      // are asked for.
      if (!isReady) return nothingToAsk;
      const [sites, paying] = await Promise.all([
        dispatch(BusinessActions.getBillingAccountLocations(accountId)),
        dispatch(BusinessActions.getBillingAccountDefaultChargeMethod(accountId)),
      ]);
      // With an account, failed locations count as the failure of the whole load. Without one,
      // their failure is passed over and the paying method's result decides.
      return isSuccess(sites) || !account ? paying : sites;
    },
    isReady ? accountId : null,
  );
  useRenewal(() => Promise.all([load.reload(), details.reload()]));

  const hasNone = Object.keys(methods).length === 0;
  // With no methods at all the button shows at once. If some exist but none is found for this
  // account, it waits until the details have arrived without error, since before that the default
  // may merely be unknown.
  const isMethodMissing = hasNone || !(method || details.isFirst || details.error);

  function addMethod() {
    // With nothing stored there is nothing to choose from, so the user goes straight to adding
    // one.
    if (hasNone) navigate("NewPaymentMethod", { billingAccountId: accountId, showACH: true });
    // One is stored, but doesn't pay for this account yet.
    else navigate("EditPaymentMethod", { selectedBillingAccountId: accountId });
  }

  function renderDetails() {
    // An error replaces the whole lower part, the unverified accounts included.
    if (details.error) return <TryAgain {...details} />;
    // The spinner appears just when there is nothing to show yet. A known method or known
    // locations stay visible while they are fetched again. Further down the locations are copied
    // before sorting, because sort works in place and the array belongs to the business state.
    if (details.isFirst && !method && locations.length === 0) return activityIndicator("small");
    return (
      <>
        {unverified.length > 0 ? (
          <View style={styles.section}>
            {unverified.map((one) => (
              <Unverified key={one.id} method={one} onVerify={() => setVerifying(one)} />
            ))}
          </View>
        ) : null}
        {method ? (
          <View style={styles.section}>
            <Caption color={colors.steel}>PAYMENT METHOD</Caption>
            <PaymentMethodField
              paymentMethod={method}
              onPress={() => navigate("EditPaymentMethod", { selectedBillingAccountId: accountId })}
            />
          </View>
        ) : null}
        {locations.length > 0 ? (
          <View style={styles.section}>
            <Caption color={colors.steel}>LOCATION(S) IN THIS ACCOUNT</Caption>
            <BodyText2>These location(s) share the same payment method listed above.</BodyText2>
            {[...locations]
              .sort((one, other) => (one.name < other.name ? -1 : 1))
              .map((location) => (
                <View key={location.id} style={styles.location}>
                  <LocationCell location={location} />
                </View>
              ))}
          </View>
        ) : null}
      </>
    );
  }

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="PAYMENTS" showBack onPressLeft={goBack} />
      {load.isFirst ? activityIndicator("large") : null}
      {load.error ? <TryAgain {...load} /> : null}
      {isReady ? (
        <ScrollView contentContainerStyle={styles.content}>
          <BillingAccountField
            account={account}
            load={load}
            onChoose={(chosen) => {
              setChosenId(chosen?.id);
              // Choosing the account already shown leaves accountId as it was, so the details have
              // to be asked for explicitly. A different choice changes the id that is handed to
              // the load.
              if (chosen?.id === accountId) details.reload();
            }}
          />
          {isMethodMissing ? (
            <ActionButtonView usePhoneXStyling title="ADD PAYMENT METHOD" onPress={addMethod} />
          ) : null}
          {renderDetails()}
        </ScrollView>
      ) : null}
      {verifying ? (
        <VerifyBankAccount
          method={verifying}
          onRequestClose={() => {
            // The window calls this both after a success and when the user turns back, so both
            // loads run again in either case.
            setVerifying(null);
            load.reload();
            details.reload();
          }}
        />
      ) : null}
    </View>
  );
}

const Unverified = ({ method, onVerify }: { method: PaymentMethod; onVerify: () => void }) => (
  <View style={styles.warning}>
    <Caption color={colors.mango}>{`UNVERIFIED ${detailForPaymentMethod(method)}`}</Caption>
    <BodyText2 dark>This payment method is not usable until it has been verified.</BodyText2>
    <KelvoButton type="secondary" labelSize={12} style={styles.verify} onPress={onVerify}>
      VERIFY PAYMENT METHOD
    </KelvoButton>
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: 10 },
  section: { gap: 10, padding: 20 },
  warning: { gap: 10, padding: 16, borderRadius: 4, backgroundColor: colors.flan },
  verify: { alignSelf: "flex-start", minHeight: 34, paddingHorizontal: 14, borderRadius: 4 },
  location: { borderBottomWidth: 1, borderBottomColor: colors.separator },
});
