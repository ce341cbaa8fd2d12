import { useEffect, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getReferralCopy } from "#/domain/profile/references";
import type { UserReference } from "#/domain/records/user";
import type { ReminderLog } from "#/domain/signUp/applicationStatus";
import { device } from "#/platform/device/device";
import { sms } from "#/platform/links/sms";
import { storage } from "#/platform/storage/storage";
import { getStored } from "#/state/session";
import { strings } from "#/strings/tableA";
import { useDialog } from "#/ui/dialogs/useDialog";

/** Texts those who haven't filled out the survey. Only an iPhone tells whether the message was sent. */
export function useReminder(onSent?: (reference: UserReference) => void) {
  const [log, setLog] = useState<ReminderLog>({});
  const dialog = useDialog();

  useEffect(() => {
    getStored<ReminderLog>("sentReferences").then((stored) => {
      if (stored) setLog((sent) => ({ ...stored, ...sent }));
    });
  }, []);

  async function remind(reference: UserReference) {
    const result = await sms(reference.phone, getReferralCopy(reference));
    KelvoAnalytics.track("sentSmsToReferences", { view: "signUpEditProfileScene", result });
    if (result === "sent") onSent?.(reference);
    if (device.os === "android") return;
    if (result === "sent") {
      const sent = { ...log, [`reference${reference.id}`]: { time: new Date().toISOString() } };
      setLog(sent);
      void storage.set("sentReferences", JSON.stringify(sent));
    }
    if (result === "notSupported") {
      dialog.show({
        title: strings.sms,
        subTitle: strings.device_not_support,
        negativeText: strings.ok,
      });
    }
  }

  return { log, remind };
}
