import { useRef, useState } from "react";
import { View } from "react-native";
import { isValidState } from "#/domain/forms/validators";
import type { User, Worker } from "#/domain/records/user";
import type { TextInput } from "#/platform/inputs/TextInput";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import { Autocomplete } from "#/shared/places/address/Autocomplete";
import { addressOf } from "#/shared/places/address/parsePlaceAddress";
import { strings } from "#/strings/tableB";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import type { FieldScroll } from "#/ui/keyboard/FieldScrollView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";

export type MailingAddress = NonNullable<Worker["address"]>;

type Props = {
  user: User;
  isSubmitting: boolean;
  onSubmit: (address: MailingAddress) => void;
};

const query = {
  key: getWorkGeocodingKey(),
  language: "en",
  type: "address",
  components: "country:us",
};

/** Where checks are sent. */
export function CheckByMailView({ user, isSubmitting, onSubmit }: Props) {
  const [address, setAddress] = useState(() => {
    const { line1, line2, zip, city, state, placeId } = user.worker?.address ?? {};
    return {
      line1: line1 ?? "",
      line2: line2 ?? "",
      zip: zip ?? "",
      city: city ?? "",
      state: state ?? "",
      placeId: placeId ?? "",
    };
  });
  const change = (changes: Partial<typeof address>) =>
    setAddress((last) => ({ ...last, ...changes }));
  const scroll = useRef<FieldScroll>(null);
  const cityField = useRef<TextInput>(null);
  const zipField = useRef<TextInput>(null);
  const stateField = useRef<TextInput>(null);
  const { line1, line2, zip, city, state } = address;
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer ref={scroll}>
        <Autocomplete
          placeholder={strings.street_address}
          autoCapitalize="none"
          autoCorrect={false}
          minLength={2}
          query={query}
          value={line1}
          onChangeSearchText={(text) => change({ line1: text })}
          onPressSearchText={(place) => {
            const { address: street, zipCode, ...rest } = addressOf(place);
            // Without the details of the place, what was typed stays.
            change(street === undefined ? rest : { ...rest, line1: street.trim(), zip: zipCode });
          }}
          afterFocus={() => setTimeout(() => scroll.current?.scrollToPosition(0, 0, true), 300)}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => cityField.current?.focus()}
          containerStyle={{ zIndex: 1 }}
        />
        <FloatingLabelTextInput
          placeholder={strings.apt_number}
          autoCapitalize="words"
          returnKeyType="next"
          submitBehavior="submit"
          value={line2}
          onChangeText={(text) => change({ line2: text })}
          onSubmitEditing={() => stateField.current?.focus()}
        />
        <FloatingLabelTextInput
          ref={cityField}
          placeholder={strings.city}
          autoCapitalize="words"
          returnKeyType="next"
          submitBehavior="submit"
          value={city}
          onChangeText={(text) => change({ city: text })}
          onSubmitEditing={() => zipField.current?.focus()}
        />
        <FloatingLabelTextInput
          ref={zipField}
          placeholder={strings.zip}
          keyboardType="number-pad"
          maxLength={5}
          value={zip}
          onChangeText={(text) => change({ zip: text })}
        />
        <FloatingLabelTextInput
          ref={stateField}
          placeholder={strings.state}
          autoCapitalize="characters"
          maxLength={2}
          returnKeyType="done"
          value={state}
          onChangeText={(text) => change({ state: text })}
        />
      </ScrollViewContainer>
      <ActionButtonView
        title={strings.save}
        showButton={city !== "" && line1 !== "" && zip.length === 5 && isValidState(state)}
        isLoading={isSubmitting}
        onPress={() => onSubmit(address)}
      />
    </View>
  );
}
