import type { Place } from "#/platform/location/googleMaps";

/** The lines of an address form. What the place doesn't tell is empty. */
export function parsePlaceAddress({ address_components = [] }: Pick<Place, "address_components">) {
  const find = (...types: string[]) =>
    types
      .map((type) => address_components.find((part) => part.types.includes(type)))
      .find((part) => part !== undefined);
  const street = [find("street_number")?.short_name, find("route")?.short_name];
  return {
    address: street.filter(Boolean).join(" "),
    // Boroughs and townships have no "locality". The short name of a city can be "SF".
    city: find("locality", "sublocality", "administrative_area_level_3")?.long_name ?? "",
    stateShort: find("administrative_area_level_1")?.short_name ?? "",
    zipCode: find("postal_code")?.short_name ?? "",
  };
}

/** What a picked place changes in a form. Without its details nothing can take the place of what was typed. */
export function addressOf(place: Place) {
  if (!place.address_components) return { placeId: place.place_id };
  const { address, city, stateShort, zipCode } = parsePlaceAddress(place);
  return { address, city, state: stateShort, zipCode, placeId: place.place_id };
}
