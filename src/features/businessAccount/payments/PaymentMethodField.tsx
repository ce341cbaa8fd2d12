/*
 * Draws a payment method as a pressable row with an icon, a name and a detail tag. The same row
 * serves two uses, told apart by whether isChosen was passed: a radio in a list of choices, or a
 * framed button with an arrow.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { METHOD_TYPE } from "#/domain/constants/payments";
import { isUnverified } from "#/domain/money/isUnverified";
import type { PaymentMethod } from "#/domain/records/organization";
import { detailForPaymentMethod } from "#/shared/payment/describeMethod";
import { RadioCircle } from "#/ui/choices/RadioCircle";
import { RightArrow } from "#/ui/icons/arrows";
import { WarningInfoIcon } from "#/ui/icons/marks";
import { BankIcon, CheckMoneyIcon, CreditCardIcon } from "#/ui/icons/payments";
import { Tag } from "#/ui/lists/Tag";
import { BodyText1 } from "#/ui/typography/Typography";

/**
 * Looked up by the method's type. A type that has no entry here yields undefined, and the row then
 * shows its tag without a name.
 */
const kinds: Record<number, { icon: ReactNode; name: string }> = {
  [METHOD_TYPE.BANK_ACCOUNT]: { icon: <BankIcon />, name: "Bank Transfer" },
  [METHOD_TYPE.CARD]: { icon: <CreditCardIcon />, name: "Credit Card" },
  [METHOD_TYPE.CHECK]: { icon: <CheckMoneyIcon />, name: "Check by Mail" },
};

type Props = {
  paymentMethod: PaymentMethod;
  onPress: () => void;
  /** Where one of several is chosen: whether it is this one. */
  isChosen?: boolean;
  /**
   * Puts a spinner where the circle or arrow would be. The row can still be pressed meanwhile,
   * which the edit scene relies on to take a later tap.
   */
  isBusy?: boolean;
};

/** One way to pay, as a row. */
export function PaymentMethodField({ paymentMethod, onPress, isChosen, isBusy }: Props) {
  const kind = kinds[paymentMethod.type];
  // False and undefined differ here: false gives a radio with an empty circle, while leaving the
  // prop out gives a button. Testing for truth instead would turn unchosen radios into buttons.
  const isChoice = isChosen !== undefined;
  return (
    <Pressable
      role={isChoice ? "radio" : "button"}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChoice ? styles.choice : styles.framed]}
    >
      <View style={styles.icon}>
        {isUnverified(paymentMethod) ? <WarningInfoIcon /> : kind?.icon}
      </View>
      <BodyText1 dark style={{ flex: 1 }}>
        {kind?.name}
      </BodyText1>
      <Tag copy={detailForPaymentMethod(paymentMethod)} />
      {isBusy ? (
        <ActivityIndicator size={24} color={colors.steel} />
      ) : isChoice ? (
        <RadioCircle size={24} isOn={isChosen} />
      ) : (
        <RightArrow tintColor={colors.steel} scale={0.8} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 60, padding: 12 },
  choice: { paddingHorizontal: 20 },
  framed: { borderWidth: 1, borderRadius: 4, borderColor: colors.separator },
  icon: { width: 26, alignItems: "center" },
});
