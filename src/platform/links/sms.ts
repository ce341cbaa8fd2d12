import { brand } from "expo-device";
import { isAvailableAsync, sendSMSAsync } from "expo-sms";
import { device } from "../device/device";

export type SmsResult = "sent" | "cancelled" | "unknown" | "notSupported";

/**
 * Opens a text message, which the user can still change. On an iPhone each of several people gets one
 * of their own, one after the other, and the result is that of the last. Android writes one message to
 * all, and never tells what became of it.
 *
 * @param onResult is told of each message.
 */
export async function sms(
  to: string | readonly string[],
  text = "",
  onResult: (result: SmsResult) => void = () => {},
): Promise<SmsResult> {
  if (!(await isAvailableAsync())) {
    onResult("notSupported");
    return "notSupported";
  }
  const numbers = [to].flat();
  const separator = brand?.toLowerCase().includes("samsung") ? "," : ";";
  let last: SmsResult = "unknown";
  for (const receiver of device.os === "android" ? [numbers.join(separator)] : numbers) {
    // It throws when an iPhone can't send, and when an Android phone has no app for messages.
    last = await sendSMSAsync(receiver, text).then(
      ({ result }) => result,
      () => "notSupported",
    );
    onResult(last);
    if (last === "notSupported") break;
  }
  return last;
}
