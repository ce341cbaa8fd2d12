import { placeholder } from "#/navigation/Placeholder";

/** Booking shifts. */
export const booking = {
  ShiftRequestScene: placeholder("ShiftRequestScene"),
  EditShiftRequestScene: placeholder("EditShiftRequestScene"),
  ShiftSummaryScene: placeholder("ShiftSummaryScene"),
  SunsettingShiftsInfoScene: placeholder("SunsettingShiftsInfoScene"),
  SunsettingShiftsDownloadScene: placeholder("SunsettingShiftsDownloadScene"),
};
