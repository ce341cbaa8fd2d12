/*
 * Takes typed bank details and stores them as a payment method for the billing account named in
 * the route's params. The form hands its body to the act, which records the attempt and sends it;
 * success shows the shared news and then leaves, while a failure opens a dialog with the error's
 * text. Both outcomes are also recorded as viewed dialogs.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { TransferMethodBody } from "#/domain/records/organization";
import { useScreen } from "#/navigation/useScreen";
import { DirectDepositView } from "#/shared/payment/DirectDepositView";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { openNext } from "#/ui/dialogs/dialogs";
import { useAct } from "#/ui/hooks/useAct";
import { useUnrecorded } from "#/ui/hooks/useUnrecorded";
import { methodAdded } from "./methodAdded";
import { useAddMethod } from "./useAddMethod";

const trackDialog = (modalType: "success" | "error", modalMessage: string) =>
  KelvoAnalytics.track("viewedModal", { modalType, modalMessage, view: "addPaymentMethod" });

/** A bank account, typed in. Two small deposits will tell whether it belongs to the business. */
export function AddPaymentMethodScene() {
  const { params, goBack, goBackBy } = useScreen("AddPaymentMethod");
  const addMethod = useAddMethod(params.billingAccountId ?? 0);
  useUnrecorded();
  useEffect(() => KelvoAnalytics.screen("addPaymentMethod"), []);

  const add = useAct(
    (body: TransferMethodBody) => {
      // Recorded before sending, so attempts that fail are counted as well.
      KelvoAnalytics.track("addAchPayment", { scene: "addPaymentMethodScene" });
      return addMethod(body);
    },
    {
      news() {
        trackDialog("success", "Payment method successfully added!");
        return methodAdded;
      },
      // Two steps back also skip the scene that led here: coming from the manual link of the new
      // payment method scene, the user lands on the one before it.
      goOn: () => goBackBy(2),
    },
    (error) => {
      trackDialog("error", error);
      openNext({ title: "Whoops!", subTitle: error, negativeText: "CLOSE" });
    },
  );

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="ACH BANK TRANSFER" showBack onPressLeft={goBack} />
      <DirectDepositView isSubmitting={add.isBusy} onCreateMethod={add.run} />
    </View>
  );
}
