/*
 * Asks the worker to accept the insurance terms and takes the name, address and relationship of a
 * beneficiary, all three optional. The fields are edited in a form of their own that starts from
 * what was given, and the caller hears of them only through onSubmit. Two check boxes must both be
 * on before the button appears at all, and a third one beside the button then enables it.
 */
import { useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import { Autocomplete } from "#/shared/places/address/Autocomplete";
import { strings } from "#/strings/tableA";
import { CheckPicture } from "#/ui/artwork/CheckPicture";
import { CheckBox } from "#/ui/choices/CheckBox";
import { useDialog } from "#/ui/dialogs/useDialog";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { NameField } from "#/ui/inputs/NameField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import type { FieldScroll } from "#/ui/keyboard/FieldScrollView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText1, BodyText2, Header1 } from "#/ui/typography/Typography";
import type { Beneficiary } from "./usePreparePapers";

type Props = {
  /** As submitted before. */
  beneficiary: Beneficiary;
  /**
   * Gets the whole beneficiary as it stands in the form, including fields that were left as they
   * were.
   */
  onSubmit: (beneficiary: Beneficiary) => void;
};

/**
 * Made once, when the module loads: the key is read at that moment, and each render passes the
 * same object to Autocomplete. The components entry limits the suggestions to addresses in the
 * United States.
 */
const query = {
  key: getWorkGeocodingKey(),
  language: "en",
  type: "address",
  components: "country:us",
};

/**
 * The names follow the order of the inputs on the screen, so a field that is added or moved below
 * has to change here too. With "as const" they stay literal names instead of plain strings.
 */
const order = ["beneficiaryName", "beneficiaryAddress", "beneficiaryRelationship"] as const;

/**
 * Adds the word in brackets to a placeholder: "Address" becomes "Address (optional)" where
 * strings.optional is "optional".
 */
const optional = (text: string) => `${text} (${strings.optional})`;

/** The second step: whoever works is insured, and may say who gets the money. */
export function InsuranceFormView({ beneficiary: given, onSubmit }: Props) {
  // The acceptances aren't part of the beneficiary, so they start as false on each mount. A worker
  // who comes back to this step finds the fields filled in but has to accept again.
  const [acceptedFee, setAcceptedFee] = useState(false);
  const [acceptedTerms, setAcceptedTerms] = useState(false);
  // Kept here rather than in the view above the button, so it outlives that view. If the worker
  // ticks all three boxes and then clears the first, the button goes; once the first is ticked
  // again, the button is back and enabled at once.
  const [checked, setChecked] = useState(false);
  // The address changes in two ways, both through change: as typed, and when a suggestion is
  // pressed. A suggestion gives its formatted_address, or its description if it has none, so one
  // with only the description "5 Main St" fills in "5 Main St".
  const [beneficiary, change] = useForm(given);
  const { field } = useFields(order, beneficiary, change);
  const dialog = useDialog();
  // Read with "?." when the timer fires, because half a second after the focus the screen may be
  // gone and the ref empty.
  const scroll = useRef<FieldScroll>(null);
  /** Once the keyboard is up. */
  const scrollToEnd = () => setTimeout(() => scroll.current?.scrollToEnd(true), 500);

  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer ref={scroll}>
        <View style={styles.terms}>
          <Header1 role="heading">{strings.insurance_coverage}</Header1>
          <BodyText1>
            {strings.occupational_accident}
            <BodyText1 bold> {strings.to_use_kelvo_you_must}</BodyText1>
          </BodyText1>
          <CheckBox
            isChecked={acceptedFee}
            onClick={setAcceptedFee}
            rightText={strings.i_accept}
            rightTextStyle={acceptedFee && styles.accepted}
          />
          <CheckBox
            isChecked={acceptedTerms}
            onClick={setAcceptedTerms}
            rightText={`${strings.i_understand} ${strings.health_insurance}`}
            rightTextStyle={acceptedTerms && styles.accepted}
          />
        </View>
        <NameField
          {...field("beneficiaryName")}
          placeholder={optional(strings.beneficiary_name)}
          showAboutIcon
          onPressAboutIcon={() =>
            dialog.show({
              title: strings.beneficiary,
              titleColor: colors.blackTitle,
              subTitle: strings.the_person_or_entity,
              positiveText: strings.ok,
              positiveBackgroundColor: colors.basil,
            })
          }
        />
        <Autocomplete
          {...field("beneficiaryAddress")}
          placeholder={optional(strings.beneficiary_address)}
          autoCorrect={false}
          minLength={2}
          query={query}
          onChangeSearchText={(beneficiaryAddress) => change({ beneficiaryAddress })}
          onPressSearchText={({ formatted_address, description = "" }) =>
            change({ beneficiaryAddress: formatted_address ?? description })
          }
          containerStyle={{ zIndex: 1 }}
        />
        <FloatingLabelTextInput
          {...field("beneficiaryRelationship")}
          placeholder={optional(strings.relationship)}
          autoCapitalize="words"
          autoCorrect={false}
          afterFocus={scrollToEnd}
        />
      </ScrollViewContainer>
      {acceptedFee && acceptedTerms ? (
        <ActionButtonView
          title={strings.accept_coverage}
          isDisabled={!checked}
          onPress={() => onSubmit(beneficiary)}
          topView={
            <View style={styles.agreement}>
              <Pressable
                role="checkbox"
                aria-checked={checked}
                accessibilityLabel={strings.i_have_read_and_agree_above}
                hitSlop={10}
                onPress={() => setChecked(!checked)}
              >
                <CheckPicture isChecked={checked} />
              </Pressable>
              <BodyText2 dark numberOfLines={2} style={{ flex: 1 }}>
                {strings.i_have_read_and_agree_above}
              </BodyText2>
            </View>
          }
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { gap: 16, marginTop: 20, marginHorizontal: 20 },
  accepted: { color: colors.basil },
  agreement: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 20,
    backgroundColor: colors.white,
  },
});
