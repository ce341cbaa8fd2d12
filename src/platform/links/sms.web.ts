import type { SmsResult } from "./sms";

/** A computer may have an app that takes it. */
export async function sms(to: string | readonly string[], text = ""): Promise<SmsResult> {
  window.open(`sms:${to}?&body=${encodeURIComponent(text)}`, "_blank", "noopener");
  return "unknown";
}
