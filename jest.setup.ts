// A phone in New York, without a build, a disk, cookies, web pages, films, an address book, a notch or a
// screen reader.
jest.mock("#/platform/build/configuration");
jest.mock("#/platform/storage/deviceStorage");
jest.mock("#/platform/network/cookies");
jest.mock("#/platform/device/timeZone");
jest.mock("#/platform/device/screenReader");
jest.mock("#/platform/views/WebDocument");
jest.mock("#/platform/contacts/readContacts", () => ({ readContacts: async () => null }));
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);
jest.mock("#/platform/map/StreetMap", () => ({ StreetMap: () => null }));
jest.mock("#/platform/views/Video", () => ({ Video: () => null }));
jest.mock("#/platform/bankLink/PlaidLink", () => ({ PlaidLink: () => null }));
