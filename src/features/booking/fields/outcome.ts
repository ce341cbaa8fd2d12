import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import type { News } from "#/ui/dialogs/options";

/** How a booking went, in the server's words. The reports hear of it, too. */
export function outcome(view: string, type: "success" | "error", message: string): News {
  KelvoAnalytics.track("viewedModal", { modalType: type, modalMessage: message, view });
  const title = type === "success" ? "Confirmed" : "Whoops!";
  return { title, subTitle: message, negativeText: "CLOSE" };
}
