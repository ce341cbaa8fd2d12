/**
 * Tests deviceStorage against a fake key store and a fake text store, each held in a map. startApp
 * loads the module afresh while the maps live on, as between two starts of a phone. The test tells
 * one long history, so each step builds on what the earlier ones stored.
 */
const mockSecrets = new Map<string, string>();
const mockTexts = new Map<string, string>();

/**
 * How many of the next secret reads fail. Each read counts it down.
 */
let mockRefusals = 0;
let mockIsKeyLost = false;

type Options = { keychainService?: string };

/** Each service has a key of its own. A secret can be deleted without it. */
const mockName = (key: string, { keychainService = "" }: Options) => keychainService + key;
const mockUseKey = ({ keychainService }: Options) => {
  // Only the usual service loses its key; the spare one names a keychainService and goes on
  // working.
  if (mockIsKeyLost && !keychainService) throw new Error("Could not get the key");
};

jest.mock("expo-secure-store", () => ({
  getItemAsync: async (key: string, options: Options) => {
    if (mockRefusals-- > 0) throw new Error("Could not decrypt the value");
    const secret = mockSecrets.get(mockName(key, options));
    if (secret) mockUseKey(options);
    return secret ?? null;
  },
  setItemAsync: async (key: string, value: string, options: Options) => {
    mockUseKey(options);
    mockSecrets.set(mockName(key, options), value);
  },
  deleteItemAsync: async (key: string, options: Options) =>
    void mockSecrets.delete(mockName(key, options)),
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
  // A secret without the "installed" mark looks like one of a deleted app, so the first read
  // removes it.
  mockSecrets.set("token", "of the last owner");
  const first = startApp();
  expect(await first.read("token")).toBeNull();

  await first.write("token", "mine");
  // The next start's first read is refused, and readSecret succeeds when it asks again.
  mockRefusals = 1;
  await first.write("login", "{}");
  await first.write("referralFollowed", "true");
  expect(await startApp().read("token")).toBe("mine");

  // As after some updates of Android.
  mockIsKeyLost = true;
  // The usual service refuses, so this goes to the spare one. "mine" stays behind in the usual
  // one, and reads must prefer the spare.
  await first.write("token", "newer");
  expect(await startApp().read("token")).toBe("newer");
  mockIsKeyLost = false;
  // A write that works again also deletes the spare copy; otherwise "newer" would hide "newest".
  await first.write("token", "newest");
  expect(await startApp().read("token")).toBe("newest");
  mockIsKeyLost = true;
  // Now both services hold a token, and clear has to empty both.
  await first.write("token", "last");

  await first.clear();
  expect(await first.read("login")).toBeNull();
  expect(await first.read("referralFollowed")).toBe("true");
  expect(mockSecrets.size).toBe(0);
  await first.write("token", "next");
  expect(await startApp().read("token")).toBe("next");

  // Android deletes the secrets with the app. So here only the other database was lost.
  mockTexts.clear();
  // The modules were just reset, so device is required after startApp to change the object that
  // this start uses, and before the first read, which checks the system.
  const android = startApp();
  Object.assign(require("../device/device").device, { os: "android" });
  expect(await android.read("token")).toBe("next");
});
