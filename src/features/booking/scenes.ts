import { placeholder } from "#/ui/Placeholder";

/** Booking shifts. */
export const booking = {
  ShiftRequestScene: placeholder("ShiftRequestScene"),
  EditShiftRequestScene: placeholder("EditShiftRequestScene"),
  ShiftSummaryScene: placeholder("ShiftSummaryScene"),
  SunsettingShiftsInfoScene: placeholder("SunsettingShiftsInfoScene"),
  SunsettingShiftsDownloadScene: placeholder("SunsettingShiftsDownloadScene"),
};
