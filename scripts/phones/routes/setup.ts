/** A phone with a notch and an address book. Its native modules take every call and never answer. */

require("../engine")(globalThis);

// `app.config.ts` asks for it.
process.env.APP = (globalThis as unknown as { app: string }).app;

jest.mock("#/platform/build/configuration", () => {
  const { app, build, settings } = jest.requireActual("../../../app.config").default.extra;
  return { Configuration: { app, build, goToSettings: async () => {} }, settings };
});
jest.mock("#/platform/storage/deviceStorage");
jest.mock("#/platform/network/cookies");
jest.mock("#/platform/device/timeZone");
jest.mock("#/platform/device/screenReader");
jest.mock("#/platform/contacts/readContacts", () => ({
  readContacts: async () => [
    { id: "1", givenName: "Ida", phones: [{ number: "4155550199" }], emails: [] },
  ],
}));

// It brings a `crypto`, which nobody else may count on.
jest.mock("#/platform/chat/hostedChat", () => ({}));

jest.mock("react-native/Libraries/TurboModule/TurboModuleRegistry", () => {
  const real = jest.requireActual("react-native/Libraries/TurboModule/TurboModuleRegistry");
  const silent = new Proxy(
    { getConstants: () => ({}) },
    {
      get: (known, key) =>
        key in known || typeof key !== "string" || key === "then"
          ? Reflect.get(known, key)
          : () => new Promise(() => {}),
    },
  );
  return { ...real, getEnforcing: (name: string) => real.get(name) ?? silent };
});
// Lists ask for sizes, and a test has none. The rows are low, so that all of them are drawn.
jest.mock("@shopify/flash-list/dist/recyclerview/utils/measureLayout", () => {
  const list = { x: 0, y: 0, width: 375, height: 812 };
  return {
    ...jest.requireActual("@shopify/flash-list/dist/recyclerview/utils/measureLayout"),
    measureParentSize: () => list,
    measureFirstChildLayout: () => list,
    measureItemLayout: () => ({ ...list, height: 10 }),
  };
});
jest.mock("react-native-blob-util", () => ({}));
jest.mock("react-native-pdf", () => ({ __esModule: true, default: "Pdf" }));
jest.mock("expo-video", () => {
  const player = { addListener: () => ({ remove() {} }), play() {}, pause() {} };
  return { useVideoPlayer: () => player, VideoView: "VideoView" };
});
jest.mock("react-native-safe-area-context", () => ({
  ...jest.requireActual("react-native-safe-area-context/jest/mock").default,
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 375, height: 812 },
    insets: { top: 44, left: 0, right: 0, bottom: 34 },
  },
}));
