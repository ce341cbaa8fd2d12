/*
 * Lets the user switch between a card form and the bank account panel, and stores a card submitted
 * from the form. The choice of kind lives here and decides which of the two is mounted. Bank
 * accounts leave this scene by navigation, so the act below serves cards alone.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { TransferMethodBody } from "#/domain/records/organization";
import { useScreen } from "#/navigation/useScreen";
import { CardView } from "#/shared/payment/CardView";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useAct } from "#/ui/hooks/useAct";
import { useUnrecorded } from "#/ui/hooks/useUnrecorded";
import { FieldScrollView } from "#/ui/keyboard/FieldScrollView";
import { methodAdded } from "./methodAdded";
import { NewAchTransfer } from "./NewAchTransfer";
import { type ChargeMethodKind, PaymentMethodChooser } from "./PaymentMethodChooser";
import { useAddMethod } from "./useAddMethod";

/** A card or a bank account that will pay for the shifts of one billing account. */
export function NewPaymentMethodScene() {
  const { params, goBack } = useScreen("NewPaymentMethod");
  // Left out, showACH counts as true, so a caller has to pass false to hide manual entry.
  const { billingAccountId, showACH = true, fromShiftSummary, afterCreatedMethod } = params;
  const [kind, setKind] = useState<ChargeMethodKind>("card");
  const addMethod = useAddMethod(billingAccountId);
  useUnrecorded();
  useEffect(() => bookAnalytics.newPaymentMethodSceneDidLoad(), []);

  const add = useAct(
    (body: TransferMethodBody) => {
      KelvoAnalytics.track("addCardPayment", { scene: "NewPaymentMethodScene" });
      return addMethod(body);
    },
    {
      news: () => methodAdded,
      goOn() {
        // The caller's callback runs before this scene goes back, and just for callers that set
        // both params.
        if (fromShiftSummary) afterCreatedMethod?.();
        goBack();
      },
    },
  );

  // One element for both branches. Its choice is held by this scene and survives the swap, while
  // whatever the card form keeps in its own state is lost when it unmounts.
  const chooser = <PaymentMethodChooser chosen={kind} onChoose={setKind} />;
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="ADD PAYMENT METHOD" showBack onPressLeft={goBack} />
      {kind === "card" ? (
        <CardView header={chooser} isSubmitting={add.isBusy} onCreateMethod={add.run} />
      ) : (
        <FieldScrollView>
          {chooser}
          <NewAchTransfer billingAccountId={billingAccountId} showACH={showACH} />
        </FieldScrollView>
      )}
    </View>
  );
}
