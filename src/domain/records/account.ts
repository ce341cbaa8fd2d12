import type { Location, Organization } from "./organization";

/** What only the worker's own screens read. */

export type BalanceSummary = {
  records: {
    balanceSummaryCreated: string;
    shiftRecords: unknown[];
    nonShiftRecords: unknown[];
  }[];
  ytd?: unknown;
};

export type Workplaces = { locations: Location[]; organizations: Organization[] };
export type Favorite = { relationshipId: number };
export type TermsOfService = { id: number; s3Url?: string };
