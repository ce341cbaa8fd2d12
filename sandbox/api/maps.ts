import { setTimeout as wait } from "node:timers/promises";
import { Router } from "express";
import { FAILING, GONE, type MapPlace, places, titleOf } from "../world/places";

/** A search for this text is answered late. */
const SLOW = "slow";
const LATE_MS = 3000;

/** Google's web services for places and addresses. A search for "nowhere" finds nothing. */
export function maps() {
  const router = Router();

  router.get("/place/autocomplete/json", async (request, response) => {
    const input = String(request.query.input ?? "").toLowerCase();
    const isSlow = input.startsWith(SLOW);
    if (isSlow) await wait(LATE_MS);
    // The type is one value, or a list as "type[0]", "type[1]".
    const wantsBusinesses = Object.values(request.query).includes("establishment");
    const found = places.filter(
      (place) =>
        (!place.name || wantsBusinesses) &&
        (isSlow || titleOf(place).toLowerCase().includes(input)),
    );
    response.json({
      status: found.length > 0 ? "OK" : "ZERO_RESULTS",
      predictions: found.slice(0, 5).map((place) => ({
        description: titleOf(place),
        place_id: place.id,
        terms: titleOf(place)
          .split(", ")
          .map((value) => ({ value })),
      })),
    });
  });

  router.get("/place/details/json", (request, response) => {
    const place = places.find(({ id }) => id === request.query.placeid);
    if (place?.id === FAILING) response.status(500).json({ status: "UNKNOWN_ERROR" });
    else if (!place || place.id === GONE) response.json({ status: "NOT_FOUND" });
    else response.json({ status: "OK", result: detailsOf(place) });
  });

  router.get("/geocode/json", (request, response) => {
    const address = String(request.query.address ?? "").toLowerCase();
    const isIn = (text: string) => address.includes(text.toLowerCase());
    // A house that isn't in the list lies where its neighbours do.
    const place =
      places.find(({ number, street, city }) => isIn(`${number} ${street}`) && isIn(city)) ??
      places.find(({ city, state, zip }) => isIn(zip) || isIn(`${city}, ${state}`));
    response.json(
      place
        ? { status: "OK", results: [{ geometry: geometryOf(place) }] }
        : { status: "ZERO_RESULTS", results: [] },
    );
  });

  return router;
}

const geometryOf = ({ lat, lng }: MapPlace) => ({ location: { lat, lng } });

const states: Record<string, string> = {
  CA: "California",
  ME: "Maine",
  NY: "New York",
  TX: "Texas",
};

function detailsOf(place: MapPlace) {
  const { id, name, phone, number, street, city, state, zip } = place;
  const part = (type: string, long_name: string, short_name = long_name) => ({
    long_name,
    short_name,
    types: [type],
  });
  return {
    place_id: id,
    name: name ?? `${number} ${street}`,
    formatted_phone_number: phone,
    geometry: geometryOf(place),
    address_components: [
      part("street_number", number),
      part("route", street.replace(/St$/, "Street"), street),
      // A borough of New York comes without a city.
      part(city === "Brooklyn" ? "sublocality_level_1" : "locality", city),
      part("administrative_area_level_1", states[state] ?? state, state),
      part("country", "United States", "US"),
      part("postal_code", zip),
    ],
  };
}
