/*
 * Lists the scenes by name, each behind a function that hands out its component.
 */
import { MapScene } from "./body/MapScene";
import { GigDetailsScene } from "./detail/GigDetailsScene";
import { ReviewScene } from "./review/ReviewScene";

/** A worker's gigs. */
export const gigs = {
  GigDetailsScene: () => GigDetailsScene,
  MapScene: () => MapScene,
  ReviewScene: () => ReviewScene,
};
