/** What only the worker's own screens read. */

/** The server sends some collections as lists, and some under keys. */
export type Collection<Item> = readonly Item[] | Record<string, Item>;

export type BalanceSummary = {
  records?: Collection<{
    /** A day like "03/24/2024". */
    balanceSummaryCreated?: string | null;
    shiftRecords?: Collection<PaidRecord> | null;
    nonShiftRecords?: Collection<PaidRecord> | null;
  }> | null;
  ytd?: unknown;
};

/** One line of what the worker has earned. */
export type PaidRecord = {
  id: number;
  /** Null or absent for a payment that belongs to no gig. */
  shiftId?: number | null;
  adjustedStartTime?: string | null;
  role?: string | null;
  locationName?: string | null;
  shiftOfferRate?: number | null;
  shiftDurationHours?: number | null;
  paymentRecord?: { amount: number; memo?: string | null } | null;
  paymentRecords?: { amount: number }[] | null;
};

export type PendingPaymentRecord = {
  id: number;
  shiftId?: number | null;
  amount?: number | null;
  /** Says what the payment is for: "Line Cook @ Nopa, 03/24/2024 (7.5 hours at $15.00/hr)". */
  memo?: string | null;
};

/** A payment as the list of earnings shows it, on its way or paid. */
export type EarningRecord = PaidRecord & {
  balanceSummaryCreated?: string | null;
  /** As the memo of a payment on its way has it. */
  shiftDate?: string | null;
  isPendingPayment?: boolean | null;
  /** The worker has not looked at it yet. */
  isUnseen: boolean;
};

/** Where the worker has worked for us. */
export type Workplaces = { locations?: Workplace[] | null };
export type Workplace = { locationId: number; organizationId: number; locationName: string };
export type Favorite = {
  relationshipId: number;
  locationId?: number | null;
  organizationId?: number | null;
  active?: boolean | null;
};
export type TermsOfService = { id: number; s3Url?: string | null };
