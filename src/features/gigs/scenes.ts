import { placeholder } from "#/ui/Placeholder";
import { MapScene } from "./body/MapScene";
import { GigDetailsScene } from "./detail/GigDetailsScene";
import { ReviewScene } from "./review/ReviewScene";

/** A worker's gigs. */
export const gigs = {
  GigsQVScene: placeholder("GigsQVScene"),
  GigDetailsScene: () => GigDetailsScene,
  MapScene: () => MapScene,
  ReviewScene: () => ReviewScene,
};
