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

export const createPros = (): Pros => ({
  favorites: [
    { relationshipId: 701, userId: 101, locationId: 401, organizationId: 301, active: true },
  ],
  transferMethods: [
    { id: 711, userId: 101, type: 200, status: 20, name: "Visa", last4: "4242", active: true },
    { id: 712, userId: 101, type: 100, status: 10, last4: "6789", active: true },
  ],
  defaultTransferMethod: { 101: 711 },
  infractions: {},
});
