/*
 * Lists the worker's payment methods and lets one be marked as the default. The scene loads the
 * methods and the default into the worker state, and the list reads both from there, so a mark
 * moves when the state changes and not at the press itself. Choices go through one save that
 * repeats until it has sent the latest pick. Adding a method is left to other screens.
 */
import { useEffect, useRef } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { METHOD_TYPE } from "#/domain/constants/payments";
import type { PaymentMethod } from "#/domain/records/organization";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { iconForCard } from "#/shared/payment/cardPictures";
import {
  detailForPaymentMethod,
  iconForPaymentMethod,
  nameForPaymentMethod,
  reportedNameOf,
} from "#/shared/payment/describeMethod";
import { payBy, tellUnpaid } from "#/shared/payment/payBy";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { RadioCircle } from "#/ui/choices/RadioCircle";
import { openNext } from "#/ui/dialogs/dialogs";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText1, Header2 } from "#/ui/typography/Typography";

/** How the worker is paid, and which way the next pay takes. */
export function PaymentScene() {
  const { goBack } = useScreen("Payment");
  const dispatch = useAppDispatch();
  const methods = useWorkerState(({ entities }) => entities.methods);
  // A first method is the default at once, and another phone may choose another one.
  const load = useFreshRecord(async () => {
    // Both requests run side by side, but only the answer about the methods is returned. A failed
    // answer about the default therefore does not replace the list with the retry view.
    const [found] = await Promise.all([
      dispatch(WorkerActions.findPaymentMethods()),
      // Without it no method is marked, and each can be chosen.
      dispatch(WorkerActions.getDefaultPaymentMethod()),
    ]);
    return found;
  }, null);
  useEffect(() => KelvoAnalytics.screen("paymentMethodsScene"), []);

  // The order matters: an error comes before the spinner, and the empty state comes last, so that
  // "no methods" is not claimed while the first load is still running. An error hides methods
  // already in the state.
  function renderPage() {
    if (load.error) return <TryAgain {...load} />;
    if (load.isFirst) return activityIndicator("large");
    const list = Object.values(methods);
    if (list.length > 0) return <Methods methods={list} />;
    return (
      <EmptyState
        header={strings.input_a_payment_method}
        subtext={strings.input_a_payment_method_subtitle}
      />
    );
  }

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.payment_methods_title} showBack onPressLeft={goBack} />
      <View style={{ flex: 1 }}>{renderPage()}</View>
      <ActionButtonView title={strings.add} onPress={() => navigate("PaymentMethodsList")} />
    </View>
  );
}

function Methods({ methods }: { methods: PaymentMethod[] }) {
  const dispatch = useAppDispatch();
  // The mark comes from the state and not from the last press, so a choice that fails to save
  // leaves the old mark in place.
  const chosen = useWorkerState(({ defaultPaymentMethod }) => defaultPaymentMethod);

  /** The last press counts, also one that comes while an earlier one is on its way. */
  const wanted = useRef(0);
  // Success needs no message, since the moved mark shows it, and the screen stays open. A failure
  // is passed whole to tellUnpaid, which is why the plain error text goes unused.
  const save = useAct(
    async () => {
      // Sends the wanted id, then looks whether it changed during the wait. Press 7, then 9 before
      // the answer: the result for 7 is dropped, even a failed one, and 9 is sent. Press 7, 9 and
      // 7 again: the ids match, so the first result stands and nothing more is sent.
      for (;;) {
        const id = wanted.current;
        const result = await dispatch(payBy(id));
        if (wanted.current === id) return result;
      }
    },
    () => {},
    (_error, failure) => tellUnpaid(failure),
  );

  function choose(method: PaymentMethod) {
    // Leaves before wanted is touched, so pressing an inactive method does not disturb a save
    // under way.
    if (!method.active) {
      return openNext({
        title: strings.warning,
        subTitle: strings.this_payment_method_is_not_active,
        negativeText: strings.ok,
      });
    }
    KelvoAnalytics.track("setDefaultPaymentMethod", {
      scene: "paymentMethodsScene",
      paymentType: reportedNameOf(method),
      paymentId: method.id,
    });
    // Must be set before run, because the loop reads it at its start. It also keeps the initial 0
    // from being sent as an id.
    wanted.current = method.id;
    void save.run();
  }

  // Saving dims the list but does not disable it, so a later press can still replace the pick.
  return (
    <ScrollView role="radiogroup" style={save.isBusy && styles.busy}>
      {methods.map((method) => {
        // A method without a name gets no row, and so cannot be chosen here.
        const name = nameForPaymentMethod(method);
        if (!name) return null;
        const detail = detailForPaymentMethod(method);
        return (
          <View key={method.id} style={styles.row}>
            <View style={styles.icon}>{iconForPaymentMethod(method)}</View>
            <View style={styles.texts}>
              <Header2>{name}</Header2>
              <View style={styles.details}>
                {iconForCard(method.name, method.type === METHOD_TYPE.BANK_ACCOUNT)}
                <BodyText1 style={styles.detail}>{detail}</BodyText1>
              </View>
            </View>
            <Pressable
              role="radio"
              aria-checked={method.id === chosen}
              aria-label={`${name} ${detail}`}
              hitSlop={10}
              onPress={() => choose(method)}
            >
              <RadioCircle isOn={method.id === chosen} />
            </Pressable>
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * The fixed icon width keeps the names aligned from row to row.
 */
const styles = StyleSheet.create({
  busy: { opacity: 0.5 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 90,
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  icon: { width: 30, alignItems: "center", opacity: 0.6 },
  texts: { flex: 1, gap: 6 },
  details: { flexDirection: "row", alignItems: "center", gap: 8 },
  detail: { fontSize: 20, lineHeight: 26, letterSpacing: 2, opacity: 0.6 },
});
