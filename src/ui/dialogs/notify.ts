import { strings } from "#/strings/tableA";
import { openNext } from "./dialogs";

/**
 * Tells that something didn't work, in the server's own words. It waits for an open dialog to close,
 * and shows also when the screen of the request is gone.
 */
export const notifyFailure = (message: string) =>
  openNext({ title: strings.whoops, subTitle: message, negativeText: strings.ok });

export type Failure = { error: string; isOutlived?: boolean };

/** The same for a request or a deed that failed. After a sign-out nobody waits for it any more. */
export function tellFailure({ error, isOutlived }: Failure) {
  if (!isOutlived) notifyFailure(error);
}

/** Tells that a text message couldn't be sent. */
export const tellUnsentText = () =>
  openNext({ title: strings.sms, subTitle: strings.device_not_support, negativeText: strings.ok });
