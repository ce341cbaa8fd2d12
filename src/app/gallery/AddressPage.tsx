/*
 * Two ways to look up a place are tried on one form. Picking a suggestion in either search field
 * runs the place through `parsePlaceAddress` and spreads the result over the street and the line
 * below it; a pick in the business field also sets the name. The fields stay editable, and the
 * first button geocodes whatever text they hold at that moment. That result and the outcome of the
 * location request share `answer`, so the later one replaces the earlier.
 */
import { useState } from "react";
import { View } from "react-native";
import { geocode } from "#/platform/location/geocoder";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import type { Place } from "#/platform/location/googleMaps";
import { LocationPermission } from "#/platform/location/LocationPermission";
import { Autocomplete } from "#/shared/places/address/Autocomplete";
import { parsePlaceAddress } from "#/shared/places/address/parsePlaceAddress";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText2 } from "#/ui/typography/Typography";

/**
 * Both search fields spread this object and add their own `type`, so a change here reaches both.
 */
const query = { key: getWorkGeocodingKey(), language: "en", components: "country:us" };

/**
 * An address form. The picks of "1 Gone St" and "1 Failing St" bring no details, "slow" is answered
 * late and "nowhere" finds nothing.
 */
export function AddressPage() {
  const [name, setName] = useState("");
  const [street, setStreet] = useState("");
  const [rest, setRest] = useState("");
  const [answer, setAnswer] = useState("");
  function fill(place: Place) {
    const { address, city, stateShort, zipCode } = parsePlaceAddress(place);
    setStreet(address);
    // Empty parts are dropped before joining, so no stray comma is left: "Austin", "" and "78701"
    // give "Austin, 78701".
    setRest([city, stateShort, zipCode].filter(Boolean).join(", "));
  }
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
          // A place without a name clears the field, which keeps `value` a string.
          setName(place.name ?? "");
          fill(place);
        }}
        containerStyle={{ zIndex: 2 }}
      />
      <Autocomplete
        placeholder="STREET ADDRESS"
        value={street}
        minLength={2}
        query={{ ...query, type: "address" }}
        onChangeSearchText={setStreet}
        onPressSearchText={fill}
      />
      <FloatingLabelTextInput placeholder="CITY" value={rest} onChangeText={setRest} />
      <View style={{ gap: 12, padding: 20 }}>
        <KelvoButton
          onPress={async () => {
            // With "1 Main St" and "Austin, TX" the text sent is "1 Main St, Austin, TX".
            const found = await geocode(`${street}, ${rest}`, getWorkGeocodingKey());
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
