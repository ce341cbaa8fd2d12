import Constants from "expo-constants";
import type { BuildExtra, Settings } from "./configuration";

const extra = Constants.expoConfig?.extra as BuildExtra;

/** One build serves both apps in the browser; the first word of the address tells which one runs. */
export const Configuration = {
  app: location.pathname.startsWith("/business/") ? "ZoroZuzeze" : "DeroDoveri",
  build: extra.build,
  goToSettings: async () => {},
};

/** The servers stand where the page came from: a rolling token and a session cookie need one origin. */
export const settings: Settings = {
  ...extra.settings,
  API_URL: `${location.origin}/api/`,
  EXPERIMENTS_URL: `${location.origin}/experiments/`,
  LOCATION_SERVICE_URL: `${location.origin}/location/`,
  CHAT_SERVICE_URL: `${location.origin}/chat/`,
};
