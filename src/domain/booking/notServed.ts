import { settings } from "#/platform/build/configuration";

/** For a location without a region. */
export const notServed =
  "Thanks so much for your interest in partnering with Kelvo! We currently operate in the following " +
  "markets: the San Francisco Bay Area, New York City, Washington D.C., and Philadelphia. If you are " +
  "a caterer operating near one of these markets, a Kelvo rep will be contacting you shortly. For any " +
  `additional questions, please reach out to us at ${settings.SALES_EMAIL}.`;
