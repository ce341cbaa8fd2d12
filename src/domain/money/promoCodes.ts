/*
 * Writes a promo code's discount as one short text, choosing the wording by the code of the
 * matching type entry.
 */
import type { PromoCode } from "#/domain/records/shift";
import type { EnumEntry } from "#/domain/records/types";

/** The summary of a booking speaks of "this booking", lists speak of "one booking". */
export function getDiscountText(
  promoCode: Partial<Pick<PromoCode, "type" | "value">>,
  types: readonly EnumEntry[],
  isSummary = false,
): string {
  // Values count in hundredths and the rest is cut off, so 1550 gives 15. A missing value gives 0.
  const amount = Math.trunc((promoCode.value ?? 0) / 100);
  const type = types.find(({ value }) => value === (promoCode.type ?? 10));
  switch (type?.code) {
    case "FREE_SHIFTS":
      return type.name.toUpperCase();
    case "PERCENTAGE":
      return `${amount}% off ${isSummary ? "most expensive" : "one"} shift`;
    case "DOLLARS":
      return `$${amount} off ${isSummary ? "this" : "one"} booking`;
    default:
      return "";
  }
}
