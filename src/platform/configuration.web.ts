import Constants from "expo-constants";
import type { BuildExtra, Settings } from "./configuration";

const extra = Constants.expoConfig?.extra as BuildExtra;

/** In the browser one build serves both apps. The path says which one runs. */
export const Configuration = {
  app: location.pathname.startsWith("/business/") ? "ZoroZuzeze" : "DeroDoveri",
  build: extra.build,
  goToSettings: async () => {},
};

/** The servers share the origin of the page, because the session cookie needs that. */
export const settings: Settings = {
  ...extra.settings,
  API_URL: `${location.origin}/api/`,
  EXPERIMENTS_URL: `${location.origin}/experiments/`,
  LOCATION_SERVICE_URL: `${location.origin}/location/`,
  CHAT_SERVICE_URL: `${location.origin}/chat/`,
};
