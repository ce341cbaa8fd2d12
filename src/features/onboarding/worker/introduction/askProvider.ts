import { colors } from "#/domain/constants/colors";
import { Configuration } from "#/platform/build/configuration";
import { signInWith } from "#/platform/socialSignIn/socialSignIn";
import type { Provider } from "#/platform/socialSignIn/types";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";
import { corvaneIntroductionAnalytics } from "./corvaneIntroductionAnalytics";
import { providerLooks } from "./providers";

/**
 * Lets the worker sign in at a provider, and returns the token for our server. Null if they turned
 * back, or if it didn't work, which they are told.
 */
export async function askProvider(provider: Provider) {
  const events = corvaneIntroductionAnalytics.signIn[provider];
  events.onPress?.();
  try {
    const account = await signInWith(provider);
    if (!account) {
      events.onCancel?.();
      return null;
    }
    if (account === "refused") {
      tellWhyTracking();
      return null;
    }
    if (account.token) {
      events.onAccount?.(account.facts);
      return account.token;
    }
    events.onMissingToken?.();
  } catch (failure) {
    events.onFailure?.(failure);
  }
  openNext({
    title: `${providerLooks[provider].name} ${strings.error}`,
    subTitle: strings.social_login_error,
    negativeText: strings.ok,
  });
  return null;
}

/** iPhones ask only once. After that the settings decide. */
const tellWhyTracking = () =>
  openNext({
    title: providerLooks.facebook.name,
    subTitle: strings.facebook_needs_tracking,
    positiveText: strings.settings,
    positiveBackgroundColor: colors.basil,
    onPressPositive: Configuration.goToSettings,
    negativeText: strings.ok,
  });
