import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import type { Place } from "#/platform/location/googleMaps";
import { strings } from "#/strings/tableB";
import { BodyText2 } from "#/ui/typography/Typography";
import { Autocomplete } from "./Autocomplete";

/** A city that was picked from the proposals, with its position. */
export type City = Required<Pick<Place, "place_id" | "description" | "geometry">> &
  Pick<Place, "terms">;

const query = { key: getWorkGeocodingKey(), language: "en", types: "(cities)" };

type Props = {
  /** A city that is chosen already. */
  text?: string;
  /** Null as soon as the text names another place than the picked one. */
  onChange: (city: City | null) => void;
};

/** The search for a city. Only a picked one counts. */
export function CityStateAutocomplete({ text: initialText = "", onChange }: Props) {
  const [text, setText] = useState(initialText);
  const [named, setNamed] = useState(initialText);
  const [focus, setFocus] = useState<"never" | "now" | "before">("never");
  const isPicked = named !== "" && text.toLowerCase() === named.toLowerCase();

  function pick({ place_id, description = "", terms, geometry }: Place) {
    setText(description);
    // Without its position nobody can tell how far a job is from there.
    setNamed(geometry ? description : "");
    onChange(geometry ? { place_id, description, terms, geometry } : null);
  }

  function type(next: string) {
    setText(next);
    if (isPicked && next.toLowerCase() !== named.toLowerCase()) {
      setNamed("");
      onChange(null);
    }
  }

  return (
    <View style={styles.field}>
      <Autocomplete
        small
        query={query}
        containerStyle={styles.search}
        pause={200}
        value={text}
        placeholder={`${strings.location} (${strings.city_state.toUpperCase()})`}
        returnKeyType="search"
        onFocus={() => setFocus("now")}
        onBlur={() => setFocus("before")}
        onChangeSearchText={type}
        onPressSearchText={pick}
      />
      {focus === "before" && !isPicked ? (
        <BodyText2 role="alert" style={{ color: colors.brandRed }}>
          {strings.invalid_location}
        </BodyText2>
      ) : null}
      <BodyText2>{strings.location_description}</BodyText2>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8, padding: 20, paddingTop: 0 },
  // It keeps clear of the edges by itself.
  search: { marginHorizontal: -20 },
});
