/*
 * Answers like Google's place, geocoding, directions and distance services, but from a list of
 * places and calculated ways. A place_id from autocomplete comes back as placeid in the details
 * request. Nothing is stored between requests, and certain searches and ids bring about slow,
 * failed or missing answers.
 */
import { setTimeout as wait } from "node:timers/promises";
import { Router } from "express";
import { FAILING, findPlace, GONE, type MapPlace, places, titleOf } from "../world/places";
import { durationOf, encodeRoute, minutesBetween, pointOf, wayBetween } from "../world/ways";

/** A search for this text is answered late. */
const SLOW = "slow";
const LATE_MS = 3000;

/** Google's web services for places and addresses. A search for "nowhere" finds nothing. */
export function maps() {
  const router = Router();

  router.get("/place/autocomplete/json", async (request, response) => {
    const input = String(request.query.input ?? "").toLowerCase();
    // A slow search also skips the text filter below, since its text matches no real title; its
    // late answer therefore still holds predictions.
    const isSlow = input.startsWith(SLOW);
    if (isSlow) await wait(LATE_MS);
    // The type is one value, or a list as "type[0]", "type[1]".
    const asks = (type: string) => Object.values(request.query).includes(type);
    const found = places
      .filter(({ street, name }) => {
        // A city is a place without a street. Other searches need a street, and a place with a
        // name shows up only when establishments are asked for.
        if (asks("(cities)")) return !street;
        return street && (!name || asks("establishment"));
      })
      .filter((place) => isSlow || titleOf(place).toLowerCase().includes(input));
    // At most five predictions are sent. The terms are the parts of the title: "1 Main St,
    // Springfield" gives "1 Main St" and "Springfield".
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
    // Only the failing place changes the HTTP status. An unknown id and the vanished place both
    // answer 200 with NOT_FOUND in the body, so callers must read status.
    if (place?.id === FAILING) response.status(500).json({ status: "UNKNOWN_ERROR" });
    else if (!place || place.id === GONE) response.json({ status: "NOT_FOUND" });
    else response.json({ status: "OK", result: detailsOf(place) });
  });

  router.get("/geocode/json", (request, response) => {
    const place = findPlace(String(request.query.address ?? ""));
    response.json(
      place
        ? { status: "OK", results: [{ geometry: geometryOf(place) }] }
        : { status: "ZERO_RESULTS", results: [] },
    );
  });

  router.get("/directions/json", (request, response) => {
    const origin = pointOf(request.query.origin);
    const destination = pointOf(request.query.destination);
    const minutes = minutesBetween(origin, destination, 25);
    response.json({
      status: "OK",
      routes: [
        {
          legs: [{ duration: durationOf(minutes) }],
          overview_polyline: { points: encodeRoute(wayBetween(origin, destination)) },
        },
      ],
    });
  });

  router.get("/distancematrix/json", (request, response) => {
    const { origins, destinations, mode } = request.query;
    // Any mode but walking, or none at all, counts as the faster one.
    const speed = mode === "walking" ? 3 : 12;
    const minutes = minutesBetween(pointOf(origins), pointOf(destinations), speed);
    // The answer holds a single row with a single element, for one origin and one destination.
    response.json({
      status: "OK",
      rows: [{ elements: [{ status: "OK", duration: durationOf(minutes) }] }],
    });
  });

  return router;
}

const geometryOf = ({ lat, lng }: MapPlace) => ({ location: { lat, lng } });

function detailsOf(place: MapPlace) {
  const { id, name, phone, street = "", city, state, zip } = place;
  // The first word is taken as the house number: "20 Jay Street" gives "20" and "Jay Street".
  // Without a street both are empty strings, and their components are still sent.
  const [number = "", ...route] = street.split(" ");
  const part = (value: string, ...types: string[]) => ({
    long_name: value,
    short_name: value,
    types,
  });
  // The name falls back to the street and then to the city. The street needs || because its
  // default is an empty string, which ?? would keep.
  return {
    place_id: id,
    name: name ?? (street || city),
    formatted_phone_number: phone,
    geometry: geometryOf(place),
    address_components: [
      part(number, "street_number"),
      part(route.join(" "), "route"),
      // A borough of New York comes without a city.
      city === "Brooklyn"
        ? part(city, "political", "sublocality", "sublocality_level_1")
        : part(city, "locality", "political"),
      part(state, "administrative_area_level_1", "political"),
      part(zip, "postal_code"),
    ],
  };
}
