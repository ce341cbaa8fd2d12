/*
 * Checks that an encoded route is decoded to its points, and that the map's region holds both ends
 * of the way.
 */
import { decodePolyline, frame } from "./route";

test("a route is read to the fifth decimal", () => {
  expect(decodePolyline("_p~iF~ps|U_ulLnnqC_mqNvxq`@")).toEqual([
    { lat: 38.5, lng: -120.2 },
    { lat: 40.7, lng: -120.95 },
    { lat: 43.252, lng: -126.453 },
  ]);
  expect(decodePolyline("")).toEqual([]);
});

test("both ends of the way fit into the map, whichever way is longer", () => {
  const place = { lat: 37.7, lng: -122.4 };
  // The first origin differs in latitude, the second in longitude, so each decides the span once.
  for (const origin of [
    { lat: 37.9, lng: -122.4 },
    { lat: 37.7, lng: -122.9 },
  ]) {
    const map = frame(place, origin, 0.5);
    expect(Math.abs(map.latitude - origin.lat)).toBeLessThanOrEqual(map.latitudeDelta / 2 + 0.03);
    expect(Math.abs(map.longitude - origin.lng)).toBeLessThanOrEqual(map.longitudeDelta / 2 + 1e-9);
    // On the page of a gig a pin is almost a quarter as high as the map.
    expect((origin.lat - map.latitude) / map.latitudeDelta).toBeLessThan(0.5 - 0.23);
  }
  // Without an origin the span is 0 and the fixed smallest height applies.
  expect(frame(place, null, 0.5).latitudeDelta).toBe(0.005);
});
