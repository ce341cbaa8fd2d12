/*
 * Runs a whole claim against a mocked fetch, and checks the token, details and state it leaves and
 * the requests it sends. A sign-out at the end shows whether the logout asks to remove the
 * devices.
 */
import { storage } from "#/platform/storage/storage";
import { isSuccess } from "./api/call";
import { impersonate } from "./impersonation";
import {
  clearAllDataInDeviceStorage,
  getAuthToken,
  getImpersonationDetails,
  setAuthToken,
} from "./session";
import { signOut } from "./signOut";
import { createAppStore } from "./store";

const fetched = jest.spyOn(globalThis, "fetch");
/**
 * Taken before the spy is in place, since the mock would otherwise call itself.
 */
const { set } = storage;
const claim = { userId: 7, impersonatorId: 9 };

// The last two columns are the token and the details expected in storage. On a full phone both are
// null: the old session is already signed out when writing the details fails, and the claimed
// token is stored only after them.
test.each([
  ["accepted", 200, claim, "claimed", { userId: 7, impersonatorUserId: 9 }],
  ["refused", 403, { statusCode: 403 }, "own", null],
  ["answered without the user", 200, { impersonatorId: 9 }, "own", null],
  ["accepted on a full phone", 200, claim, null, null],
])("a claim that is %s", async (what, status, answer, token, details) => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  const { dispatch, getState } = createAppStore();
  await clearAllDataInDeviceStorage();
  await setAuthToken("own");
  jest.spyOn(storage, "set").mockImplementation(async (key, value) => {
    const isFull = key === "impersonationDetails" && what.includes("full");
    return isFull ? null : set(key, value);
  });
  const sent: [path: string, token: string | null][] = [];
  fetched.mockImplementation(async (url, options) => {
    const token = new Headers(options?.headers).get("Authorization");
    sent.push([String(url).split("/").at(-1) ?? "", token]);
    const headers = { "Content-Type": "application/json", Authorization: "claimed" };
    // The first request is the claim, and later ones get an empty success.
    return sent.length === 1
      ? new Response(JSON.stringify(answer), { status, headers })
      : new Response("{}", { headers: { "Content-Type": "application/json" } });
  });
  const result = await dispatch(impersonate("from a link", "password"));
  expect(isSuccess(result)).toBe(details !== null);
  // The logout has to carry the old token, so it must go out before the claimed one is stored.
  expect(sent.slice(1)).toEqual(token === "own" ? [] : [["logout", "own"]]);
  expect([await getAuthToken(), await getImpersonationDetails()]).toEqual([token, details]);
  expect(getState().impersonation.userId).toBe(details?.userId ?? null);

  // The user's own phone goes on getting their notifications.
  await dispatch(signOut());
  // An accepted claim has already sent a logout of its own, so only the last one counts.
  const logout = fetched.mock.calls.findLast(([url]) => String(url).endsWith("logout"));
  expect(JSON.parse(String(logout?.[1]?.body)).removeDevices).toBe(details === null);
});
