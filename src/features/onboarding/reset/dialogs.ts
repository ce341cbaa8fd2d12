import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";
import type { DialogOptions, News } from "#/ui/dialogs/options";

const button = { positiveText: strings.ok, positiveBackgroundColor: colors.basil };

export const notifyError = (message: string) =>
  openNext({
    ...button,
    title: strings.error,
    titleColor: colors.brandRed,
    subTitle: message || strings.something_went_wrong,
  });

/** The instructions were sent by email. */
export const instructionsSent = (email: string): News => ({
  ...button,
  subTitle: `${strings.instructions_on_how_to_reset} ${email} ${strings.if_it_exists_in_our_system}`,
});

/** For whoever has left the form meanwhile. */
export const passwordChanged = (): News => ({
  ...button,
  title: strings.password_updated,
  subTitle: strings.you_can_now_login_to,
});

/** The answer that would say so got lost. `goOn` leads to the sign-in. */
export const passwordMayBeChanged = (goOn: () => void): DialogOptions => ({
  ...button,
  subTitle: strings.password_may_be_changed,
  onPressPositive: goOn,
});
