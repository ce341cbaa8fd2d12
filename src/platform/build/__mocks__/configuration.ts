/**
 * Fixed settings that let tests run without the Expo config, with the app set to the worker app.
 * The base address ends in a slash, so the paths are joined to it without one.
 */
const server = "http://localhost:8080/";

export const Configuration = {
  app: "DeroDoveri",
  build: "Development",
  goToSettings: async () => {},
};

export const settings = {
  API_URL: `${server}api/`,
  EXPERIMENTS_URL: `${server}experiments/`,
  LOCATION_SERVICE_URL: `${server}location/`,
  CHAT_SERVICE_URL: `${server}chat/`,
  USES_SANDBOX_CHAT: true,
  GOOGLE_MAPS_URL: server,
  WORK_IOS_GOOGLE_GEOCODER_API_KEY: "work-ios",
  LINK_HOST: "link.example.com",
  SERVICE_KEYS: {},
  SALES_EMAIL: "sales@example.com",
  WORK_FEEDBACK_EMAIL: "pros@example.com",
  FEED_SERVICE_URL: `${server}feed/`,
  STREAM_API_KEY: "sandbox",
  STREAM_API_ID: "sandbox",
};
