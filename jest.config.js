const preset = require("jest-expo/jest-preset");

/** Published as ES modules only, which jest can't load as they are. */
const modulesOnly = ["immer", "redux", "redux-thunk", "react-redux", "reselect", "@reduxjs"];

/** Unit tests run as on an iPhone. The journeys cover what only a browser does. */
module.exports = {
  preset: "jest-expo",
  testMatch: ["<rootDir>/src/**/*.test.ts?(x)"],
  moduleNameMapper: { "^#/(.*)$": "<rootDir>/src/$1" },
  clearMocks: true,
  // The first test of a file also loads the app, which takes a busy machine longer than five seconds.
  testTimeout: 30_000,
  setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/jest.setup.ts"],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace("(?!(", `(?!(${modulesOnly.join("|")}|`),
  ),
};
