/*
 * Lists, adds and deletes a business's promo codes, and loads the tables that explain their
 * numbers. Two slices keep the last answer of their request, with no key, as there is one business
 * at a time. The codes for a single shift are left to the caller.
 */
import type { OrganizationPromoCode } from "#/domain/records/booking";
import type { EnumEntry } from "#/domain/records/types";
import { lastAnswer, rowsOf } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";

/**
 * Either table may be missing or null; `promoCodeEnums` turns both cases into an empty list.
 */
type PromoCodeEnums = { PromoCodeType?: EnumEntry[] | null; CustomerType?: EnumEntry[] | null };

/**
 * Spread into the query as it is, so these field names are the parameter names that the server
 * sees.
 */
type PromotedShift = { location: number; role: number; shift_start: string };

/**
 * Both find requests use the same endpoint but have their own types, so codes found for one shift
 * don't replace the business's whole list.
 */
export const PromotionActions = {
  findOrganizationPromoCodes: request(
    "GET_PROMO_CODES",
    (orgId: number): Call<OrganizationPromoCode[]> => ({
      endpoint: path`organizations/${orgId}/promo_codes`,
      query: { status: "valid" },
    }),
  ),

  /** Those that apply to a shift which is about to be booked. */
  findShiftPromoCodes: request(
    "GET_SHIFT_PROMO_CODES",
    (orgId: number, shift: PromotedShift): Call<OrganizationPromoCode[]> => ({
      endpoint: path`organizations/${orgId}/promo_codes`,
      query: { status: "valid", ...shift },
    }),
  ),

  /** A code that can't be redeemed is refused with 403 and the reason. */
  createOrganizationPromoCodes: request(
    "CREATE_PROMO_CODES",
    (orgId: number, body: { promoCode: string }) => ({
      endpoint: path`organizations/${orgId}/promo_codes`,
      method: "POST",
      headers: json,
      body,
    }),
  ),

  deleteOrganizationPromoCodes: request(
    "DELETE_PROMO_CODES",
    (orgId: number, promoCodeId: number) => ({
      endpoint: path`organizations/${orgId}/promo_codes/${promoCodeId}`,
      method: "DELETE",
    }),
  ),

  getPromoCodesEnums: request(
    "GET_PROMO_CODES_ENUMS",
    (): Call<PromoCodeEnums> => ({ endpoint: "enums/promo_codes" }),
  ),
};

/**
 * Empty until the first answer, so an empty list may also mean not loaded yet. Adding or deleting
 * a code doesn't touch it; the list has to be fetched again.
 */
export const promotions = lastAnswer(
  PromotionActions.findOrganizationPromoCodes,
  [] as OrganizationPromoCode[],
  rowsOf,
);

/** What the numbers in a promo code mean. */
export const promoCodeEnums = lastAnswer(
  PromotionActions.getPromoCodesEnums,
  { promoCodeType: [] as EnumEntry[], customerType: [] as EnumEntry[] },
  ({ PromoCodeType, CustomerType }) => ({
    promoCodeType: PromoCodeType ?? [],
    customerType: CustomerType ?? [],
  }),
);
