import type { Location, Organization, OrgUser, PaymentMethod } from "#/domain/records/organization";
import type { Shift, ShiftRating, ShiftRecurrence } from "#/domain/records/shift";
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

export type BusinessTypeTables = {
  roles: Table<Role>;
  externalRoles: Table<ExternalRole>;
  paymentMethodTypes: Table<PaymentMethodType>;
  paymentMethodStatuses: Table<PaymentMethodStatus>;
  shiftCancellationReasonTypes: Table<ShiftCancellationReasonType>;
  pricingType: Table<PricingType>;
  skills: Table<Skill>;
};

export type BusinessTables = BusinessTypeTables & {
  gigs: Table<Shift>;
  orgUser: Table<OrgUser>;
  organizations: Table<Organization>;
  shiftRecurrences: Table<ShiftRecurrence>;
  locations: Table<Location>;
  methods: Table<PaymentMethod>;
  ratings: Table<ShiftRating>;
  types: Table<unknown>;
  enums: Table<unknown>;
};

const table = entity<BusinessTables>;
const byValue = { id: "value" };

const GIG = table("gigs");
const LOCATION = table("locations");
const METHOD = table("methods");
const RATING = table("ratings");

export const Schemas = {
  GIG,
  GIG_ARRAY: listOf(GIG),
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
  SHIFT_RECURRENCES: listOf(table("shiftRecurrences")),
  LOCATION,
  LOCATION_ARRAY: listOf(LOCATION),
  METHOD,
  METHOD_ARRAY: listOf(METHOD),
  RATING,
  RATINGS: listOf(RATING),
};
