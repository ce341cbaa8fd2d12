/*
 * Maps the name of each scene to a function that returns the component itself, not a rendered
 * element.
 */
import { HiringScene } from "./HiringScene";
import { PositionDetailsScene } from "./position/PositionDetailsScene";
import { HiringReviewScene } from "./review/HiringReviewScene";

/** Full-time jobs. */
export const hiring = {
  HiringScene: () => HiringScene,
  PositionDetailsScene: () => PositionDetailsScene,
  HiringReviewScene: () => HiringReviewScene,
};
