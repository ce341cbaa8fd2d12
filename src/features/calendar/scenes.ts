import { placeholder } from "#/navigation/Placeholder";

/** A business's shifts and the Pros who took them. */
export const calendar = {
  CalendarScene: placeholder("CalendarScene", "ShiftRequest"),
  ShiftDetailsScene: placeholder("ShiftDetailsScene"),
  ReviewScene: placeholder("ReviewScene"),
  ProsScene: placeholder("ProsScene"),
  FavoritesForLocationScene: placeholder("FavoritesForLocationScene"),
};
