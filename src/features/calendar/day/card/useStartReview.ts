/*
 * Gives a callback that opens the Review screen for a shift.
 */
import type { Shift } from "#/domain/records/shift";
import { navigate } from "#/navigation/navigation";

export const useStartReview = () => (gig: Shift) => navigate("Review", { gig });
