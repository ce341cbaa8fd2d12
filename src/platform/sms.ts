import { isAvailableAsync, sendSMSAsync } from "expo-sms";

export type SmsResult = "sent" | "cancelled" | "unknown" | "notSupported";

/** Opens a text message, which the user can still change. Android never tells what became of it. */
export async function sms(number: string, text = ""): Promise<SmsResult> {
  if (!(await isAvailableAsync())) return "notSupported";
  const { result } = await sendSMSAsync(number, text);
  return result;
}
