/*
 * Checks how a text to several people is split into messages, and how often the callback is told.
 * System and brand are set on shared objects before the call.
 */
import * as phone from "expo-device";
import { sendSMSAsync } from "expo-sms";
import { device } from "../device/device";
import { sms } from "./sms";

// `__esModule` makes `import *` hand out this very object, so a brand set later reaches `sms` too.
jest.mock("expo-device", () => ({ __esModule: true, brand: "" }));
jest.mock("expo-sms", () => ({
  isAvailableAsync: async () => true,
  sendSMSAsync: jest.fn(async () => ({ result: "sent" })),
}));

// An iPhone sends one message per person; Android sends one to all, joined by a semicolon, or by a
// comma on a Samsung.
test.each([
  ["ios", "Apple", ["+1", "+2"]],
  ["android", "google", ["+1;+2"]],
  ["android", "Samsung", ["+1,+2"]],
] as const)("a text to several people on %s by %s", async (os, brand, receivers) => {
  Object.assign(device, { os });
  Object.assign(phone, { brand });
  const tell = jest.fn();
  expect(await sms(["+1", "+2"], "Hi", tell)).toBe("sent");
  expect(tell).toHaveBeenCalledTimes(receivers.length);
  expect(jest.mocked(sendSMSAsync).mock.calls).toEqual(receivers.map((one) => [one, "Hi"]));
});

test("a text that can't be sent is told once, however many people were to get it", async () => {
  // Only the next call fails.
  jest.mocked(sendSMSAsync).mockRejectedValueOnce(new Error("There is no app for messages."));
  Object.assign(device, { os: "ios" });
  const tell = jest.fn();
  expect(await sms(["+1", "+2"], "Hi", tell)).toBe("notSupported");
  expect(tell).toHaveBeenCalledTimes(1);
});
