// A phone without a build, a disk or cookies.
jest.mock("#/platform/configuration");
jest.mock("#/platform/deviceStorage");
jest.mock("#/platform/cookies");
