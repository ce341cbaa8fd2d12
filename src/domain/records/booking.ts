import type { OrgUser } from "./organization";
import type { PromoCode, Shift, ShiftBreak, W2RateRow } from "./shift";

/** What the business app reads while it books shifts and keeps its Pros. */

/** Whom a Pro looks for on arrival. */
export type OnsiteContact = {
  /** Null for a user of the business who is no on-site contact yet. */
  id: number | null;
  /** Absent for somebody without an account. */
  userId?: number | null;
  organizationId?: number | null;
  firstName: string | null;
  lastName: string | null;
  phone?: string | null;
  email?: string | null;
  title?: string | null;
  photoUrl?: string | null;
};

/** What a location booked last time, such as "booking:role:200:attire". */
export type LocationPreference = { key: string; value: string };

export type Attire = { id: number; name: string; description: string | null };

/** How many Pros an exclusive shift could reach. */
export type ExclusiveWorkerCounts = {
  favoritesCount?: number | null;
  favoritesAndPastProsCount?: number | null;
};

export type W2Pricing = { breaks?: ShiftBreak[] | null; bookingRates?: W2RateRow[] | null };

/** One shift costs `fee`, and a standing series the rest. In cents. */
export type CancellationFee = {
  fee?: number | null;
  totalFees?: number | null;
  acceptedShiftCount?: number | null;
  totalShiftCount?: number | null;
  perShiftFees?: { shiftId: number; fee: number }[] | null;
};

/** A Pro who has worked at a location. */
export type PastPro = {
  userId: number;
  firstName: string;
  lastName: string;
  photoUrl?: string | null;
  relationships?: { FAVORITE?: boolean | null } | null;
};

/** That a location prefers a Pro, or blocks one. It counts while it is active. */
export type Relationship = { userId: number; active: boolean };

export type OrganizationPromoCode = { id: number; valid?: boolean | null; promoCode: PromoCode };

/** A day of a standing series that has no shift yet, as the calendar projects it. */
export type FakeShift = Omit<Shift, "id" | "organizationId"> & { id: string; isFake: true };

/** A user of the business, as a colleague sees them. */
export type Teammate = OrgUser & {
  OrganizationUser?: { title?: string | null };
  locationContacts?: { locationId: number }[] | null;
};
