/*
 * Tells `normalize` how to take apart what the business app receives: which nested lists move into
 * which tables, and which field identifies their records. The table names are checked against
 * `BusinessTables`, so a schema cannot name a table that is not declared there.
 */
import type { Location, Organization, OrgUser, PaymentMethod } from "#/domain/records/organization";
import type {
  ExternalRole,
  PaymentMethodStatus,
  PaymentMethodType,
  PricingType,
  Role,
  ShiftCancellationReasonType,
  Skill,
} from "#/domain/records/types";
import { entity, listOf, type Table } from "./normalize";

type BusinessTypeTables = {
  roles: Table<Role>;
  externalRoles: Table<ExternalRole>;
  paymentMethodTypes: Table<PaymentMethodType>;
  paymentMethodStatuses: Table<PaymentMethodStatus>;
  shiftCancellationReasonTypes: Table<ShiftCancellationReasonType>;
  pricingType: Table<PricingType>;
  skills: Table<Skill>;
};

export type BusinessTables = BusinessTypeTables & {
  orgUser: Table<OrgUser>;
  organizations: Table<Organization>;
  locations: Table<Location>;
  methods: Table<PaymentMethod>;
  /**
   * Once normalised, this record holds only lists of ids for the fields named in its schema. The
   * records themselves are in the tables above.
   */
  types: Table<unknown>;
  enums: Table<unknown>;
};

/** Shifts, series and ratings stay as the servers send them: nothing is nested in them. */
const table = entity<BusinessTables>;
/**
 * For records identified by `value`: `{ value: 3 }` is filed under 3. By `id` they would all merge
 * into one record under `NO_ID`, and their list would end up empty.
 */
const byValue = { id: "value" };

const LOCATION = table("locations");
const METHOD = table("methods");

/**
 * A list schema is a copy that names the same table, so single records and lists fill it together.
 */
export const Schemas = {
  ORG_USER: table("orgUser", {
    fields: { organizations: listOf(table("organizations")) },
    secret: "token",
  }),
  TYPE: table("types", {
    fields: {
      Role: listOf(table("roles", byValue)),
      ExternalRole: listOf(table("externalRoles")),
      PaymentMethodType: listOf(table("paymentMethodTypes", byValue)),
      PaymentMethodStatus: listOf(table("paymentMethodStatuses", byValue)),
      ShiftCancellationReasonType: listOf(table("shiftCancellationReasonTypes", byValue)),
      Skill: listOf(table("skills", byValue)),
    },
  }),
  ENUM: table("enums", { fields: { PricingType: listOf(table("pricingType", byValue)) } }),
  LOCATION,
  LOCATION_ARRAY: listOf(LOCATION),
  METHOD,
  METHOD_ARRAY: listOf(METHOD),
};
