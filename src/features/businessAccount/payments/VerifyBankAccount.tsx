/*
 * Asks for the amounts of two small deposits and sends them to have a bank account verified. The
 * amounts are held in cents and formatted for display, so each keystroke is read back from the
 * formatted text. The act sends the request together with a check against the list of methods,
 * then closes the window on success or opens a dialog on failure. The typed amounts remain after a
 * failure, ready to be corrected.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";
import { formatDollars } from "#/domain/money/dollars";
import { isUnverified } from "#/domain/money/isUnverified";
import type { PaymentMethod } from "#/domain/records/organization";
import type { TextInput } from "#/platform/inputs/TextInput";
import { removeNonNumber } from "#/shared/payment/CardFormatter";
import { iconForACH } from "#/shared/payment/cardPictures";
import {
  detailForPaymentMethod,
  iconForPaymentMethod,
  nameForPaymentMethod,
} from "#/shared/payment/describeMethod";
import { isAnswer, isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { openNext } from "#/ui/dialogs/dialogs";
import { useAct } from "#/ui/hooks/useAct";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText1, Header2 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";

/** $99.99 */
const LONGEST_AMOUNT = 6;

/** In cents. The digits move up from the right: 5, 0, 1 is $5.01. */
const readCents = (text: string) => Number(removeNonNumber(text)) || null;

/**
 * onRequestClose serves the back arrow, the window's own request to close and a successful
 * verification alike, so the parent can't tell them apart.
 */
type Props = { method: PaymentMethod; onRequestClose: () => void };

/** Who knows the two small deposits on a bank account may pay with it. */
export function VerifyBankAccount({ method, onRequestClose }: Props) {
  const dispatch = useAppDispatch();
  const organizationId = useBusinessState(({ me }) => me.organizationId ?? 0);
  // In cents and in the order of the fields; null stands for a field without an amount.
  const [amounts, setAmounts] = useState<[number | null, number | null]>([null, null]);
  const [first, second] = amounts;
  const secondField = useRef<TextInput>(null);

  useEffect(() => KelvoAnalytics.screen("verifyBankAccount"), []);

  const verify = useAct(
    async () => {
      KelvoAnalytics.track("verifyBankAccount", { action: "submit" });
      const list = BusinessActions.findChargeMethods(organizationId);
      // Judges by a fresh list whether the account has been verified. A method missing from that
      // list counts as not verified.
      const isVerified = whether(list, ({ entities }) => {
        const fresh = entities.methods?.[method.id];
        return fresh !== undefined && !isUnverified(fresh);
      });
      const request = BusinessActions.verifyOrganizationChargeMethod(organizationId, method.id, {
        amounts,
      });
      // The check goes along with the request, so the outcome can also be judged by the state of
      // the method in the list.
      const result = await dispatch(carryOut(request, isVerified));
      if (isSuccess(result)) {
        KelvoAnalytics.track("verifyBankAccount", { result: "succeeded" });
        // Who has turned back sees it in the list.
        dispatch(list);
      }
      return result;
    },
    onRequestClose,
    (error, failure) => {
      // Where the failure is an answer from the server, the dialog has a fixed text about the
      // code; otherwise it shows the error's own text.
      KelvoAnalytics.track("verifyBankAccount", { result: "failed" });
      openNext({
        title: "Whoops!",
        subTitle: isAnswer(failure) ? "The verification code failed. Please try again." : error,
        negativeText: "CLOSE",
      });
    },
  );

  // Common to both fields. Null becomes an empty string, which keeps the input controlled and lets
  // the placeholder show. The length limit counts the formatted text, sign and point included, so
  // $50.12 is already full.
  const amountField = (cents: number | null) => ({
    small: true,
    keyboardType: "number-pad" as const,
    maxLength: LONGEST_AMOUNT,
    value: cents === null ? "" : formatDollars(cents),
  });

  // Each field replaces its own amount and keeps the other. Submitting the first moves the focus
  // to the second; its submit behavior doesn't blur the field, so the keyboard stays up in
  // between.
  return (
    <Window visible onRequestClose={onRequestClose}>
      <View style={[ModalStyle.container, styles.page]}>
        <PresentedNavigationBar
          title="VERIFY YOUR BANK ACCOUNT"
          showBack
          onPressLeft={onRequestClose}
        />
        <ScrollViewContainer>
          <BodyText1 dark style={styles.text}>
            2 micro-deposits have been issued to your account. It will take 1-2 business days for
            them to appear on your bank statement. When they appear, please confirm the amounts
            below:
          </BodyText1>
          <View style={styles.account}>
            {iconForPaymentMethod(method)}
            <View style={{ flex: 1, gap: 6 }}>
              <Header2>{nameForPaymentMethod(method)}</Header2>
              <View style={styles.detail}>
                {iconForACH()}
                <BodyText1 style={styles.digits}>{detailForPaymentMethod(method)}</BodyText1>
              </View>
            </View>
          </View>
          <View style={{ flexDirection: "row" }}>
            <FloatingLabelTextInput
              {...amountField(first)}
              autoFocus
              placeholder="DEPOSIT 1"
              onChangeText={(text) => setAmounts([readCents(text), second])}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => secondField.current?.focus()}
            />
            <FloatingLabelTextInput
              {...amountField(second)}
              ref={secondField}
              placeholder="DEPOSIT 2"
              onChangeText={(text) => setAmounts([first, readCents(text)])}
            />
          </View>
        </ScrollViewContainer>
        <ActionButtonView title="VERIFY DEPOSIT" isLoading={verify.isBusy} onPress={verify.run} />
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  text: { padding: 20, textAlign: "center" },
  account: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    marginHorizontal: 20,
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.separator,
  },
  detail: { flexDirection: "row", alignItems: "center", gap: 10 },
  digits: { fontSize: 20, letterSpacing: 2 },
});
