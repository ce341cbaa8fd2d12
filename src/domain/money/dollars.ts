/** Money is in cents everywhere. It becomes dollars only where somebody reads it. */

/**
 * Keeps the digits and a minus in front. A typed "$12.5" is 125, since an amount is typed as its
 * digits. A number may come with a fraction of a cent, which is rounded.
 */
export function stripNonNumeric(value: number | string | null | undefined): string {
  const text = typeof value === "number" ? String(Math.round(value)) : (value ?? "");
  return text.replace(/(?!^-)\D/g, "");
}

type Options = {
  forcePositive?: boolean;
  forceNegative?: boolean;
  omitDollarSign?: boolean;
  /** Rounded to the nearest dollar. */
  omitCents?: boolean;
};

/** 123450 is "$1,234.50". What holds no digits stays as it is, without its other characters. */
export function formatDollars(
  value: number | string | null | undefined,
  { forcePositive, forceNegative, omitDollarSign, omitCents }: Options = {},
): string {
  const digits = stripNonNumeric(value);
  const exact = Number.parseInt(digits, 10);
  if (Number.isNaN(exact)) return digits;
  const cents = omitCents ? Math.round(exact / 100) * 100 : exact;
  const isNegative = cents !== 0 && (forceNegative || (cents < 0 && !forcePositive));
  const amount = (Math.abs(cents) / 100)
    .toFixed(omitCents ? 0 : 2)
    .replace(/\B(?=(\d{3})+(?!\d))/g, ",");
  return `${isNegative ? "-" : ""}${omitDollarSign ? "" : "$"}${amount}`;
}

/**
 * What some hours cost, rounded up to the cent. 1500 × 1.1 is 1650.0000000000002 in binary, which
 * must not cost a cent more.
 */
export const centsFor = (rate: number, hours: number) =>
  Math.ceil(Number((rate * hours).toFixed(7)));
