import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";

/** How the screens about other people say what didn't work. */
export const showError = (message: string) =>
  openNext({ title: strings.error, subTitle: message, negativeText: strings.close });
