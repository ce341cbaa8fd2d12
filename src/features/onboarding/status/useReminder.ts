/*
 * Opens a text message to a reference and remembers, in state and in storage, when it was sent.
 * The stored log is read once on mount; remind then adds to it, and the section of references
 * reads it to see whom to leave alone.
 */
import { useEffect, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getReferralCopy } from "#/domain/profile/references";
import type { UserReference } from "#/domain/records/user";
import type { ReminderLog } from "#/domain/signUp/applicationStatus";
import { sms } from "#/platform/links/sms";
import { storage } from "#/platform/storage/storage";
import { getStored } from "#/state/session";
import { tellUnsentText } from "#/ui/dialogs/notify";

/** Texts those who haven't filled out the survey. Only an iPhone tells whether the message was sent. */
export function useReminder(onSent?: (reference: UserReference) => void) {
  // Keyed by "reference" and the id, so the reference with id 12 is found under "reference12".
  const [log, setLog] = useState<ReminderLog>({});

  useEffect(() => {
    // Storage answers later, and a reminder may have been sent by then. The entries in state are
    // spread last and win: with 9:00 stored and 10:00 in state for the same reference, 10:00
    // stays.
    getStored<ReminderLog>("sentReferences").then((stored) => {
      if (stored) setLog((sent) => ({ ...stored, ...sent }));
    });
  }, []);

  async function remind(reference: UserReference) {
    const result = await sms(reference.phone, getReferralCopy(reference));
    KelvoAnalytics.track("sentSmsToReferences", { view: "signUpEditProfileScene", result });
    // Any other result leaves the log untouched, and the button can be pressed again.
    if (result === "sent") {
      onSent?.(reference);
      const sent = { ...log, [`reference${reference.id}`]: { time: new Date().toISOString() } };
      setLog(sent);
      void storage.set("sentReferences", JSON.stringify(sent));
    }
    if (result === "notSupported") tellUnsentText();
  }

  return { log, remind };
}
