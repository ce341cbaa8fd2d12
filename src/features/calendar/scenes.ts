/*
 * Maps the names of the calendar's scenes to functions that return their components, so
 * `calendar.ReviewScene()` gives the component itself; the imports are static and load together
 * with this map.
 */
import { CalendarScene } from "./day/CalendarScene";
import { ShiftDetailsScene } from "./details/ShiftDetailsScene";
import { FavoritesForLocationScene } from "./pros/FavoritesForLocationScene";
import { ProsScene } from "./pros/ProsScene";
import { ReviewScene } from "./reviews/ReviewScene";

/** A business's shifts and the Pros who took them. */
export const calendar = {
  CalendarScene: () => CalendarScene,
  ShiftDetailsScene: () => ShiftDetailsScene,
  ReviewScene: () => ReviewScene,
  ProsScene: () => ProsScene,
  FavoritesForLocationScene: () => FavoritesForLocationScene,
};
