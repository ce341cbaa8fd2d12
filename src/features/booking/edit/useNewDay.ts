import { useStore } from "react-redux";
import { getStartDate } from "#/domain/shifts/days";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import type { BusinessAppState } from "#/state/business/reducer";

/**
 * Leads to the new day of a shift that was moved: on the old one it would seem gone. Returns false if it wasn't,
 * since the calendar then stays as it was left. Above the tabs it only leads back to the shift.
 */
export function useNewDay() {
  const { params, canOpen, goBack } = useScreen("EditShift");
  const { gig, selectedDate } = params;
  const { getState } = useStore<BusinessAppState>();
  return () => {
    // A push has opened the shift above the tabs, where somebody may have left half an order.
    if (!canOpen("Calendar")) {
      goBack();
      return true;
    }
    const day = getStartDate(getState().gigs.byId[gig.id] ?? gig);
    if (day === selectedDate) return false;
    navigate("Calendar", { selectedDate: day });
    return true;
  };
}
