/*
 * Checks the phone formats in both directions: what a field shows while someone types, and how a
 * stored number is displayed or sent. The typing tests pass the previous text along with the new
 * one, because the result depends on both.
 */
import {
  asYouTypeFormatString,
  formatE164,
  formatHiddenPhoneNumber,
  formatNational,
  formatToTenDigit,
  formatWithDashes,
  isValidNumber,
} from "./phone";

test("a number can be typed, also with its country, corrected and erased key by key", () => {
  let text = "";
  // The leading 1 is dropped as soon as it is typed, since the field is still empty then.
  for (const digit of "+12125550100") text = asYouTypeFormatString(text + digit, text);
  expect(text).toBe("(212) 555-0100");
  expect(asYouTypeFormatString("+1 (415) 555-0199", text)).toBe("(415) 555-0199");
  // An eleventh digit in a whole number is refused, and the old text stays.
  expect(asYouTypeFormatString("(2123) 555-0100", text)).toBe(text);
  // Here the 1 in front is kept, as the field already held a national number. The nine digits are
  // grouped afresh.
  expect(asYouTypeFormatString("(12) 555-0100", text)).toBe("(125) 550-100");
  // The limit ends the loop if a key press ever stops removing a digit.
  for (let presses = 0; text !== "" && presses < 14; presses += 1) {
    text = asYouTypeFormatString(text.slice(0, -1), text);
  }
  expect(text).toBe("");
  expect(asYouTypeFormatString("none")).toBe("");
});

test("a stored number is shown as at home, whole or hidden, and sent with its country", () => {
  const stored = "+12125550100";
  expect(formatNational(stored)).toBe("(212) 555-0100");
  expect(formatToTenDigit(stored)).toBe("(212) 555-0100");
  expect(formatWithDashes(stored)).toBe("212-555-0100");
  expect(formatHiddenPhoneNumber(stored)).toBe("(XXX) XXX-0100");
  expect(formatE164("(212) 555-0100")).toBe(stored);
  expect(isValidNumber("212 555 0100")).toBe(true);
});

test("what is no number is not valid and stays as it is", () => {
  expect(isValidNumber("212 555")).toBe(false);
  expect(isValidNumber(null)).toBe(false);
  expect(formatNational("ask Ana")).toBe("ask Ana");
  expect(formatE164("")).toBe("");
  expect(formatNational(undefined)).toBeUndefined();
});
