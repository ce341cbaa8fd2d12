import { MapScene } from "./body/MapScene";
import { GigDetailsScene } from "./detail/GigDetailsScene";
import { GigsQVScene } from "./lists/GigsQVScene";
import { ReviewScene } from "./review/ReviewScene";

/** A worker's gigs. */
export const gigs = {
  GigsQVScene: () => GigsQVScene,
  GigDetailsScene: () => GigDetailsScene,
  MapScene: () => MapScene,
  ReviewScene: () => ReviewScene,
};
