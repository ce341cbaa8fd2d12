import * as pushes from "#/platform/pushes/pushes";
import { setAuthToken } from "./session";
import { endOldPushes, signOut } from "./signOut";
import { createAppStore } from "./store";

test("after a sign-out without a connection the pushes end as soon as there is one", async () => {
  jest.spyOn(console, "log").mockImplementation(() => {});
  jest.spyOn(console, "error").mockImplementation(() => {});
  jest.spyOn(globalThis, "fetch").mockRejectedValue(new Error("Network request failed"));
  const renew = jest.spyOn(pushes, "renewPushToken").mockRejectedValue(new Error("Not available"));
  const { dispatch, getState } = createAppStore();
  await setAuthToken("of the last user");
  await dispatch(signOut());
  await new Promise(setImmediate);
  expect(renew).toHaveBeenCalledTimes(1);

  renew.mockResolvedValue("fresh");
  for (const _return of "12") await dispatch(endOldPushes());
  expect(getState().util.fcmToken).toBe("fresh");
  expect(renew).toHaveBeenCalledTimes(2);
});
