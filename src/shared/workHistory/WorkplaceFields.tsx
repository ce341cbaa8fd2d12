/*
 * Draws the fields that describe a workplace, from its name down to the zip code. Typing changes
 * one field, while picking a suggestion under name or address sends several changes in one call.
 * The parent holds the workplace and has to merge these partial changes. useFields takes the
 * order, the values and onChange, and supplies the props that tie each field to its value.
 */
import { View } from "react-native";
import type { ExperienceEntry } from "#/domain/records/signUp";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import { Autocomplete } from "#/shared/places/address/Autocomplete";
import { addressOf } from "#/shared/places/address/parsePlaceAddress";
import { strings } from "#/strings/tableA";
import { compactField } from "#/ui/inputs/compactField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { StateField } from "#/ui/inputs/StateField";
import { useFields } from "#/ui/inputs/useFields";
import { ZipField } from "#/ui/inputs/ZipField";

type Workplace = ExperienceEntry["location"];

type Props = {
  /** Of the name. */
  placeholder: string;
  workplace: Workplace;
  onChange: (changes: Partial<Workplace>) => void;
  small?: boolean;
};

/**
 * Shared by both searches, each of which adds its own `type`. It is built once, when the module
 * loads, so the key is read at that moment.
 */
const query = { key: getWorkGeocodingKey(), language: "en", components: "country:us" };

/**
 * Matches the order on screen, so a new field needs its place both here and below.
 */
const order = ["name", "address", "city", "state", "zipCode"] as const;

/** Where somebody has worked. */
export function WorkplaceFields({ placeholder, workplace, onChange, small }: Props) {
  const size = small ? compactField : {};
  const { field, goOn } = useFields(order, workplace, onChange);

  // A picked place overwrites the name only if it has one; otherwise the spread adds nothing. The
  // zIndex lifts the first field above the later ones, which would otherwise be drawn over its
  // suggestions.
  return (
    <>
      <Autocomplete
        {...size}
        {...field("name")}
        placeholder={placeholder}
        autoCapitalize="words"
        autoCorrect={false}
        minLength={2}
        query={{ ...query, type: ["establishment", "geocode"] }}
        onChangeSearchText={(name) => onChange({ name })}
        onPressSearchText={(place) =>
          onChange({ ...addressOf(place), ...(place.name && { name: place.name }) })
        }
        containerStyle={{ zIndex: 2 }}
      />
      <Autocomplete
        {...size}
        {...field("address")}
        placeholder={strings.street_address}
        autoCapitalize="none"
        autoCorrect={false}
        minLength={2}
        query={{ ...query, type: "address" }}
        onChangeSearchText={(address) => onChange({ address })}
        onPressSearchText={(place) => onChange(addressOf(place))}
      />
      <FloatingLabelTextInput
        {...size}
        {...field("city")}
        placeholder={strings.city}
        autoCapitalize="words"
      />
      <View style={{ flexDirection: "row" }}>
        <StateField {...size} {...field("state")} placeholder={strings.state} />
        <ZipField
          {...size}
          {...field("zipCode")}
          placeholder={strings.zip}
          returnKeyType="default"
          onComplete={() => goOn("zipCode")}
        />
      </View>
    </>
  );
}
