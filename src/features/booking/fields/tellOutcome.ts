import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { openNext } from "#/ui/dialogs/dialogs";

/** Says how a booking went, in the server's words. `goOn` follows a success, however the news is closed. */
export function tellOutcome(
  view: string,
  type: "success" | "error",
  message: string,
  goOn?: () => void,
) {
  const title = type === "success" ? "Confirmed" : "Whoops!";
  openNext({ title, subTitle: message, negativeText: "CLOSE" }, { onClosed: goOn });
  KelvoAnalytics.track("viewedModal", { modalType: type, modalMessage: message, view });
}
