import { AsYouType, parsePhoneNumberFromString } from "libphonenumber-js/min";

/** Numbers are read as in the United States. */

type Text = string | null | undefined;

/** Of a whole number as it is typed: "(212) 555-0100". */
export const PHONE_MAX_LENGTH = 14;

/**
 * Formats what was typed so far. It never ends in a bracket: erasing that would only bring it back.
 */
export const asYouTypeFormatString = (text: Text): string =>
  new AsYouType("US").input((text ?? "").replace(/\D/g, "")).replace(/\)$/, "");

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
  asYouTypeFormatString(text).replace(/^[^(]*\(/, "(");

/** "(XXX) XXX-0100", enough for its owner to recognise it. */
export const formatHiddenPhoneNumber = (text: Text): string =>
  formatToTenDigit(text).replace(/\d(?=.{4})/g, "X");
