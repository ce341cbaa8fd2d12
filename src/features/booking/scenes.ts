/*
 * Gives each booking scene under its name as a function that returns the component. Whoever uses
 * an entry has to call it first and draw what it returns, not the entry itself.
 */
import { EditShiftRequestScene } from "./edit/EditShiftRequestScene";
import { ShiftRequestScene } from "./request/ShiftRequestScene";
import { ShiftSummaryScene } from "./summary/ShiftSummaryScene";
import { SunsettingShiftsDownloadScene } from "./sunsetting/SunsettingShiftsDownloadScene";
import { SunsettingShiftsInfoScene } from "./sunsetting/SunsettingShiftsInfoScene";

/** Booking shifts. */
export const booking = {
  ShiftRequestScene: () => ShiftRequestScene,
  EditShiftRequestScene: () => EditShiftRequestScene,
  ShiftSummaryScene: () => ShiftSummaryScene,
  SunsettingShiftsInfoScene: () => SunsettingShiftsInfoScene,
  SunsettingShiftsDownloadScene: () => SunsettingShiftsDownloadScene,
};
