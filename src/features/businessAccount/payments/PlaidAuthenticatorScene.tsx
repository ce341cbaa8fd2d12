/*
 * Runs the bank's sign-in, lets the user pick a checking account and has the server verify it as a
 * payment method. Messages from the sign-in move the scene along: opening hides the loading text,
 * a public token leads to the list of accounts, and an exit goes back. Picking an account starts
 * the act, which on success reads the billing account's default and leaves two scenes behind.
 * Which page is drawn follows from the sent flag, the linked accounts and the page state, tested
 * in that order.
 */
import { useState } from "react";
import { View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { METHOD_TYPE } from "#/domain/constants/payments";
import { useScreen } from "#/navigation/useScreen";
import type { PlaidAccount, PlaidLinkMessage } from "#/platform/bankLink/link";
import { PlaidLink } from "#/platform/bankLink/PlaidLink";
import { methodsIn } from "#/shared/payment/newMethod";
import { isRefusal, isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { createOnce } from "#/state/createOnce";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { openNext } from "#/ui/dialogs/dialogs";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useUnrecorded } from "#/ui/hooks/useUnrecorded";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import { BodyText1 } from "#/ui/typography/Typography";
import { methodAdded } from "./methodAdded";

const track = (facts: Record<string, unknown>) => KelvoAnalytics.track("PlaidLinkButton", facts);

/**
 * Both fields must match, so a savings account, though also a depository one, is left out.
 */
const isChecking = ({ type, subtype }: PlaidAccount) =>
  type === "depository" && subtype === "checking";

/** The business signs in to its bank, and says which account pays. */
export function PlaidAuthenticatorScene() {
  const { params, goBack, goBackBy } = useScreen("PlaidAuthenticator");
  const { billingAccountId } = params;
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const [page, setPage] = useState<"loading" | "open" | "failed">("loading");
  /** What the user has allowed at the bank. */
  const [linked, setLinked] = useState<{ publicToken: string; accounts: PlaidAccount[] }>();
  // Set once an account is picked, and cleared when the error dialog has closed.
  const [isSent, setIsSent] = useState(false);
  useUnrecorded();

  function onPlaidMessage({ eventName, metadata: all = {} }: PlaidLinkMessage) {
    // The token is split off first, so the metadata handed to the analytics calls below doesn't
    // contain it.
    const { public_token: publicToken, ...metadata } = all;
    track({ eventName, metadata });
    // Tested before the event names, so a message with a token counts as a success whatever its
    // event is called.
    if (publicToken) {
      track({ success: true, metadata });
      // A message without accounts gives an empty list, which leads to the page saying that there
      // is no checking account.
      setLinked({ publicToken, accounts: (metadata.accounts ?? []).filter(isChecking) });
    } else if (eventName === "OPEN") {
      setPage("open");
    } else if (eventName === "EXIT") {
      track({ success: false, metadata });
      goBack();
    }
  }

  const verify = useAct(
    async (publicToken: string, account: PlaidAccount) => {
      const body = { publicToken, account, billingAccountId };
      const verified = await dispatch(
        createOnce({
          request: BusinessActions.verifyOrganizationPlaidAccount(organizationId, body),
          list: BusinessActions.findChargeMethods(organizationId),
          read: methodsIn,
          // Tells whether a listed method is the picked account: for mask 1234 a bank account
          // ending in 1234 matches, a card with the same digits doesn't.
          isSame: ({ type, last4 }) => type === METHOD_TYPE.BANK_ACCOUNT && last4 === account.mask,
          // The token serves once.
          wanted: [account.name, account.mask],
        }),
      );
      if (isSuccess(verified)) {
        bookAnalytics.verifyACHSuccess();
        // Awaited, so the default has been asked for before the success is reported. Its own
        // result doesn't change the outcome.
        await dispatch(BusinessActions.getBillingAccountDefaultChargeMethod(billingAccountId));
      }
      return verified;
    },
    { news: () => methodAdded, goOn: () => goBackBy(2) },
    (error, failure) =>
      openNext(
        {
          title: "Whoops!",
          subTitle:
            // What the app refuses by itself has no type, and says why.
            failure.type && isRefusal(failure)
              ? "Sorry, We were not able to verify your bank account through Plaid. Please try again."
              : error,
          negativeText: "OK",
        },
        // The accounts would cover the dialog.
        { onClosed: () => setIsSent(false) },
      ),
  );

  // Both have to be reset: a leftover empty list or failed page would bring the error straight
  // back. The sign-in was unmounted while the error showed, so it is mounted anew and starts from
  // the beginning.
  const startAgain = () => {
    setLinked(undefined);
    setPage("loading");
  };

  // Must come before the other pages, because the linked accounts are still set while the request
  // runs and the list would open again.
  if (isSent) return activityIndicator("large");
  if (page === "failed" || linked?.accounts.length === 0) {
    return (
      <View style={{ flex: 1 }}>
        <PresentedNavigationBar showBack onPressLeft={goBack} />
        <TryAgain
          error={linked && "There is no checking account at this bank."}
          reload={startAgain}
        />
      </View>
    );
  }
  if (linked) {
    return (
      <ChooseWidget
        visible
        title="Select Your Bank Account"
        value={undefined}
        values={linked.accounts.map((data) => ({ name: `${data.name} - ${data.mask}`, data }))}
        onRequestClose={(chosen) => {
          // Closing the list without a choice gives up the whole scene, not just the list.
          if (!chosen) return goBack();
          setIsSent(true);
          verify.run(linked.publicToken, chosen.data);
        }}
      />
    );
  }
  return (
    <View style={{ flex: 1 }}>
      <PlaidLink onMessage={onPlaidMessage} onFail={() => setPage("failed")} />
      {page === "loading" ? (
        <BodyText1 style={{ padding: 20, textAlign: "center" }}>Loading ...</BodyText1>
      ) : null}
    </View>
  );
}
