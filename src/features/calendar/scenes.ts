import { placeholder } from "#/navigation/Placeholder";
import { CalendarPlaceholder } from "./CalendarPlaceholder";

/** A business's shifts and the Pros who took them. */
export const calendar = {
  CalendarScene: () => CalendarPlaceholder,
  ShiftDetailsScene: placeholder("ShiftDetailsScene"),
  ReviewScene: placeholder("ReviewScene"),
  ProsScene: placeholder("ProsScene"),
  FavoritesForLocationScene: placeholder("FavoritesForLocationScene"),
};
