import { settings } from "#/platform/build/configuration";
import { sms } from "#/platform/links/sms";
import { tellUnsentText } from "#/ui/dialogs/notify";

type Message = {
  /** Without it, the line for gigs that go on now. */
  number?: string;
  text?: string;
};

/** Opens a text message to the support, or says that this phone can't send any. */
export async function textKelvo({ number = settings.WORKER_CONTACT, text }: Message = {}) {
  const result = await sms(number, text);
  if (result === "notSupported") tellUnsentText();
  return result;
}
