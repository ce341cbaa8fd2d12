import { placeholder } from "#/ui/Placeholder";
import { MapScene } from "./body/MapScene";

/** A worker's gigs. */
export const gigs = {
  GigsQVScene: placeholder("GigsQVScene"),
  GigDetailsScene: placeholder("GigDetailsScene"),
  MapScene: () => MapScene,
  ReviewScene: placeholder("ReviewScene"),
};
