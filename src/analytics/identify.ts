/*
 * Passes the signed-in user to the analytics, the crash reports and, through tell, to Branch,
 * Crashlytics and Braze. All but Braze are told at once; Braze waits for the answer about
 * impersonation and is skipped when that is true. Missing values are left out of the messages to
 * tell.
 */
import { tell } from "#/platform/services/tell";
import { getImpersonationDetails } from "#/state/session";
import { CrashReporter } from "./CrashReporter";
import { KelvoAnalytics } from "./KelvoAnalytics";

type Person = {
  id?: number;
  firstName?: string;
  lastName?: string;
  email?: string;
  phone?: string | null;
  photoUrl?: string | null;
  username?: string | null;
};

/** Tells all services who is signed in. */
export function identifyWith3rdPartyTools(user: Person | null | undefined) {
  if (!user) return;
  const { id, firstName, lastName, email, phone, photoUrl, username } = user;
  // A name counts only when both halves are there: a first name alone gives undefined, and
  // spreading that adds nothing.
  const names = firstName && lastName ? { firstName, lastName } : undefined;
  KelvoAnalytics.identify(user);
  CrashReporter.identify(user);
  if (id) tell("branch identify", { id: String(id) });
  tell("crashlytics identify", {
    ...(id && { id: String(id) }),
    ...(names && { name: `${firstName} ${lastName}` }),
    ...(email && { email }),
  });
  getImpersonationDetails().then((isImpersonation) => {
    // Campaigns reach whom the phone belongs to.
    if (isImpersonation) return;
    if (id) tell("braze identify", { id: String(id) });
    tell("braze attributes", {
      ...names,
      ...(email && { email }),
      ...(phone && { phoneNumber: phone }),
      ...(photoUrl && { avatarImageUrl: photoUrl }),
      ...(username && { username }),
    });
  });
}
