import { placeholder } from "#/navigation/Placeholder";

/** Full-time jobs. */
export const hiring = {
  HiringScene: placeholder("HiringScene"),
  PositionDetailsScene: placeholder("PositionDetailsScene"),
  HiringReviewScene: placeholder("HiringReviewScene"),
};
