/*
 * Builds the inputs for a business or a location as functions, so that each screen can place them
 * in its own order. The values stay with the caller in form, and edits go out through change as
 * partial records. Picking a proposal in the name or the street field goes through fill, which can
 * overwrite several lines at once.
 */
import { useState } from "react";
import { View } from "react-native";
import { getBookGeocodingKey } from "#/platform/location/geocodingKeys";
import type { Place } from "#/platform/location/googleMaps";
import { DropDownList } from "#/ui/inputs/DropDownList";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { StateField } from "#/ui/inputs/StateField";
import type { Fields } from "#/ui/inputs/useFields";
import { ZipField } from "#/ui/inputs/ZipField";
import { Autocomplete } from "../address/Autocomplete";
import { addressOf } from "../address/parsePlaceAddress";
import type { PlaceForm } from "./placeForm";

/**
 * The part that both searches share; the name and the street field each add their own type.
 */
const query = { key: getBookGeocodingKey(), language: "en", components: "country:us" };

type TextField = "name" | "phone" | "address" | "city" | "state" | "zipCode";

/** The order is the screen's, which can have more fields in between. */
type Options = Pick<Fields<TextField>, "field" | "goOn"> & {
  form: PlaceForm;
  /**
   * Has to merge into the newest form, not the one of the last render, because fill can call it
   * twice in a row.
   */
  change: (changes: Partial<PlaceForm>) => void;
  isCategoryFixed?: boolean;
  /** Whether the number of a chosen place is the one that is wanted, also when it has none. */
  takesPhone?: boolean;
};

/** The fields of the forms for a business and its locations. */
export function usePlaceFields({
  form,
  change,
  field,
  goOn,
  isCategoryFixed,
  takesPhone,
}: Options) {
  const [isCategoryOpen, setIsCategoryOpen] = useState(false);

  // A pick in the name field may replace name and phone too; a pick in the street field leaves
  // both as they were.
  function fill(place: Place, withName: boolean) {
    change(addressOf(place));
    const { name, formatted_phone_number: phone = "" } = place;
    // phone defaults to an empty string, so with takesPhone a place without a number clears the
    // one from before. A place without a name changes neither.
    if (withName && name) change({ name, ...(takesPhone && { phone }) });
  }

  // Call these while rendering, as in name(), and don't use them as components: they are new
  // functions on each render, so React would remount the input and its focus would be lost.
  return {
    isCategoryOpen,
    name: () => (
      <Autocomplete
        small
        {...field("name")}
        placeholder="BUSINESS NAME"
        autoCapitalize="words"
        autoCorrect={false}
        minLength={2}
        query={{ ...query, type: ["establishment", "geocode"] }}
        onChangeSearchText={(text) => change({ name: text })}
        onPressSearchText={(place) => fill(place, true)}
      />
    ),
    category: () => (
      <DropDownList
        small
        value={form.category}
        disabled={isCategoryFixed}
        editMode={isCategoryOpen}
        onOpen={() => setIsCategoryOpen(true)}
        onSelect={(category = "") => {
          setIsCategoryOpen(false);
          // Without a chosen category this stores an empty string, and isComplete then fails.
          change({ category });
        }}
        style={{ marginTop: 26, marginHorizontal: 20 }}
      />
    ),
    phone: () => (
      <PhoneField
        small
        {...field("phone")}
        placeholder="BUSINESS PHONE"
        warningText="Invalid phone number"
        onComplete={() => goOn("phone")}
      />
    ),
    // Typing here drops the placeId, which belongs to the picked street; typing in the name field
    // keeps it.
    address: () => (
      <Autocomplete
        small
        {...field("address")}
        placeholder="STREET ADDRESS"
        autoCapitalize="none"
        autoCorrect={false}
        minLength={2}
        query={{ ...query, type: "address" }}
        onChangeSearchText={(text) => change({ address: text, placeId: "" })}
        onPressSearchText={(place) => fill(place, false)}
      />
    ),
    city: () => (
      <FloatingLabelTextInput small {...field("city")} placeholder="CITY" autoCapitalize="words" />
    ),
    stateAndZip: () => (
      <View style={{ flexDirection: "row" }}>
        <StateField small {...field("state")} placeholder="STATE" warningText="Invalid state" />
        <ZipField
          small
          {...field("zipCode")}
          placeholder="ZIP CODE"
          warningText="Invalid ZIP"
          onComplete={() => goOn("zipCode")}
        />
      </View>
    ),
  };
}
