// A phone in New York, without a build, a disk, cookies, web pages or a notch.
jest.mock("#/platform/configuration");
jest.mock("#/platform/deviceStorage");
jest.mock("#/platform/cookies");
jest.mock("#/platform/timeZone");
jest.mock("#/platform/WebDocument");
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);
jest.mock("#/platform/map/StreetMap", () => ({ StreetMap: () => null }));
