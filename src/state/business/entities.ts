/*
 * Builds the reducers that hold the entity tables of the business app. They look at the response
 * of an action and not at its type, so a new request with a schema needs no case here if its
 * tables are already held. Only an accepted change of a business is matched by type, because its
 * values come from the payload.
 */
import type { Action } from "@reduxjs/toolkit";
import { merge } from "../merge";
import type { BusinessTables } from "../schemas/business";
import type { Normalized } from "../schemas/normalize";
import { OrganizationActions } from "./account/organization";

/** A slice that merges these tables of every answer into what it holds. */
function held<Name extends keyof BusinessTables>(...names: Name[]) {
  type Held = Pick<BusinessTables, Name>;
  // Each table starts as an empty object, so a lookup by id finds nothing instead of failing on a
  // missing table.
  const empty = Object.fromEntries(names.map((name) => [name, {}])) as Held;

  return (held: Held = empty, action: Action): Held => {
    const { response } = action as { response?: Partial<Normalized<BusinessTables>> | null };
    const brought = names.filter((name) => response?.entities?.[name]);
    // Keeps the same reference, so an action without these tables doesn't count as a change.
    if (brought.length === 0) return held;
    return merge(
      held,
      Object.fromEntries(brought.map((name) => [name, response?.entities?.[name]])),
    );
  };
}

const organizations = held("organizations", "orgUser");

/** With what was accepted of a business, also when it can't be read again. */
export function organizationEntities(
  before: ReturnType<typeof organizations> | undefined,
  action: Action,
) {
  const { updateOrganization } = OrganizationActions;
  const held = organizations(before, action);
  // The answer is merged first, so the saved values win. For business 7 the payload is `{
  // organizations: { 7: body } }`, which has the shape of the held tables.
  return action.type === updateOrganization.success.type
    ? merge(held, (action as ReturnType<typeof updateOrganization.success>).payload)
    : held;
}

export const locationEntities = held("locations");
export const methodEntities = held("methods");

/** They survive a sign-out. */
export const typeEntities = held(
  "roles",
  "externalRoles",
  "paymentMethodTypes",
  "paymentMethodStatuses",
  "shiftCancellationReasonTypes",
  "pricingType",
  "skills",
);
