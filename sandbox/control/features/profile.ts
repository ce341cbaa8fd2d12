/*
 * Gives the business app the link "me" and the worker app "add_work_history".
 */
import type { Feature } from "../feature";

export const profile: Feature = {
  links: (_world, app) => [app === "business" ? "me" : "add_work_history"],
};
