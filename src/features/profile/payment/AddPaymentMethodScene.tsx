/*
 * Shows the form for one payout type, picked by the route's type, and saves what it submits. Cards
 * and direct deposits go straight to createMethod, while a check first needs its address located
 * and stored on the worker. Both paths share the same tracking, error dialog and way out. When the
 * route carries fromActivate, the success message is dropped, the way back is one screen instead
 * of two, and a check stops at the stored address.
 */
import { type ReactNode, useEffect } from "react";
import { View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { TransferMethodBody } from "#/domain/records/organization";
import type { PayoutType } from "#/navigation/routes";
import { useScreen } from "#/navigation/useScreen";
import { CardView } from "#/shared/payment/CardView";
import { CheckByMailView } from "#/shared/payment/CheckByMailView";
import { DirectDepositView } from "#/shared/payment/DirectDepositView";
import { useCreateMethod } from "#/shared/payment/useCreateMethod";
import {
  type MailingAddress,
  mailingAddressOf,
} from "#/shared/places/address/MailingAddressFields";
import { useLocateAddress } from "#/shared/places/address/useLocateAddress";
import { isSuccess } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { openNext } from "#/ui/dialogs/dialogs";
import { useAct } from "#/ui/hooks/useAct";
import { useUnrecorded } from "#/ui/hooks/useUnrecorded";

/**
 * Keyed by PayoutType, so a new type does not compile until it has an event here, a title below
 * and a form in the scene.
 */
const events: Record<PayoutType, string> = {
  "Debit Card": "addDebitCardPayment",
  "Direct Deposit": "addAchPayment",
  Check: "addMailPayment",
};

/**
 * The label for direct deposit may hold a line break, which becomes a space for the bar; replace
 * with a string swaps only the first one.
 */
const titles: Record<PayoutType, string> = {
  "Debit Card": stringsB.debit_card,
  "Direct Deposit": stringsB.direct_deposit.replace("\n", " "),
  Check: stringsB.check,
};

/** A new way to be paid. Saved, it leads back to the list of all of them. */
export function AddPaymentMethodScene() {
  const { params, goBack, goBackBy } = useScreen("AddPaymentMethod");
  const { type, fromActivate } = params;
  const dispatch = useAppDispatch();
  const user = useWorkerState(ownUser);
  const createMethod = useCreateMethod();
  const locate = useLocateAddress();
  useUnrecorded();
  useEffect(() => KelvoAnalytics.screen("addPaymentMethodScene"), []);

  // Two screens back skips the list of types that led here.
  const added = {
    news: () =>
      fromActivate
        ? null
        : {
            title: strings.confirm,
            subTitle: strings.payment_method_successfully_added,
            negativeText: strings.close,
          },
    // From here the same method could be added again.
    goOn: () => (fromActivate ? goBack() : goBackBy(2)),
  };

  const tell = (error: string) =>
    openNext({ title: strings.whoops, subTitle: error, negativeText: strings.close });

  const track = () => KelvoAnalytics.track(events[type], { scene: "addPaymentMethodScene" });

  // Tracks the attempt before the request, so failed attempts are counted too.
  const create = useAct(
    async (body: TransferMethodBody) => {
      track();
      return createMethod(body);
    },
    added,
    tell,
  );

  /** A check is promised only once the servers know where it goes. */
  const sendChecksTo = useAct(
    async (address: MailingAddress) => {
      track();
      // Gigs are looked for around it, but a PO box lies nowhere.
      const located = await locate(address, true);
      // Without a located address nothing is written: neither the worker's address nor a payment
      // method.
      if (!located) return null;
      // Compares the stored address field by field with the one typed, not with the located
      // result. One differing field, such as another zip code, means the change is not stored yet.
      const isStored = whether(WorkerActions.getMe(), ({ entities, result }) => {
        const stored = mailingAddressOf(entities.user?.[result]?.worker);
        const fields = Object.keys(stored) as (keyof MailingAddress)[];
        return fields.every((field) => stored[field] === address[field]);
      });
      const saved = await dispatch(
        carryOut(WorkerActions.updateMe({ worker: { address: located } }), isStored),
      );
      // The method is created only after the address is saved. If the save failed, or the route
      // came with fromActivate, the result of the save itself is the outcome.
      const isWanted = isSuccess(saved) && !fromActivate;
      return isWanted ? createMethod({ type: 300 }) : saved;
    },
    added,
    tell,
  );

  // All three elements are made on each render, but only the one returned for the type is mounted.
  // The check form needs the user's record, so nothing stands under the bar until that is there.
  const forms: Record<PayoutType, ReactNode> = {
    "Debit Card": <CardView isSubmitting={create.isBusy} onCreateMethod={create.run} />,
    "Direct Deposit": (
      <DirectDepositView isSubmitting={create.isBusy} onCreateMethod={create.run} />
    ),
    Check: user ? (
      <CheckByMailView user={user} isSubmitting={sendChecksTo.isBusy} onSubmit={sendChecksTo.run} />
    ) : null,
  };

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={titles[type]} showBack onPressLeft={goBack} />
      {forms[type]}
    </View>
  );
}
