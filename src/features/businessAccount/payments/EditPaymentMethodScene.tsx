/*
 * Lists the active payment methods as radio rows and saves a tapped one as the default of the
 * billing account given in the params. The mark on a row follows the business state, not the tap,
 * so it moves when the stored default changes; until then the tapped row shows that it is busy.
 * Taps go through a ref that the running save looks at again after each answer. A finished save
 * either leaves the scene or reads the default afresh.
 */
import { useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import type { PaymentMethod } from "#/domain/records/organization";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { reportedNameOf } from "#/shared/payment/describeMethod";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { whyFailed } from "#/state/whyUnsent";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { openNext } from "#/ui/dialogs/dialogs";
import { useAct } from "#/ui/hooks/useAct";
import { useLoad } from "#/ui/hooks/useLoad";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";
import { PaymentMethodField } from "./PaymentMethodField";
import { payWith } from "./payWith";

/** Which of the business's methods pays for one billing account. */
export function EditPaymentMethodScene() {
  const { params, goBack } = useScreen("EditPaymentMethod");
  const { selectedBillingAccountId } = params;
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  const account = useBusinessState(({ billingAccounts }) =>
    billingAccounts.find(({ id }) => id === selectedBillingAccountId),
  );
  const methods = useBusinessState(({ methodEntities }) => methodEntities.methods);
  // Undefined until a default is known for this account. Comparing a row's id with it then gives
  // false, not undefined, so the rows are still drawn as unchosen radios.
  const selected = useBusinessState(
    ({ defaultBillingAccountPaymentMethod }) =>
      defaultBillingAccountPaymentMethod[selectedBillingAccountId],
  );

  // Shared by the first load and by both endings of a save, so that the marked row comes from what
  // the server says.
  const readPaying = () =>
    dispatch(BusinessActions.getBillingAccountDefaultChargeMethod(selectedBillingAccountId));
  useLoad(async () => {
    const found = await dispatch(BusinessActions.findChargeMethods(organizationId));
    const paying = await readPaying();
    // The default is read even if the list failed, but the list's failure is the one reported.
    // When the list succeeded, the result of the second request decides.
    return isSuccess(found) ? paying : found;
  });

  /** The last tap counts, also one that comes while an earlier one is on its way. */
  const wanted = useRef(0);
  // State beside the ref, because the two serve different readers: the row's spinner needs a new
  // render, while the loop below must see the newest id without waiting for one.
  const [tapped, setTapped] = useState<number>();
  const save = useAct(
    async () => {
      // Within one run the saves go out one after another, so an earlier choice can't overtake a
      // later one. Tap 5, then 8 while 5 is being saved: the answer for 5 arrives, the ref holds
      // 8, its result is dropped, and 8 is sent. The run ends with the answer for 8, so a failure
      // of 5 isn't shown either.
      for (;;) {
        const id = wanted.current;
        const result = await dispatch(payWith(selectedBillingAccountId, id));
        if (wanted.current === id) return result;
      }
    },
    ({ response }) => {
      // An answer without a body, or one that names a default, closes the scene. A body without a
      // default keeps it open.
      if (!response || response.defaultChargeMethodId) return goBack();
      // The answer doesn't say what pays now.
      readPaying();
    },
    (_, failure) => {
      openNext({ title: "Warning", subTitle: whyFailed(failure), negativeText: "OK" });
      // It may be another one than before.
      readPaying();
    },
  );

  function choose(method: PaymentMethod) {
    KelvoAnalytics.track("setDefaultPaymentMethod", {
      view: "paymentMethods",
      paymentType: reportedNameOf(method),
      paymentId: method.id,
    });
    // The ref has to be set before the run starts, since the loop takes its first id from there.
    wanted.current = method.id;
    setTapped(method.id);
    save.run();
  }

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="EDIT PAYMENT METHOD" showBack onPressLeft={goBack} />
      <FlatList
        role="radiogroup"
        data={Object.values(methods).filter(({ active }) => active)}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={
          <>
            <View style={styles.section}>
              <Caption color={colors.steel}>BILLING ACCOUNT</Caption>
              <BodyText1 dark numberOfLines={2}>
                {account?.name}
              </BodyText1>
            </View>
            <View style={[styles.section, styles.options]}>
              <Caption color={colors.steel}>PAYMENT METHOD OPTIONS</Caption>
              <BodyText2>
                The selected payment method is applied to all locations in this billing account.
              </BodyText2>
            </View>
          </>
        }
        ItemSeparatorComponent={Line}
        renderItem={({ item }) => (
          <PaymentMethodField
            paymentMethod={item}
            isChosen={item.id === selected}
            isBusy={save.isBusy && item.id === tapped}
            onPress={() => choose(item)}
          />
        )}
      />
      <ActionButtonView
        title="ADD"
        onPress={() =>
          navigate("NewPaymentMethod", {
            billingAccountId: selectedBillingAccountId,
            showACH: true,
          })
        }
      />
    </View>
  );
}

/**
 * Defined outside the scene so that the list gets the same component on each render; a new
 * function each time would make React mount the separators again.
 */
const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  section: { gap: 8, paddingHorizontal: 20, paddingVertical: 16 },
  options: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.silver },
  line: { height: 1, marginHorizontal: 20, backgroundColor: colors.separator },
});
