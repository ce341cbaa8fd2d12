import { placeholder } from "#/ui/Placeholder";

/** A worker's gigs. */
export const gigs = {
  GigsQVScene: placeholder("GigsQVScene"),
  GigDetailsScene: placeholder("GigDetailsScene"),
  MapScene: placeholder("MapScene"),
  ReviewScene: placeholder("ReviewScene"),
};
