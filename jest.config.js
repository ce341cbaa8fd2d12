const preset = require("jest-expo/jest-preset");

/** Published as ES modules only, which jest can't load as they are. */
const modulesOnly = ["immer", "redux", "redux-thunk", "react-redux", "reselect", "@reduxjs"];

const [[files, [babel, options]]] = Object.entries(preset.transform).filter(([, to]) =>
  to.includes("babel-jest"),
);

/** Unit tests run as on an iPhone. The journeys cover what only a browser does. */
module.exports = {
  preset: "jest-expo",
  testMatch: ["<rootDir>/src/**/*.test.ts?(x)"],
  moduleNameMapper: { "^#/(.*)$": "<rootDir>/src/$1" },
  clearMocks: true,
  // The first test of a file also loads the app, which takes a busy machine longer than five seconds.
  testTimeout: 30_000,
  // The code as phones get it. Otherwise spreads turn into something slower.
  transform: {
    [files]: [
      babel,
      {
        ...options,
        caller: { ...options.caller, engine: "hermes" },
        plugins: ["./jest.import.js"],
      },
    ],
  },
  setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/jest.setup.ts"],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace("(?!(", `(?!(${modulesOnly.join("|")}|`),
  ),
};
