/*
 * Checks that a failed renewal of the push token after a sign-out is made up for later, and just
 * once.
 */
import { waitFor } from "@testing-library/react-native";
import * as pushes from "#/platform/pushes/pushes";
import { setAuthToken } from "./session";
import { endOldPushes, signOut } from "./signOut";
import { createAppStore } from "./store";

test("after a sign-out the pushes of the last user end as soon as the phone gets a new token", async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(console, "error").mockImplementation(() => {});
  jest.spyOn(globalThis, "fetch").mockImplementation(async () => new Response("{}"));
  // The renewal that `signOut` starts itself fails, so the phone stays marked as one that gets old
  // pushes.
  const renew = jest.spyOn(pushes, "renewPushToken").mockRejectedValue(new Error("Not available"));
  const { dispatch, getState } = createAppStore();
  await setAuthToken("of the last user");
  await dispatch(signOut());
  await waitFor(() => expect(renew).toHaveBeenCalledTimes(1));

  renew.mockResolvedValue("fresh");
  // Runs twice. The first run gets the token and removes the mark, the second finds no mark and
  // asks for nothing: one failed call and one good one make two.
  for (const _return of "12") await dispatch(endOldPushes());
  expect(getState().util.fcmToken).toBe("fresh");
  expect(renew).toHaveBeenCalledTimes(2);
});
