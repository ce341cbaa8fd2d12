/*
 * Runs `isVerified` through a real app store with `fetch` replaced by a prepared record, and
 * compares its answer for three combinations of number and verified flag.
 */
import { setAuthToken } from "#/state/session";
import { createAppStore } from "#/state/store";
import { isVerified } from "./isVerified";

test.each([
  ["this number", { phone: "+14155550102", phoneVerified: true }, true],
  ["only the number they had before", { phone: "+14155550999", phoneVerified: true }, false],
  ["not yet", { phone: "+14155550102", phoneVerified: false }, false],
])("the server knows whether a worker's phone is verified: %s", async (_what, phone, expected) => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  await setAuthToken("token");
  const me = new Response(JSON.stringify({ id: 102, ...phone }), {
    headers: { "Content-Type": "application/json" },
  });
  jest.spyOn(globalThis, "fetch").mockResolvedValue(me);
  // Asked with a formatted number while the records hold E.164, so the first row passes only if
  // both are brought into the same form.
  expect(await createAppStore().dispatch(isVerified("(415) 555-0102"))).toBe(expected);
});
