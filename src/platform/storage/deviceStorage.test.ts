const mockSecrets = new Map<string, string>();
const mockTexts = new Map<string, string>();

let mockRefusals = 0;

jest.mock("expo-secure-store", () => ({
  getItemAsync: async (key: string) => {
    if (mockRefusals-- > 0) throw new Error("Could not decrypt the value");
    return mockSecrets.get(key) ?? null;
  },
  setItemAsync: async (key: string, value: string) => void mockSecrets.set(key, value),
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}));
jest.mock("@react-native-async-storage/async-storage", () => ({
  getItem: async (key: string) => mockTexts.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockTexts.set(key, value),
  getAllKeys: async () => [...mockTexts.keys()],
  multiRemove: async (keys: string[]) => keys.forEach((key) => void mockTexts.delete(key)),
}));

jest.unmock("#/platform/storage/deviceStorage");

/** The process remembers nothing of an earlier start; the phone does. */
function startApp(): typeof import("./deviceStorage") {
  jest.resetModules();
  return require("./deviceStorage");
}

test("the key store of a deleted app signs nobody in, and a sign-out is no new installation", async () => {
  mockSecrets.set("token", "of the last owner");
  const first = startApp();
  expect(await first.read("token")).toBeNull();

  await first.write("token", "mine");
  mockRefusals = 1;
  await first.write("login", "{}");
  await first.write("referralFollowed", "true");
  expect(await startApp().read("token")).toBe("mine");

  await first.clear();
  expect(await first.read("login")).toBeNull();
  expect(await first.read("referralFollowed")).toBe("true");
  expect(mockSecrets.size).toBe(0);
  await first.write("token", "next");
  expect(await startApp().read("token")).toBe("next");
});
