import type { SmsResult } from "./sms";

/** A computer may have an app that takes it. */
export async function sms(number: string, text = ""): Promise<SmsResult> {
  window.open(`sms:${number}?&body=${encodeURIComponent(text)}`, "_blank", "noopener");
  return "unknown";
}
