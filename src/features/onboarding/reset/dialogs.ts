import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";
import type { DialogOptions } from "#/ui/dialogs/options";

const button = { positiveText: strings.ok, positiveBackgroundColor: colors.basil };

export const notifyError = (message: string) =>
  openNext({
    ...button,
    title: strings.error,
    titleColor: colors.brandRed,
    subTitle: message || strings.something_went_wrong,
  });

/** The instructions were sent by email. `goOn` leads back to the sign-in. */
export const instructionsSent = (email: string, goOn: () => void): DialogOptions => ({
  ...button,
  subTitle: `${strings.instructions_on_how_to_reset} ${email} ${strings.if_it_exists_in_our_system}`,
  onPressPositive: goOn,
});

/** The answer that would say so got lost. `goOn` leads to the sign-in. */
export const passwordMayBeChanged = (goOn: () => void): DialogOptions => ({
  ...button,
  subTitle: strings.password_may_be_changed,
  onPressPositive: goOn,
});
