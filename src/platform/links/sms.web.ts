import type { SmsResult } from "./sms";

/** A computer brings its app for messages to the front within it, or asks whether it may. */
const OPENS_WITHIN_MS = 1000;

/** Browsers don't tell whether any app has taken an address, but then the page loses the focus. */
async function isTaken(address: string) {
  // Some browsers would show their own page about an unknown address in place of the app.
  const frame = document.createElement("iframe");
  frame.hidden = true;
  frame.src = address;
  const waiting = new AbortController();
  const hasLeft = await new Promise<boolean>((done) => {
    addEventListener("blur", () => done(true), { signal: waiting.signal });
    setTimeout(() => done(false), OPENS_WITHIN_MS);
    document.body.append(frame);
  });
  waiting.abort();
  frame.remove();
  return hasLeft;
}

/** A computer may have an app that takes it. */
export async function sms(
  to: string | readonly string[],
  text = "",
  onResult: (result: SmsResult) => void = () => {},
): Promise<SmsResult> {
  const result = (await isTaken(`sms:${to}?&body=${encodeURIComponent(text)}`))
    ? "unknown"
    : "notSupported";
  onResult(result);
  return result;
}
