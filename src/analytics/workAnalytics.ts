import { KelvoAnalytics } from "./KelvoAnalytics";

/** The events of the worker app. */
export const workAnalytics = {
  fullScreenDialogOnPressLink: () =>
    KelvoAnalytics.track("fullScreenDialogOnPressLink", { action: "onPressLink" }),
};
