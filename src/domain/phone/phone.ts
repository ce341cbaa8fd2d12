import { parsePhoneNumberFromString } from "libphonenumber-js/min";

/** Numbers are read as in the United States. */

type Text = string | null | undefined;

const LENGTH = 10;

const digitsOf = (text: Text) => (text ?? "").replace(/\D/g, "");

/** "(212) 555-0". It never ends in a bracket: erasing that would only bring it back. */
const write = (digits: string) =>
  digits
    .replace(/^(\d{3})(\d{1,3})$/, "($1) $2")
    .replace(/^(\d{3})(\d{3})(\d{1,4})$/, "($1) $2-$3");

/** No number here begins with a 1: it is the country's. */
const withoutCountry = (digits: string) => digits.replace(/^1/, "");

/**
 * What a field shows that held `before`. Phones offer numbers with the country's 1, which goes. But whoever
 * corrects the first digit of "(212)" has a 1 in front for a moment, and needs it.
 */
export function asYouTypeFormatString(text: Text, before = ""): string {
  const held = digitsOf(before);
  const digits = digitsOf(text);
  const isNational = held !== "" && Math.max(held.length, digits.length) <= LENGTH;
  const national = isNational ? digits : withoutCountry(digits);
  // What is whole takes no further digit, or one in its middle would push out the last.
  if (national.length > LENGTH && withoutCountry(held).length === LENGTH) return before;
  return write(national);
}

const parse = (text: Text) => parsePhoneNumberFromString(text ?? "", "US");

export const isValidNumber = (text: Text): boolean => parse(text)?.isValid() ?? false;

/** "(212) 555-0100". What is no number stays as it is. */
export const formatNational = <Input extends Text>(text: Input): Input | string =>
  parse(text)?.formatNational() ?? text;

/** "212-555-0100". */
export const formatWithDashes = (text: Text): string =>
  (formatNational(text) ?? "").split(/\D+/).filter(Boolean).join("-");

/** "+12125550100", as the servers want it. What is no number stays as it is. */
export const formatE164 = <Input extends Text>(text: Input): Input | string =>
  parse(text)?.format("E.164") ?? text;

/** "(212) 555-0100", without the country's code. */
export const formatToTenDigit = (text: Text): string =>
  write(digitsOf(text).replace(/^1(?=\d{10}$)/, ""));

/** "(XXX) XXX-0100", enough for its owner to recognise it. */
export const formatHiddenPhoneNumber = (text: Text): string =>
  formatToTenDigit(text).replace(/\d(?=.{4})/g, "X");
