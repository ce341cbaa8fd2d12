import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { openNext } from "#/ui/dialogs/dialogs";

/** Says how a booking went, in the server's words. `goOn` follows the CLOSE of a success. */
export function tellOutcome(
  view: string,
  type: "success" | "error",
  message: string,
  goOn?: () => void,
) {
  const title = type === "success" ? "Confirmed" : "Whoops!";
  openNext({ title, subTitle: message, negativeText: "CLOSE", onPressNegative: goOn });
  KelvoAnalytics.track("viewedModal", { modalType: type, modalMessage: message, view });
}
