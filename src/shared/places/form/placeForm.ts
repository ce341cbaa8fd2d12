import { formatE164, formatNational, isValidNumber } from "#/domain/phone/phone";
import type { Location, Organization } from "#/domain/records/organization";
import type { OrganizationBody } from "#/state/business/account/organization";
import type { LocationBody } from "#/state/business/locations/locations";
import { holds } from "#/state/merge";

export const emptyPlace = {
  name: "",
  category: "",
  /** The line of the street. */
  address: "",
  city: "",
  state: "",
  zipCode: "",
  phone: "",
  placeId: "",
};

/** What is asked about a business, or about one of its locations. */
export type PlaceForm = typeof emptyPlace;

export const isComplete = ({ name, category, address, city, state, zipCode, phone }: PlaceForm) =>
  [name, category, address, city].every((text) => text !== "") &&
  state.length === 2 &&
  zipCode.length === 5 &&
  isValidNumber(phone);

/** As the server wants it. */
export function bodyOf(place: PlaceForm) {
  const { name, category, address, city, state, zipCode, phone, placeId } = place;
  const kind = category.toLowerCase();
  return {
    name,
    address: `${address}, ${city}, ${state} ${zipCode}`,
    addressLines: { line_1: address },
    city,
    state,
    zipCode,
    phone: formatE164(phone),
    ...(placeId && { placeId }),
    catering: kind === "catering",
    commissary: kind === "commissary",
  };
}

/** Whether all that was sent is stored, except the two values that can't be read again. */
export function isStoredAs(
  stored: Partial<Location | Organization> = {},
  { placeId: _place, billingAccount: _account, ...sent }: Partial<LocationBody & OrganizationBody>,
) {
  const { catering, commissary } = stored;
  const held = { ...stored, ...bodyOf(placeFormOf(stored, "")), catering, commissary };
  // The servers may keep an empty value as null, or not at all.
  return Object.entries(sent).every(([name, value]) =>
    value ? holds(held, { [name]: value }) : !held[name as keyof typeof held],
  );
}

/** The form of something that exists. Its category is told by the caller, since both flags can be set. */
export function placeFormOf(stored: Partial<Location | Organization>, category: string): PlaceForm {
  const { name, addressLines, city, state, zipCode, phone } = stored;
  return {
    ...emptyPlace,
    name: name ?? "",
    category,
    address: addressLines?.line_1 ?? "",
    city: city ?? "",
    state: state ?? "",
    // Numbers lose the zeros at their beginning.
    zipCode: zipCode ? String(zipCode).padStart(5, "0") : "",
    phone: phone ? formatNational(phone) : "",
  };
}
