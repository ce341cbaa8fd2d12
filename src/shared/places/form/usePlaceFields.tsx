import { type ComponentProps, useRef, useState } from "react";
import { View } from "react-native";
import { isValidNumber } from "#/domain/phone/phone";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { getBookGeocodingKey } from "#/platform/location/geocodingKeys";
import type { Place } from "#/platform/location/googleMaps";
import { DropDownList } from "#/ui/inputs/DropDownList";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { Autocomplete } from "../address/Autocomplete";
import { addressOf } from "../address/parsePlaceAddress";
import type { PlaceForm } from "./placeForm";

const query = { key: getBookGeocodingKey(), language: "en", components: "country:us" };

type TextField = "name" | "phone" | "address" | "city" | "state" | "zipCode";

type Options = {
  form: PlaceForm;
  change: (changes: Partial<PlaceForm>) => void;
  /** In which order the return key walks through the fields. Another name is a field of the caller's. */
  order: readonly string[];
  /** Moves on to such a field, or ends the form. */
  onNext?: (field: string | undefined) => void;
  isCategoryFixed?: boolean;
  /** Whether the number of a chosen place is the one that is wanted, also when it has none. */
  takesPhone?: boolean;
};

type Focusable = { focus: () => void } | null;

/** The fields of the forms for a business and its locations. Each form puts them into its own order. */
export function usePlaceFields({
  form,
  change,
  order,
  onNext,
  isCategoryFixed,
  takesPhone,
}: Options) {
  const fields = useRef<Partial<Record<string, Focusable>>>({});
  const [isCategoryOpen, setIsCategoryOpen] = useState(false);

  function goOn(from: TextField) {
    const next = order[order.indexOf(from) + 1];
    const field = fields.current[next ?? ""];
    if (field) field.focus();
    else onNext?.(next);
  }

  const field = (name: TextField) => ({
    small: true,
    value: form[name],
    ref: (input: Focusable) => {
      fields.current[name] = input;
    },
    returnKeyType: "next" as const,
    submitBehavior: "submit" as const,
    onSubmitEditing: () => goOn(name),
  });

  function fill(place: Place, withName: boolean) {
    change(addressOf(place));
    const { name, formatted_phone_number: phone = "" } = place;
    if (withName && name) change({ name, ...(takesPhone && { phone }) });
  }

  return {
    isCategoryOpen,
    /** For the fields of the caller's own, between these. */
    focus: (name: TextField) => fields.current[name]?.focus(),

    name: (more: Partial<ComponentProps<typeof Autocomplete>> = {}) => (
      <Autocomplete
        {...field("name")}
        placeholder="BUSINESS NAME"
        autoCapitalize="words"
        autoCorrect={false}
        minLength={2}
        query={{ ...query, type: ["establishment", "geocode"] }}
        onChangeSearchText={(text) => change({ name: text })}
        onPressSearchText={(place) => fill(place, true)}
        {...more}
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
          change({ category });
        }}
        style={{ marginHorizontal: 20 }}
      />
    ),
    phone: () => (
      <PhoneField
        {...field("phone")}
        placeholder="BUSINESS PHONE"
        warningText="Invalid phone number"
        onChangeText={(phone) => {
          change({ phone });
          // Not when a form opens with a number that is complete.
          if (isValidNumber(phone) && !isValidNumber(form.phone)) goOn("phone");
        }}
      />
    ),
    address: () => (
      <Autocomplete
        {...field("address")}
        placeholder="STREET ADDRESS"
        autoCapitalize="none"
        autoCorrect={false}
        minLength={2}
        query={{ ...query, type: "address" }}
        onChangeSearchText={(text) => change({ address: text })}
        onPressSearchText={(place) => fill(place, false)}
      />
    ),
    city: () => (
      <FloatingLabelTextInput
        {...field("city")}
        placeholder="CITY"
        autoCapitalize="words"
        onChangeText={(text) => change({ city: text })}
      />
    ),
    stateAndZip: () => (
      <View style={{ flexDirection: "row" }}>
        <FloatingLabelTextInput
          {...field("state")}
          placeholder="STATE"
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={2}
          onChangeText={(text) => change({ state: text.toUpperCase() })}
        />
        <FloatingLabelTextInput
          {...field("zipCode")}
          placeholder="ZIP CODE"
          keyboardType="number-pad"
          maxLength={5}
          onChangeText={(text) => {
            change({ zipCode: text });
            if (text.length < 5) return;
            hideKeyboard();
            goOn("zipCode");
          }}
        />
      </View>
    ),
  };
}
