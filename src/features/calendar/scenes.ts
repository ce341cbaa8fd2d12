import { placeholder } from "#/navigation/Placeholder";
import { CalendarScene } from "./day/CalendarScene";
import { ShiftDetailsScene } from "./details/ShiftDetailsScene";
import { FavoritesForLocationScene } from "./pros/FavoritesForLocationScene";
import { ProsScene } from "./pros/ProsScene";

/** A business's shifts and the Pros who took them. */
export const calendar = {
  CalendarScene: () => CalendarScene,
  ShiftDetailsScene: () => ShiftDetailsScene,
  ReviewScene: placeholder("ReviewScene"),
  ProsScene: () => ProsScene,
  FavoritesForLocationScene: () => FavoritesForLocationScene,
};
