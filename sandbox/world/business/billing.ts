import type { PromoCode } from "#/domain/records/shift";
import { PROMO_CODE } from "../vocabulary";

/** Codes that any business can redeem once. */
export const redeemable: PromoCode[] = [
  { code: "TASTY15", type: PROMO_CODE.PERCENTAGE, value: 1500 },
  { code: "FREESHIFT", type: PROMO_CODE.FREE_SHIFTS, value: 100 },
];

/** The two small deposits, in cents, by which a bank account is checked. */
export const DEPOSITS = [12, 34];

export const brandOf = (cardNumber: string) => (cardNumber.startsWith("4") ? "Visa" : "MasterCard");
