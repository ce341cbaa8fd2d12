/*
 * Takes a social security number and hands it on as bare digits. The field keeps the formatted
 * text in state, and the digits are worked out from it on each render, so the two can't drift
 * apart. The button appears only once the number is complete.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { formatSSN, unformatSSN } from "#/domain/forms/ssn";
import { strings } from "#/strings/tableA";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText1, Header1 } from "#/ui/typography/Typography";

type Props = {
  /** The digits given before. */
  ssn: string;
  onSubmit: (ssn: string) => void;
  onShowFAQ: () => void;
};

/** The first step: the tax form needs the social security number. */
export function TaxFormView({ ssn: given, onSubmit, onShowFAQ }: Props) {
  // Digits from an earlier visit are formatted as typed ones are. The usual form, 123-45-6789, has
  // nine digits and two dashes, which is the maxLength of 11.
  const [ssn, setSsn] = useState(formatSSN(given));
  // Used for both the check and the result: eight digits keep the button hidden, and onSubmit
  // never gets the dashes.
  const digits = unformatSSN(ssn);
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer>
        <View style={styles.intro}>
          <Header1 role="heading">{strings.w9_tax_form}</Header1>
          <BodyText1>{strings.w9_tax_instructions}</BodyText1>
          <Pressable accessibilityRole="link" hitSlop={12} onPress={onShowFAQ}>
            <BodyText1 bold style={{ color: colors.basil }}>
              {strings.read_our_faq}
            </BodyText1>
          </Pressable>
        </View>
        <FloatingLabelTextInput
          placeholder={strings.your_social_secure_number}
          keyboardType="number-pad"
          autoComplete="off"
          maxLength={11}
          returnKeyType="done"
          value={ssn}
          onChangeText={(text) => setSsn(formatSSN(text))}
        />
      </ScrollViewContainer>
      <ActionButtonView
        title={strings.next}
        showButton={digits.length === 9}
        onPress={() => onSubmit(digits)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { alignItems: "flex-start", gap: 12, marginTop: 20, marginHorizontal: 20 },
});
