/*
 * A page for trying out address entry by hand. Picking a suggestion in either search field fills
 * the address, city, state and zip code of one form, and the first field also takes the name of
 * the place. The buttons below look up the coordinates of the form's address or ask for the
 * location permission, and both write to the same line of text, so the later answer replaces the
 * earlier.
 */
import { useState } from "react";
import { View } from "react-native";
import { geocode } from "#/platform/location/geocoder";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import type { Place } from "#/platform/location/googleMaps";
import { LocationPermission } from "#/platform/location/LocationPermission";
import { Autocomplete } from "#/shared/places/address/Autocomplete";
import { addressOf } from "#/shared/places/address/parsePlaceAddress";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { useForm } from "#/ui/inputs/useForm";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText2 } from "#/ui/typography/Typography";

/**
 * Shared by both search fields, each of which adds its own type. The components entry keeps
 * suggestions to the United States.
 */
const query = { key: getWorkGeocodingKey(), language: "en", components: "country:us" };

const empty = { address: "", city: "", state: "", zipCode: "" };

/**
 * An address form. The picks of "1 Gone St" and "1 Failing St" bring no details, "slow" is answered
 * late and "nowhere" finds nothing.
 */
export function AddressPage() {
  const [name, setName] = useState("");
  const [form, change] = useForm(empty);
  // Empty parts are dropped: "Austin", "TX" and "78701" give "Austin, TX, 78701", and a city alone
  // gives just "Austin". Typing in the CITY field stores its whole text as the city and clears the
  // other two, which would otherwise be added to it again.
  const rest = [form.city, form.state, form.zipCode].filter(Boolean).join(", ");
  const [answer, setAnswer] = useState("");
  const fill = (place: Place) => change(addressOf(place));
  return (
    <ScrollViewContainer style={{ flex: 1 }}>
      <Autocomplete
        placeholder="BUSINESS NAME"
        small
        value={name}
        minLength={2}
        query={{ ...query, type: ["establishment", "geocode"] }}
        onChangeSearchText={setName}
        onPressSearchText={(place) => {
          // A pick without a name leaves what was typed.
          if (place.name) setName(place.name);
          fill(place);
        }}
        containerStyle={{ zIndex: 2 }}
      />
      <Autocomplete
        placeholder="STREET ADDRESS"
        value={form.address}
        minLength={2}
        query={{ ...query, type: "address" }}
        onChangeSearchText={(text) => change({ address: text })}
        onPressSearchText={fill}
      />
      <FloatingLabelTextInput
        placeholder="CITY"
        value={rest}
        onChangeText={(city) => change({ city, state: "", zipCode: "" })}
      />
      <View style={{ gap: 12, padding: 20 }}>
        <KelvoButton
          onPress={async () => {
            // With "1 Main St" and the rest above, this asks for "1 Main St, Austin, TX, 78701".
            const found = await geocode(`${form.address}, ${rest}`, getWorkGeocodingKey());
            setAnswer(JSON.stringify(found));
          }}
        >
          WHERE IS IT?
        </KelvoButton>
        <KelvoButton
          type="bordered"
          onPress={async () => setAnswer(await LocationPermission.requestPermission())}
        >
          SHARE LOCATION
        </KelvoButton>
        <BodyText2>{answer}</BodyText2>
      </View>
    </ScrollViewContainer>
  );
}
