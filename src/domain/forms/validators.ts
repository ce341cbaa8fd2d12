/**
 * Validates emails and state codes against a pattern and a set, both built once when the module
 * loads.
 */
const word = '[^<>()[\\]\\\\.,;:@"\\s]+';
const address = "\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]";
const email = new RegExp(
  `^(?:${word}(?:\\.${word})*|".+")@(?:${address}|(?:[a-z\\d-]+\\.)+[a-z]{2,})$`,
  "i",
);

/**
 * Without the global flag `test` remembers no position, so the shared pattern can be reused.
 */
export const isValidEmail = (text: string) => email.test(text);

/** The states, the capital's district, Puerto Rico and the Virgin Islands. */
const states = new Set(
  `
    AK AL AR AZ CA CO CT DC DE FL GA HI IA ID IL IN KS KY LA MA MD ME MI MN MO MS MT
    NC ND NE NH NJ NM NV NY OH OK OR PA PR RI SC SD TN TX UT VA VI VT WA WI WV WY
  `
    .trim()
    .split(/\s+/),
);

/**
 * A missing code becomes "", which is no state.
 */
export const isValidState = (
  code: string | null | undefined,
  { caseInsensitive = false } = {},
): boolean => states.has((caseInsensitive ? code?.toUpperCase() : code) ?? "");
