import { strings } from "#/strings/tableA";
import { openNext } from "./dialogs";

/**
 * Tells that something didn't work, in the server's own words. It waits for an open dialog to close,
 * and shows also when the screen of the request is gone.
 */
export const notifyFailure = (message: string) =>
  openNext({ title: strings.whoops, subTitle: message, negativeText: strings.ok });
