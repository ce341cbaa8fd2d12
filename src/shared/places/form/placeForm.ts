import { formatE164, formatNational, isValidNumber } from "#/domain/phone/phone";
import type { Location, Organization } from "#/domain/records/organization";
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

/** Whether all is stored as it was sent, except what can't be read again. */
export function isStoredAs(stored: Partial<Location | Organization> | undefined, sent: object) {
  const { catering, commissary } = stored ?? {};
  const kinds = { catering: Boolean(catering), commissary: Boolean(commissary) };
  return holds({ ...sent, ...bodyOf(placeFormOf(stored ?? {}, "")), ...kinds }, sent);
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
