import { placeholder } from "#/navigation/Placeholder";
import { CalendarScene } from "./day/CalendarScene";
import { ShiftDetailsScene } from "./details/ShiftDetailsScene";

/** A business's shifts and the Pros who took them. */
export const calendar = {
  CalendarScene: () => CalendarScene,
  ShiftDetailsScene: () => ShiftDetailsScene,
  ReviewScene: placeholder("ReviewScene"),
  ProsScene: placeholder("ProsScene"),
  FavoritesForLocationScene: placeholder("FavoritesForLocationScene"),
};
