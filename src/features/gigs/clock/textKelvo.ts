import { settings } from "#/platform/build/configuration";
import { sms } from "#/platform/links/sms";
import { strings } from "#/strings/tableA";
import { openDialog } from "#/ui/dialogs/dialogs";

/** Opens a text message to the support line, or says that this phone can't send any. */
export async function textKelvo(text?: string) {
  const result = await sms(settings.WORKER_CONTACT, text);
  if (result === "notSupported") {
    openDialog({
      title: strings.sms,
      subTitle: strings.device_not_support,
      negativeText: strings.ok,
    });
  }
  return result;
}
