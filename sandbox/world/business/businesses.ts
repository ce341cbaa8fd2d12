/*
 * Adds organizations and locations to the world, and the billing accounts that locations are
 * charged to. `addLocation` takes its region and time zone from the state, and opens or reuses an
 * account through `openBillingAccount`.
 */
import type { Location, Organization } from "#/domain/records/organization";
import { nextId } from "../nextId";
import type { World } from "../world";

/** Where Kelvo works, by state. */
const markets: Record<string, { regionId: number; timezone: string }> = {
  CA: { regionId: 1, timezone: "America/Los_Angeles" },
  NY: { regionId: 2, timezone: "America/New_York" },
  NJ: { regionId: 2, timezone: "America/New_York" },
  DC: { regionId: 3, timezone: "America/New_York" },
};

/**
 * A missing or unlisted state has no region and falls back to Chicago time.
 */
export const marketOf = (state?: string | null) =>
  markets[state ?? ""] ?? { regionId: null, timezone: "America/Chicago" };

export function addOrganization(world: World, organization: Omit<Organization, "id">) {
  // The caller can override `optInShifts`, but not the id, which comes last.
  const added = { optInShifts: true, ...organization, id: nextId(world, "organization") };
  world.organizations.push(added);
  return added;
}

type NewLocation = Omit<Location, "id" | "billingAccount" | "timezone"> & {
  /** The name of an account that other locations may share. */
  billingAccount?: string;
};

/**
 * `billingAccountId` decides the account: a number is used as it is, null stays null, and
 * undefined finds or opens one named after `billingAccount`, or after the location if that is
 * missing or empty.
 */
export function addLocation(world: World, { billingAccount, ...location }: NewLocation): Location {
  const { organizationId, name, state, billingAccountId } = location;
  const added = {
    updated_at: new Date().toISOString(),
    ...location,
    // Null is a location without one.
    billingAccountId:
      billingAccountId === undefined
        ? openBillingAccount(world, organizationId, billingAccount || name)
        : billingAccountId,
    id: nextId(world, "location"),
    active: true,
    ...marketOf(state),
  };
  world.locations.push(added);
  return added;
}

/** The account of this name, which is new if need be. */
export function openBillingAccount(world: World, organizationId: number, name: string) {
  // Names count within one organization, so the same name in two organizations makes two accounts.
  const { accounts } = world.billing;
  const known = accounts.find((one) => one.organizationId === organizationId && one.name === name);
  if (known) return known.id;
  const account = { id: nextId(world, "billingAccount"), name, active: true, organizationId };
  accounts.push(account);
  return account.id;
}
