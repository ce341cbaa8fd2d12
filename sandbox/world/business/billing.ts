import type { OrganizationPromoCode } from "#/domain/records/booking";
import type { BillingAccount, PaymentMethod } from "#/domain/records/organization";
import type { PromoCode } from "#/domain/records/shift";
import { PROMO_CODE } from "../vocabulary";

type OfOrganization = { organizationId: number };

/** How businesses pay. */
export type Billing = {
  accounts: (BillingAccount & OfOrganization)[];
  methods: (PaymentMethod & OfOrganization)[];
  promoCodes: (OrganizationPromoCode & OfOrganization)[];
};

export const METHOD_TYPE = { BANK_ACCOUNT: 100, CARD: 200 };
export const METHOD_STATUS = { NEW: 0, VERIFIED: 20 };

const MARISOL = { organizationId: 301 };
const card = { type: METHOD_TYPE.CARD, status: METHOD_STATUS.VERIFIED, active: true, ...MARISOL };

/** Each location has an account of its own with a card, and one bank account waits for its check. */
export const createBilling = (): Billing => ({
  accounts: [
    { id: 701, name: "Mission", active: true, defaultChargeMethodId: 801, ...MARISOL },
    { id: 702, name: "Chelsea", active: true, defaultChargeMethodId: 802, ...MARISOL },
    { id: 703, name: "Bayview", active: true, defaultChargeMethodId: 803, ...MARISOL },
  ],
  methods: [
    { id: 801, name: "Visa", last4: "4242", ...card },
    { id: 802, name: "Mastercard", last4: "4444", ...card },
    { id: 803, name: "Visa", last4: "1881", ...card },
    { ...card, id: 804, type: METHOD_TYPE.BANK_ACCOUNT, status: METHOD_STATUS.NEW, last4: "6789" },
  ],
  promoCodes: [
    {
      id: 851,
      valid: true,
      promoCode: { code: "WELCOME20", type: PROMO_CODE.DOLLARS, value: 2000 },
      ...MARISOL,
    },
  ],
});

/** Codes that any business can redeem once. */
export const redeemable: PromoCode[] = [
  { code: "TASTY15", type: PROMO_CODE.PERCENTAGE, value: 1500 },
  { code: "FREESHIFT", type: PROMO_CODE.FREE_SHIFTS, value: 100 },
];

/** The two small deposits, in cents, by which a bank account is checked. */
export const DEPOSITS = [12, 34];
