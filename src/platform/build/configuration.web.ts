import Constants from "expo-constants";
import type { BuildExtra, Settings } from "./configuration";

const extra = Constants.expoConfig?.extra as BuildExtra;

/** In the browser one build serves both apps. The path says which one runs. */
export const Configuration = {
  app: location.pathname.startsWith("/business") ? "ZoroZuzeze" : "DeroDoveri",
  build: extra.build,
  goToSettings: async () => {},
  goToLocationSettings: async () => {},
};

/** The sandbox is where the page came from. It must be, because of the session cookie. */
export const settings: Settings = JSON.parse(
  JSON.stringify(extra.settings).replaceAll(extra.server, `${location.origin}/`),
);
