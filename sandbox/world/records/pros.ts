import type { PaymentMethod } from "#/domain/records/organization";
import type { ArchiveReason } from "#/domain/signUp/applicationStatus";

/** What the servers know of Pros besides their user records. */
export type Pros = {
  /** The places that Pros like. */
  favorites: {
    relationshipId: number;
    userId: number;
    locationId: number;
    organizationId: number;
    active: boolean;
  }[];
  /** Why an application was returned and when, by user. */
  archiveReasons: Record<number, ArchiveReason>;
  /** What is paid besides the hours of a gig. On its way, it has no `paidOn` yet. */
  extraPayments: {
    id: number;
    userId: number;
    shiftId: number | null;
    amount: number;
    memo: string;
    paidOn?: string;
  }[];
  transferMethods: (PaymentMethod & { userId: number })[];
  /** By user. */
  defaultTransferMethod: Record<number, number>;
  /** How often a Pro has canceled late, by user. */
  infractions: Record<number, { regularInfractionCount: number; sameDayInfractionCount: number }>;
};
