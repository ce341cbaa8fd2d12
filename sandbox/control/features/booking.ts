/*
 * Gives the business app one link, for role 110, and the worker app none.
 */
import type { Feature } from "../feature";

export const booking: Feature = {
  links: (_world, app) => (app === "business" ? ["book?role=110"] : []),
};
