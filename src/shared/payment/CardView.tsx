/*
 * Collects a card's name, number, expiry date and code and passes them to onCreateMethod. Each
 * change runs the whole form through formatValues, and the formatted result is what the fields
 * show. A finished field moves the focus to the next one, from number to month to year to code.
 * The save button depends on isComplete, so submit does no checks of its own.
 */
import { type ComponentProps, type Ref, useRef, useState } from "react";
import { PixelRatio, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { TextInput } from "#/platform/inputs/TextInput";
import { strings } from "#/strings/tableB";
import { useSpoken } from "#/ui/hooks/useSpoken";
import { CardIcon } from "#/ui/icons/payments";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import {
  type CardForm,
  emptyCard,
  formatValues,
  isComplete,
  isValidCardnumber,
  removeNonNumber,
} from "./CardFormatter";
import type { PayoutFormProps } from "./PayoutForm";

/** Sixteen digits in four groups. */
const NUMBER_LENGTH = 19;

/**
 * The normal font size of the digits, and the upper limit for the card number.
 */
const DIGITS = 20;
/**
 * Limits how far the system's font scale enlarges the digits. DigitField and sizeOfNumber must use
 * the same limit, or the computed size won't match what is drawn.
 */
const MAX_GROWTH = 1.3;

/** All of its digits are in sight, on small phones too. */
function sizeOfNumber(isEmpty: boolean) {
  const room = device.window.width - 82;
  // The estimated width of the text in multiples of the font size. The placeholder is longer than
  // a typed number and needs more.
  const ems = isEmpty ? 12.8 : 10.3;
  // On a window 320 wide, 238 remain. At normal scale the placeholder gets 238 / 12.8, about 18.6,
  // and a typed number the full 20. At a scale of 1.3 or more they shrink to about 14.3 and 17.8.
  return Math.min(DIGITS, room / (ems * Math.min(MAX_GROWTH, PixelRatio.getFontScale())));
}

/** A debit or credit card. */
export function CardView({ header, isSubmitting, onCreateMethod }: PayoutFormProps) {
  // Holds formatted texts, so the number contains spaces and a year typed as 2031 is kept as 31.
  const [form, setForm] = useState(emptyCard);
  const number = useRef<TextInput>(null);
  const month = useRef<TextInput>(null);
  // This field has no maxLength, because a phone may fill in four digits; formatValues shortens
  // them to two.
  const year = useRef<TextInput>(null);
  const code = useRef<TextInput>(null);

  /** The next field gets the focus as soon as this one is filled. A phone can fill in all of them at once. */
  const change = (field: keyof CardForm) => (text: string) => {
    // Serves only to decide about the focus. It starts from the rendered form, which is enough
    // because each check looks at the field that has just changed, and the number is formatted
    // without the others.
    const changed = formatValues({ ...form, [field]: text });
    // Starts from the latest form, so several changes before the next render add up instead of
    // overwriting each other. The whole form is formatted again because a new number can shorten
    // the code: after a change from 3782 to 4242, a code of 1234 becomes 123.
    setForm((last) => formatValues({ ...last, [field]: text }));
    // Waits for a valid number instead of a fixed length, since the length depends on the brand.
    if (field === "number" && isValidCardnumber(changed.number)) month.current?.focus();
    // A typed 3 becomes 03 and moves on at once; a typed 1 waits for a second digit.
    if (field === "expiryMonth" && changed.expiryMonth.length === 2) year.current?.focus();
    if (field === "expiryYear" && changed.expiryYear.length === 2) code.current?.focus();
  };

  // The state is already formatted, so only the spaces in the number have to go.
  const submit = () =>
    onCreateMethod({
      cardholderName: form.name,
      cardNumber: removeNonNumber(form.number),
      expMonth: form.expiryMonth,
      expYear: form.expiryYear,
      cvc: form.cvc,
      type: 200,
    });

  // Numbers that are still shorter bring up no warning while they are being typed.
  const isWrong = form.number.length === NUMBER_LENGTH && !isValidCardnumber(form.number);
  useSpoken(isWrong ? strings.invalid_card_number : null);
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer>
        {header}
        <FloatingLabelTextInput
          placeholder={strings.name_on_card}
          autoCapitalize="words"
          autoComplete="cc-name"
          autoCorrect={false}
          returnKeyType="next"
          submitBehavior="submit"
          value={form.name}
          onChangeText={change("name")}
          onSubmitEditing={() => number.current?.focus()}
        />
        <View style={styles.rows}>
          <View>
            <Text style={styles.label}>{strings.card_number}</Text>
            <View style={styles.number}>
              <CardIcon />
              <DigitField
                ref={number}
                accessibilityLabel={strings.card_number}
                autoComplete="cc-number"
                placeholder="XXXX - XXXX - XXXX - XXXX"
                maxLength={NUMBER_LENGTH}
                value={form.number}
                onChangeText={change("number")}
                style={{ flex: 1, fontSize: sizeOfNumber(form.number === "") }}
              />
            </View>
            {isWrong ? (
              <Text role="alert" style={styles.warning}>
                {strings.invalid_card_number}
              </Text>
            ) : null}
          </View>
          <View style={styles.row}>
            <View style={styles.cell}>
              <Text style={[styles.label, styles.wide]}>{strings.exp_date}</Text>
              <DigitField
                ref={month}
                autoComplete="cc-exp-month"
                placeholder="MM"
                maxLength={2}
                value={form.expiryMonth}
                onChangeText={change("expiryMonth")}
              />
            </View>
            <View style={styles.cell}>
              <Text style={styles.label}> </Text>
              <DigitField
                ref={year}
                autoComplete="cc-exp-year"
                placeholder="YY"
                value={form.expiryYear}
                onChangeText={change("expiryYear")}
              />
            </View>
            <View style={styles.cell}>
              <Text style={styles.label}>CVC</Text>
              <DigitField
                ref={code}
                autoComplete="cc-csc"
                placeholder="CVC"
                maxLength={4}
                value={form.cvc}
                onChangeText={change("cvc")}
              />
            </View>
          </View>
        </View>
      </ScrollViewContainer>
      <ActionButtonView
        title={strings.save}
        showButton={isComplete(form)}
        isLoading={isSubmitting}
        onPress={submit}
      />
    </View>
  );
}

