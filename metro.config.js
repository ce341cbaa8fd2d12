const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// Modules run when they are first used, so the first screen doesn't wait for all the others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

/** What the browser gets in place of a library. */
const lighter = {
  "react-native-svg": `${__dirname}/src/platform/views/svg.web.tsx`,
  // Otherwise it comes twice.
  immer: `${__dirname}/node_modules/immer/dist/immer.production.mjs`,
};
config.resolver.resolveRequest = (context, name, platform) =>
  platform === "web" && name in lighter
    ? { type: "sourceFile", filePath: lighter[name] }
    : context.resolveRequest(context, name, platform);

// The browser's bundle holds the settings. Without this, old ones would come from the cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra.settings);

// `npm run dev`: the sandbox answers first, so that the apps and their servers share one origin.
if (process.env.SANDBOX) {
  require("tsx/cjs");
  const sandbox = require("./sandbox/app.ts").createSandbox();
  config.server.enhanceMiddleware = (metro) => (request, response, next) =>
    sandbox(request, response, () => metro(request, response, next));
}

module.exports = config;
