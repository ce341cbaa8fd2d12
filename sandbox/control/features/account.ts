/*
 * Gives the business app three links and the worker app none.
 */
import type { Feature } from "../feature";

export const account: Feature = {
  links: (_world, app) => (app === "business" ? ["payments", "settings", "users"] : []),
};
