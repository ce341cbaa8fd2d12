import type { Attire, OnsiteContact, OrganizationPromoCode } from "#/domain/records/booking";
import type { BillingAccount, OrgUser, PaymentMethod } from "#/domain/records/organization";
import type { WorkHistoryItem } from "#/domain/records/user";

/** The user of a business, with what their business knows of them. */
export type WorldOrgUser = OrgUser & {
  title: string;
  termsAccepted: boolean;
  /** The locations they look after. */
  locationIds: number[];
  workHistory?: WorkHistoryItem[];
};

/** What the business knows of its locations, and how they feel about Pros. */
export type Sites = {
  contacts: (OnsiteContact & { id: number; locationIds: number[] })[];
  /** What a business wrote itself, for one role at one location. */
  customAttires: (Attire & { locationId: number; role: number })[];
  /** By location: what was booked last time. */
  preferences: Record<number, Record<string, string>>;
  relationships: {
    locationId: number;
    userId: number;
    kind: "favorites" | "blacklist";
    active: boolean;
  }[];
};

type OfOrganization = { organizationId: number };

/** How businesses pay. */
export type Billing = {
  accounts: (BillingAccount & OfOrganization)[];
  methods: (PaymentMethod & OfOrganization)[];
  promoCodes: (OrganizationPromoCode & OfOrganization)[];
};
