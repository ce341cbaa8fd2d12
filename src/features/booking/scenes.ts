import { placeholder } from "#/navigation/Placeholder";
import { ShiftRequestScene } from "./request/ShiftRequestScene";

/** Booking shifts. */
export const booking = {
  ShiftRequestScene: () => ShiftRequestScene,
  EditShiftRequestScene: placeholder("EditShiftRequestScene"),
  ShiftSummaryScene: placeholder("ShiftSummaryScene"),
  SunsettingShiftsInfoScene: placeholder("SunsettingShiftsInfoScene"),
  SunsettingShiftsDownloadScene: placeholder("SunsettingShiftsDownloadScene"),
};
