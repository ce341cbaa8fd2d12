import { type Ref, type RefObject, useRef } from "react";
import { View } from "react-native";
import { isValidState } from "#/domain/forms/validators";
import type { Worker } from "#/domain/records/user";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import type { TextInput } from "#/platform/inputs/TextInput";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import { strings } from "#/strings/tableA";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { Autocomplete } from "./Autocomplete";
import { addressOf } from "./parsePlaceAddress";

export type MailingAddress = Record<
  "line1" | "line2" | "city" | "state" | "zip" | "placeId",
  string
>;

/** What is known of it, for a form. */
export const mailingAddressOf = (worker: Worker | null | undefined): MailingAddress => {
  const { line1, line2, city, state, zip, placeId } = worker?.address ?? {};
  return {
    line1: line1 ?? "",
    line2: line2 ?? "",
    city: city ?? "",
    state: state ?? "",
    zip: zip ?? "",
    placeId: placeId ?? "",
  };
};

/** The apartment may be missing. */
export const isAddressComplete = ({ line1, city, state, zip }: MailingAddress) =>
  line1 !== "" && city !== "" && isValidState(state) && zip.length === 5;

type Props = {
  /** Puts the focus on the street. */
  ref?: Ref<{ focus: () => void }>;
  address: MailingAddress;
  onChange: (changes: Partial<MailingAddress>) => void;
  /** Of the street. */
  placeholder?: string;
};

const query = {
  key: getWorkGeocodingKey(),
  language: "en",
  type: "address",
  components: "country:us",
};

/** Where a worker gets their mail. */
export function MailingAddressFields({
  ref,
  address,
  onChange,
  placeholder = strings.street_address,
}: Props) {
  const apartment = useRef<TextInput>(null);
  const city = useRef<TextInput>(null);
  const state = useRef<TextInput>(null);
  const zip = useRef<TextInput>(null);
  const leadsTo = (next: RefObject<TextInput | null>) => ({
    returnKeyType: "next" as const,
    submitBehavior: "submit" as const,
    onSubmitEditing: () => next.current?.focus(),
  });

  return (
    <>
      <Autocomplete
        ref={ref}
        placeholder={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        minLength={2}
        query={query}
        value={address.line1}
        onChangeSearchText={(line1) => onChange({ line1 })}
        onPressSearchText={(place) => {
          const { address: line1, zipCode, ...rest } = addressOf(place);
          // Without the details of the place, what was typed stays.
          onChange(line1 === undefined ? rest : { ...rest, line1: line1.trim(), zip: zipCode });
        }}
        containerStyle={{ zIndex: 1 }}
        {...leadsTo(apartment)}
      />
      <FloatingLabelTextInput
        ref={apartment}
        placeholder={strings.apt_number}
        autoCapitalize="words"
        value={address.line2}
        onChangeText={(line2) => onChange({ line2 })}
        {...leadsTo(city)}
      />
      <FloatingLabelTextInput
        ref={city}
        placeholder={strings.city}
        autoCapitalize="words"
        value={address.city}
        onChangeText={(text) => onChange({ city: text })}
        {...leadsTo(state)}
      />
      <View style={{ flexDirection: "row" }}>
        <FloatingLabelTextInput
          ref={state}
          placeholder={strings.state}
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={2}
          value={address.state}
          onChangeText={(text) => onChange({ state: text.toUpperCase() })}
          {...leadsTo(zip)}
        />
        <FloatingLabelTextInput
          ref={zip}
          placeholder={strings.zip}
          keyboardType="number-pad"
          maxLength={5}
          value={address.zip}
          onChangeText={(text) => {
            onChange({ zip: text });
            if (text.length === 5) hideKeyboard();
          }}
        />
      </View>
    </>
  );
}
