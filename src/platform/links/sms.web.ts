import type { SmsResult } from "./sms";

/** A computer may have an app that takes it. */
export async function sms(
  to: string | readonly string[],
  text = "",
  onResult: (result: SmsResult) => void = () => {},
): Promise<SmsResult> {
  window.open(`sms:${to}?&body=${encodeURIComponent(text)}`, "_blank", "noopener");
  onResult("unknown");
  return "unknown";
}
