import { useStore } from "react-redux";
import { getStartDate } from "#/domain/shifts/days";
import { navigateTo } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import type { BusinessAppState } from "#/state/business/reducer";

/**
 * Leads to the new day of a shift that was moved: on the old one it would seem gone. Returns false if it wasn't,
 * since the calendar then stays as it was left.
 */
export function useNewDay() {
  const { gig, selectedDate } = useScreen("EditShift").params;
  const { getState } = useStore<BusinessAppState>();
  return () => {
    const day = getStartDate(getState().gigs.byId[gig.id] ?? gig);
    if (day === selectedDate) return false;
    // A push may have opened the shift above another tab.
    navigateTo("Calendar", { selectedDate: day });
    return true;
  };
}
