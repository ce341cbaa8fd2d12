import type { Location } from "./organization";
import type { User } from "./user";

/** Money is in cents, an hourly rate in cents per hour, a time an ISO text in UTC. */

export type ShiftStatus =
  "OPEN" | "FILLED" | "IN REVIEW" | "CONFIRMED" | "PROCESSED" | "CANCELED" | "NOT FILLED";

/** The unit of work: a gig to the worker, a shift to the business. */
export type Shift = {
  id: number;
  status: ShiftStatus;
  active?: boolean | null;
  role: number;
  roleName?: string | null;
  roleCode?: string | null;
  locationId: number;
  /** In the worker's store this is the id of a record in `locations`. */
  location?: Location | number | null;
  locationName?: string | null;
  /** The zone in which the shift's times are shown. */
  locationTimezone: string;
  timezone?: string | null;
  organizationId: number;
  organization?: { id?: number | null; name: string } | null;
  startsAt: string;
  endsAt: string;
  updated_at?: string | null;
  clockedInAt?: string | null;
  clockedOutAt?: string | null;
  adjustedStartTime?: string | null;
  adjustedEndTime?: string | null;
  /** Worked or billed hours. When present they replace the scheduled duration. */
  shiftDurationHours?: number | null;
  remindedAt?: string | null;
  reminderConfirmedAt?: string | null;
  acceptedAt?: string | null;
  reviewLockedAt?: string | null;
  /** All three are null or absent while no Pro holds the shift. */
  acceptedShiftOfferId?: number | null;
  acceptedShiftOfferUserId?: number | null;
  acceptedShiftOfferRate?: number | null;
  acceptedShiftOfferUserFirstName?: string | null;
  acceptedShiftOfferUserLastName?: string | null;
  /** In the worker's store this is the id of a record in `offers`. */
  acceptedShiftOffer?: ShiftOffer | number | null;
  acceptedShiftFeeRate?: number | null;
  estimatedShiftFeeRate?: number | null;
  ondemandMin?: number | null;
  employmentType?: number | null;
  breaks?: ShiftBreak[] | null;
  rates?: W2RateRow[] | null;
  inMultidaySet?: boolean | null;
  multidaySet?: MultidaySetEntry[] | null;
  shiftSet?: Shift[] | null;
  shiftRatings?: ShiftRating[] | null;
  organizationShiftRatingId?: number | null;
  isProFavorited?: boolean | null;
  isProReturning?: boolean | null;
  attireId?: number | null;
  attireName?: string | null;
  attireDescription?: string | null;
  onsiteContactId?: number | null;
  onsiteContactUserId?: number | null;
  onsiteContactFirstName?: string | null;
  onsiteContactLastName?: string | null;
  onsiteContactPhone?: string | null;
  onsiteContactEmail?: string | null;
  onsiteContactPhotoUrl?: string | null;
  onsiteContactTitle?: string | null;
  shiftRecurrenceId?: number | null;
  shiftCreationLeadDays?: number | null;
  shiftMemo?: string | null;
  startEndCodeRequired?: boolean | null;
  startCodeSubmittedAt?: string | null;
  endCodeSubmittedAt?: string | null;
  /** The worker app gets the first, the business app the second. */
  shiftExclusivityType?: number | null;
  exclusivityType?: number | null;
  /** Paid out the next day. */
  tarvex?: boolean | null;
  shiftPromoCode?: { organizationPromoCode: { promoCode: PromoCode } } | null;
};

export type PromoCode = {
  code: string;
  type?: number | null;
  /** Cents of a dollar code, percent times 100 of a percentage code. */
  value: number;
  customerType?: number | null;
  expirationDate?: string | null;
};

export type ShiftBreak = {
  occurs?: number | null;
  paid?: boolean | null;
  /** In minutes. */
  duration?: number | null;
  breakType?: "rest" | "meal" | null;
};

export type W2RateRow = {
  name: "RATE" | "OVERTIME_RATE" | "DOUBLETIME_RATE";
  rate?: number | null;
  /** See `hoursOfRow`. */
  hours?: number | null;
  appliedMultiplier: number;
};

export type MultidaySetEntry = {
  shiftId: number;
  startsAt: string;
  endsAt: string;
  rate: number;
};

export type ShiftRating = {
  id: number;
  shiftId: number;
  /** Who rated. */
  userId: number;
  recommends?: boolean | null;
  comments?: string | null;
  /** Older ratings: 1 to 5. */
  scaleValue?: number | null;
  created_at: string;
};

/** The offer of one shift to one Pro, at that Pro's own rate. */
export type ShiftOffer = {
  id: number;
  shiftId: number;
  /** In the worker's store this is the id of a record in `gigs`. */
  shift?: Shift | number | null;
  rate: number;
  organization?: { name: string } | null;
  active?: boolean | null;
  /** The Pro, where the business app asks for them. */
  user?: User | null;
};

export type ShiftOfferPage = { count: number; rows: number[] };

/** Clocking in or out. In the worker's store `shift` is the id of a record in `gigs`. */
export type GigEvent = { id: number; shift: Shift | number };

/** A standing series of shifts. */
export type ShiftRecurrence = {
  id: number;
  shiftGroupId?: number | null;
  locationId: number;
  role: number;
  shiftStartTime: string;
  shiftEndTime: string;
  /** Shifts a day. */
  shiftCount: number;
  recurrenceStart: string;
  recurrenceEnd: string | null;
  /** Seven flags, Sunday first. */
  recurrenceDays: (boolean | number)[];
  shiftCreationLeadDays?: number | null;
  attireId?: number | null;
  attire?: { name: string; description: string } | null;
  onsiteContactId?: number | null;
  onsiteContact?: {
    userId: number | null;
    user: {
      firstName: string;
      lastName: string;
      phone: string;
      email: string;
      photoUrl: string | null;
      organizationUsers?: { title: string }[] | null;
    } | null;
  } | null;
  shiftMemo?: string | null;
  startEndCodeRequired?: boolean | null;
  exclusivityType?: number | null;
};
