import { createReducer, original } from "@reduxjs/toolkit";
import { merge } from "../merge";
import type { BusinessTables, BusinessTypeTables } from "../schemas/business";
import type { Normalized } from "../schemas/normalize";

type Answer = { type: string; response: Normalized<BusinessTables> };

/** Matches actions whose answer has records of one of these tables. */
function brings(...tables: (keyof BusinessTables)[]) {
  return (action: { type: string }): action is Answer => {
    const entities = (action as Partial<Answer>).response?.entities;
    return Boolean(entities && tables.some((table) => entities[table]));
  };
}

export type OrganizationEntitiesState = Pick<BusinessTables, "organizations" | "orgUser">;

/** The businesses and their users that the servers returned, by id. */
export const organizationEntities = createReducer(
  { organizations: {}, orgUser: {} } as OrganizationEntitiesState,
  (builder) => {
    builder.addMatcher(brings("organizations", "orgUser"), (draft, { response }) =>
      merge(original(draft) as OrganizationEntitiesState, response.entities),
    );
  },
);

export type TypeEntitiesState = BusinessTypeTables;

const emptyTypes: TypeEntitiesState = {
  roles: {},
  externalRoles: {},
  paymentMethodTypes: {},
  paymentMethodStatuses: {},
  shiftCancellationReasonTypes: {},
  pricingType: {},
  skills: {},
};

/** The type tables. They survive a sign-out. */
export const typeEntities = createReducer(emptyTypes, (builder) => {
  builder.addMatcher(brings("roles", "pricingType"), (draft, { response }) => {
    const { types, enums, ...tables } = response.entities;
    return merge(original(draft) as TypeEntitiesState, tables);
  });
});
