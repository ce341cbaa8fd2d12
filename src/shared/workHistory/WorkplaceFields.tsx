import { type RefObject, useRef } from "react";
import { View } from "react-native";
import type { ExperienceEntry } from "#/domain/records/signUp";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import type { TextInput } from "#/platform/inputs/TextInput";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import { Autocomplete } from "#/shared/places/address/Autocomplete";
import { addressOf } from "#/shared/places/address/parsePlaceAddress";
import { strings } from "#/strings/tableA";
import { compactField } from "#/ui/inputs/compactField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";

type Workplace = ExperienceEntry["location"];

type Props = {
  /** Of the name. */
  placeholder: string;
  workplace: Workplace;
  onChange: (changes: Partial<Workplace>) => void;
  small?: boolean;
};

const query = { key: getWorkGeocodingKey(), language: "en", components: "country:us" };

/** Where somebody has worked. */
export function WorkplaceFields({ placeholder, workplace, onChange, small }: Props) {
  const size = small ? compactField : {};
  const address = useRef<{ focus: () => void }>(null);
  const city = useRef<TextInput>(null);
  const state = useRef<TextInput>(null);
  const zipCode = useRef<TextInput>(null);
  const leadsTo = (next: RefObject<{ focus: () => void } | null>) => ({
    returnKeyType: "next" as const,
    submitBehavior: "submit" as const,
    onSubmitEditing: () => next.current?.focus(),
  });

  return (
    <>
      <Autocomplete
        {...size}
        placeholder={placeholder}
        autoCapitalize="words"
        autoCorrect={false}
        minLength={2}
        query={{ ...query, type: ["establishment", "geocode"] }}
        value={workplace.name}
        onChangeSearchText={(name) => onChange({ name })}
        onPressSearchText={(place) =>
          onChange({ ...addressOf(place), ...(place.name && { name: place.name }) })
        }
        containerStyle={{ zIndex: 2 }}
        {...leadsTo(address)}
      />
      <Autocomplete
        ref={address}
        {...size}
        placeholder={strings.street_address}
        autoCapitalize="none"
        autoCorrect={false}
        minLength={2}
        query={{ ...query, type: "address" }}
        value={workplace.address ?? ""}
        onChangeSearchText={(text) => onChange({ address: text })}
        onPressSearchText={(place) => onChange(addressOf(place))}
        {...leadsTo(city)}
      />
      <FloatingLabelTextInput
        ref={city}
        {...size}
        placeholder={strings.city}
        autoCapitalize="words"
        value={workplace.city ?? ""}
        onChangeText={(text) => onChange({ city: text })}
        {...leadsTo(state)}
      />
      <View style={{ flexDirection: "row" }}>
        <FloatingLabelTextInput
          ref={state}
          {...size}
          placeholder={strings.state}
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={2}
          value={workplace.state ?? ""}
          onChangeText={(text) => onChange({ state: text.toUpperCase() })}
          {...leadsTo(zipCode)}
        />
        <FloatingLabelTextInput
          ref={zipCode}
          {...size}
          placeholder={strings.zip}
          keyboardType="number-pad"
          maxLength={5}
          value={workplace.zipCode ?? ""}
          onChangeText={(text) => {
            onChange({ zipCode: text });
            if (text.length === 5) hideKeyboard();
          }}
        />
      </View>
    </>
  );
}
