import { placeholder } from "#/navigation/Placeholder";
import { ShiftRequestScene } from "./request/ShiftRequestScene";
import { ShiftSummaryScene } from "./summary/ShiftSummaryScene";

/** Booking shifts. */
export const booking = {
  ShiftRequestScene: () => ShiftRequestScene,
  EditShiftRequestScene: placeholder("EditShiftRequestScene"),
  ShiftSummaryScene: () => ShiftSummaryScene,
  SunsettingShiftsInfoScene: placeholder("SunsettingShiftsInfoScene"),
  SunsettingShiftsDownloadScene: placeholder("SunsettingShiftsDownloadScene"),
};
