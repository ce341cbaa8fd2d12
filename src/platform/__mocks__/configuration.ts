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
  SALES_EMAIL: "sales@example.com",
};
