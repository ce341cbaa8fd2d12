const preset = require("jest-expo/jest-preset");

/** Published as modules only, which jest can't read as they are. */
const modulesOnly = ["immer", "redux", "redux-thunk", "react-redux", "reselect", "@reduxjs"];

/** Unit tests run as on an iPhone. What only a browser does is tried in the journeys. */
module.exports = {
  preset: "jest-expo",
  testMatch: ["<rootDir>/src/**/*.test.ts?(x)"],
  moduleNameMapper: { "^#/(.*)$": "<rootDir>/src/$1" },
  clearMocks: true,
  setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/jest.setup.ts"],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace("(?!(", `(?!(${modulesOnly.join("|")}|`),
  ),
};
