import type { PaymentMethod } from "#/domain/records/organization";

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
  transferMethods: (PaymentMethod & { userId: number })[];
  /** By user. */
  defaultTransferMethod: Record<number, number>;
  /** How often a Pro has canceled late, by user. */
  infractions: Record<number, { regularInfractionCount: number; sameDayInfractionCount: number }>;
};
