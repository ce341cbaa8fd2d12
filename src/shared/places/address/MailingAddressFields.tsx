/*
 * Draws the lines of a mailing address but holds none of them: the caller passes the address in
 * and gets each change back through onChange. mailingAddressOf gives such a form its first values,
 * and isAddressComplete tells whether they suffice. Picking a proposed street can fill several
 * lines at once, while typing in the street drops the placeId, because that belongs to the picked
 * place.
 */
import { type Ref, useImperativeHandle } from "react";
import { View } from "react-native";
import { isValidState } from "#/domain/forms/validators";
import type { Worker } from "#/domain/records/user";
import { getWorkGeocodingKey } from "#/platform/location/geocodingKeys";
import { strings } from "#/strings/tableA";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { StateField } from "#/ui/inputs/StateField";
import { useFields } from "#/ui/inputs/useFields";
import { ZipField } from "#/ui/inputs/ZipField";
import { Autocomplete } from "./Autocomplete";
import { addressOf } from "./parsePlaceAddress";

export type MailingAddress = Record<
  "line1" | "line2" | "city" | "state" | "zip" | "placeId",
  string
>;

/** What is known of it, for a form. */
export const mailingAddressOf = (worker: Worker | null | undefined): MailingAddress => {
  // A missing worker and a worker without an address both end up as {}, so each line falls back to
  // an empty string.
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
  /**
   * Carries only the lines that changed, so the caller has to merge them into the address.
   * Replacing it would lose the apartment when a place is picked.
   */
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

const order = ["line1", "line2", "city", "state", "zip"] as const;

/** Where a worker gets their mail. */
export function MailingAddressFields({
  ref,
  address,
  onChange,
  placeholder = strings.street_address,
}: Props) {
  const { field, goOn, begin } = useFields(order, address, onChange);
  // Without a dependency list the handle is renewed after each render, so focus calls the latest
  // begin.
  useImperativeHandle(ref, () => ({ focus: begin }));

  return (
    <>
      <Autocomplete
        {...field("line1")}
        placeholder={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        minLength={2}
        query={query}
        onChangeSearchText={(line1) => onChange({ line1, placeId: "" })}
        onPressSearchText={(place) => {
          // With details, a pick of 77 Grand Ave in Oakland sends line1, city, state, zip and
          // placeId in one change; without them, rest holds the placeId alone. zipCode has to be
          // renamed, since this form calls it zip. line2 is never part of it, so a typed apartment
          // survives.
          const { address: line1, zipCode, ...rest } = addressOf(place);
          // Without the details of the place, what was typed stays.
          onChange(line1 === undefined ? rest : { ...rest, line1: line1.trim(), zip: zipCode });
        }}
        containerStyle={{ zIndex: 1 }}
      />
      <FloatingLabelTextInput
        {...field("line2")}
        placeholder={strings.apt_number}
        autoCapitalize="words"
      />
      <FloatingLabelTextInput
        {...field("city")}
        placeholder={strings.city}
        autoCapitalize="words"
      />
      <View style={{ flexDirection: "row" }}>
        <StateField {...field("state")} placeholder={strings.state} />
        <ZipField
          {...field("zip")}
          placeholder={strings.zip}
          returnKeyType="default"
          onComplete={() => goOn("zip")}
        />
      </View>
    </>
  );
}
