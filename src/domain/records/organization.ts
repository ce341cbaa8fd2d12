/** The user of the business app. */
export type OrgUser = {
  id: number;
  firstName: string;
  lastName: string;
  email: string;
  phone?: string | null;
  photoUrl?: string | null;
  referralCode?: string | null;
  /** Ids of `organizations`; the first is the business that the user acts for. */
  organizations?: number[] | null;
};

/** What is known of a person for whom a sign-up link was made. */
export type InvitedUser = Partial<Pick<OrgUser, "firstName" | "lastName" | "email" | "phone">> & {
  referredByCode?: string | null;
};

export type Organization = {
  id: number;
  name: string;
  email?: string | null;
  phone?: string | null;
  address?: string | null;
  addressLines?: { line_1: string } | null;
  city?: string | null;
  state?: string | null;
  zipCode?: string | null;
  placeId?: string | null;
  catering?: boolean | null;
  commissary?: boolean | null;
  photoUrl?: string | null;
  optInShifts?: boolean | null;
  optInShiftCode?: boolean | null;
  optInExclusiveShifts?: boolean | null;
  /** The signed-in user's membership. */
  OrganizationUser?: { title?: string | null; termsAccepted?: boolean | null };
  locations?: Location[] | null;
};

/** A site of a business. */
export type Location = {
  id: number;
  organizationId: number;
  name: string;
  active?: boolean | null;
  addressLines?: { line_1: string } | null;
  city?: string | null;
  state?: string | null;
  zipCode?: string | null;
  phone?: string | null;
  placeId?: string | null;
  timezone: string;
  locationLatitude?: number | null;
  locationLongitude?: number | null;
  instructions?: string | null;
  catering?: boolean | null;
  commissary?: boolean | null;
  photoUrl?: string | null;
  /** Null where the market is not served. */
  regionId?: number | null;
  billingAccountId?: number | null;
  billingAccount?: BillingAccount | null;
  roles?: { roleValue: number }[] | null;
  employmentType?: number | null;
  pastProsCount?: number | null;
  updated_at?: string | null;
};

/** Who pays for a business's shifts. */
export type BillingAccount = {
  id: number;
  name: string;
  active: boolean;
  defaultChargeMethodId?: number | null;
};

/** How a Pro is paid, or how a business pays. */
export type PaymentMethod = {
  id: number;
  type: number;
  status: number;
  last4?: string | null;
  /** The brand of a card. */
  name?: string | null;
  active?: boolean | null;
};

/** A new payment method, as its form fills it. Its numbers are only sent, never stored or logged. */
export type TransferMethodBody =
  | {
      type: 200;
      cardholderName: string;
      cardNumber: string;
      expMonth: string;
      expYear: string;
      cvc: string;
    }
  | { type: 100; routingNumber: string; accountNumber: string }
  | { type: 300 };
