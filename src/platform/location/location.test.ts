/*
 * Checks how the phone's answers become a location status and how an address search falls back to
 * Google. The permission cases replace the system name and both answers of the location library,
 * then compare the status with the expected one. The search case makes the phone's own search fail
 * and feeds one prepared reply to each request, so the order of the calls must match the order of
 * the replies.
 */
import {
  geocodeAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from "expo-location";
import { device } from "../device/device";
import { geocode } from "./geocoder";
import { LocationPermission } from "./LocationPermission";

jest.mock("expo-location", () => ({
  geocodeAsync: jest.fn(),
  // No case expects this status, so reading the permission on an iPhone passes only if it goes
  // through the request instead.
  getForegroundPermissionsAsync: async () => ({ status: "undetermined" }),
  hasServicesEnabledAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

// The time limit of a request would keep the process alive.
jest.useFakeTimers();

const granted = { status: "granted" };
const coarse = { status: "granted", android: { accuracy: "coarse" } };
const reduced = { status: "granted", ios: { accuracy: "reduced" } };
const denied = { status: "denied" };
const failure = new Error("no such service");

// Each row holds the system, whether location is switched on, the answer to the request and the
// status that must come out.
test.each([
  ["ios", true, granted, "granted"],
  ["ios", true, reduced, "denied"],
  ["ios", true, denied, "denied"],
  ["ios", false, granted, "unavailable"],
  ["ios", true, failure, "denied"],
  ["android", true, granted, "granted"],
  ["android", true, coarse, "denied"],
  ["android", true, denied, "denied"],
  ["android", false, granted, "restricted"],
  ["android", true, failure, "denied"],
] as const)("%s, location on: %s, permission %j: %s", async (os, isOn, answer, expected) => {
  jest.replaceProperty(device, "os", os);
  jest.mocked(hasServicesEnabledAsync).mockResolvedValue(isOn);
  const request = jest.mocked(requestForegroundPermissionsAsync as jest.Mock);
  // The failure has to be thrown within the call, as a rejected request would be. Every other
  // answer is returned as it stands.
  request.mockImplementation(async () => {
    if (answer === failure) throw failure;
    return answer;
  });
  const status = await LocationPermission.requestPermission();
  expect(status).toBe(expected);
  expect(LocationPermission.isGranted(status)).toBe(expected === "granted");
  // With location switched off, an iPhone must not even be asked, because asking would bring up
  // the system's own prompt.
  if (expected === "unavailable") expect(request).not.toHaveBeenCalled();
  // "Allow Once" has run out.
  if (os === "ios") expect(await LocationPermission.readPermission()).toBe(expected);
});

test("Google places an address where the phone can't, and nobody's answer is no error", async () => {
  const location = { lat: 37.77, lng: -122.42 };
  const found = { status: "OK", results: [{ geometry: { location } }] };
  const refused = { status: "REQUEST_DENIED", results: [] };
  // Each request takes the first one left: a hit, an unknown address, a refusal and a broken
  // connection.
  const answers = [found, { status: "ZERO_RESULTS", results: [] }, refused, failure];
  const fetched = jest.spyOn(globalThis, "fetch").mockImplementation(async () => {
    const answer = answers.shift();
    if (answer === failure) throw failure;
    return new Response(JSON.stringify(answer));
  });
  // The failed search counts as no points, which is what sends each address on to Google.
  jest.mocked(geocodeAsync).mockRejectedValue(failure);

  expect(await geocode("12 Valencia St, San Francisco", "a key")).toEqual([{ position: location }]);
  expect(fetched.mock.calls[0]?.[0]).toBe(
    "http://localhost:8080/maps/api/geocode/json?address=12%20Valencia%20St%2C%20San%20Francisco&key=a%20key",
  );
  // An unknown address gives an empty list, while the refusal and the lost connection after it
  // both give null.
  expect(await geocode("Nowhere")).toEqual([]);
  expect(await geocode("12 Valencia St, San Francisco")).toBeNull();
  expect(await geocode("12 Valencia St, San Francisco")).toBeNull();
});
