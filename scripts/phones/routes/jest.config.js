/**
 * Makes four Jest projects out of the root config, one for each app on each platform.
 */
const { resolve } = require("node:path");
const base = require("../../../jest.config.js");

/** Draws every route of both apps as iPhones and Android phones do. */
const draw = (app, os) => {
  // Takes apart the first transform entry, so that Babel can be told the platform below. Any
  // further entry would be left out.
  const [[files, [babel, options]]] = Object.entries(base.transform);
  // The changed ignore pattern lets yoga-layout be transformed as well.
  return {
    displayName: `${app} app on ${os}`,
    rootDir: resolve(__dirname, "../../.."),
    preset: `jest-expo/${os}`,
    testMatch: [`<rootDir>/scripts/phones/routes/${app}.test.tsx`],
    globals: { app },
    moduleNameMapper: base.moduleNameMapper,
    transform: { [files]: [babel, { ...options, caller: { ...options.caller, platform: os } }] },
    transformIgnorePatterns: base.transformIgnorePatterns.map((pattern) =>
      pattern.replace("(?!(", "(?!(yoga-layout|"),
    ),
    setupFiles: [
      "react-native-gesture-handler/jestSetup",
      "<rootDir>/scripts/phones/routes/setup.ts",
    ],
  };
};

module.exports = {
  projects: ["worker", "business"].flatMap((app) => [draw(app, "ios"), draw(app, "android")]),
  testTimeout: 300_000,
};