/**
 * The shared look of the digit fields. The ref arrives among the other props and is passed on with
 * them. Because rest is spread after the defaults, a field can override those, while style comes
 * last and is merged, so the card number changes its font size and keeps everything else.
 */
const DigitField = ({
  style,
  ...rest
}: ComponentProps<typeof TextInput> & { ref: Ref<TextInput> }) => (
  <TextInput
    keyboardType="number-pad"
    placeholderTextColor={colors.silver}
    maxFontSizeMultiplier={MAX_GROWTH}
    {...rest}
    style={[styles.digits, style]}
  />
);

/**
 * Three cells of 30% leave 10% of the row, which space-between splits into two equal gaps.
 */
const styles = StyleSheet.create({
  rows: { gap: 24, padding: 20 },
  row: { flexDirection: "row", justifyContent: "space-between" },
  cell: { width: "30%" },
  label: { fontFamily: "ProximaNova-Semibold", fontSize: 14, color: colors.blackTitle },
  // Into the room above the year.
  wide: { marginRight: -70 },
  number: { flexDirection: "row", alignItems: "center", gap: 12 },
  digits: {
    minWidth: 0,
    minHeight: 44,
    paddingHorizontal: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
    fontFamily: "ProximaNova-Regular",
    fontSize: DIGITS,
    color: colors.blackTitle,
  },
  warning: {
    marginTop: 8,
    fontFamily: "ProximaNova-Regular",
    fontSize: 14,
    color: colors.brandRed,
  },
});
