/*
 * Describes how the records of a worker are spread over flat tables. `WorkerTables` gives the row
 * type of each table, and the schemas below name the table of a record, the property that
 * identifies it and the fields that hold further records. Shifts and offers refer to each other,
 * so those two are linked in two steps. The lists of choices, such as roles and regions, hang
 * together under one `TYPE` schema, whose field names have to match the keys of the answer.
 */
import type {
  BalanceSummary,
  Favorite,
  TermsOfService,
  Workplaces,
} from "#/domain/records/account";
import type { Interview } from "#/domain/records/hiring";
import type { Location, PaymentMethod } from "#/domain/records/organization";
import type {
  GigEvent,
  Shift,
  ShiftOffer,
  ShiftOfferPage,
  ShiftRating,
} from "#/domain/records/shift";
import type {
  Equipment,
  ExternalRole,
  FeedAbuseType,
  PaymentMethodStatus,
  PaymentMethodType,
  Region,
  Role,
  ShiftCancellationReasonType,
  Skill,
} from "#/domain/records/types";
import type { User, UserReference, WorkHistoryItem } from "#/domain/records/user";
import { entity, listOf, type Table } from "./normalize";

type WorkerTypeTables = {
  roles: Table<Role>;
  externalRoles: Table<ExternalRole>;
  paymentMethodTypes: Table<PaymentMethodType>;
  paymentMethodStatuses: Table<PaymentMethodStatus>;
  shiftCancellationReasonTypes: Table<ShiftCancellationReasonType>;
  regions: Table<Region>;
  equipments: Table<Equipment>;
  skills: Table<Skill>;
  FeedAbuseType: Table<FeedAbuseType>;
};

/**
 * The keys are the table names that the schemas below use, so a table needs its entry here before
 * a schema can name it.
 */
export type WorkerTables = WorkerTypeTables & {
  user: Table<User>;
  /** Nested records have moved to their own tables, so only their ids are left here. */
  gigs: Table<Shift & { location?: number | null; acceptedShiftOffer?: number | null }>;
  offers: Table<ShiftOffer & { shift?: number | null }>;
  shiftOffers: Table<ShiftOfferPage>;
  gigEvents: Table<GigEvent & { shift: number }>;
  locations: Table<Location>;
  interviews: Table<Interview>;
  earnings: Table<BalanceSummary>;
  reviews: Table<ShiftRating>;
  methods: Table<PaymentMethod>;
  workplaces: Table<Workplaces>;
  favorites: Table<Favorite>;
  myRoles: Table<{ role: number }>;
  terms: Table<TermsOfService>;
  workHistory: Table<WorkHistoryItem>;
  references: Table<UserReference>;
  workerRoles: Table<{ role: number }>;
  workerEquipments: Table<{ equipment: number }>;
  types: Table<unknown>;
};

/**
 * Binds the type argument once, so that each call below is checked against the tables of the
 * worker.
 */
const table = entity<WorkerTables>;
/**
 * For records that carry their key in `value`: a role with value 3 has the key 3.
 */
const byValue = { id: "value" };

const LOCATION = table("locations");
const OFFER = table("offers");
const GIG = table("gigs", { fields: { location: LOCATION, acceptedShiftOffer: OFFER } });
// Set afterwards because the two refer to each other: `GIG` needs a finished `OFFER`, so `OFFER`
// can't name `GIG` when it is created.
OFFER.fields.shift = GIG;
const METHOD = table("methods");
const FAVORITE = table("favorites", { id: "relationshipId" });

/**
 * Most lists are plain ones, but `OFFER_ARRAY` is a record of its own: the page goes to
 * `shiftOffers`, and the offers in its `rows` go to `offers`.
 */
export const Schemas = {
  GIG,
  GIG_ARRAY: listOf(GIG),
  OFFER,
  OFFER_ARRAY: table("shiftOffers", { fields: { rows: listOf(OFFER) } }),
  GIG_EVENT: table("gigEvents", { fields: { shift: GIG } }),
  INTERVIEW: table("interviews"),
  USER: table("user"),
  TYPE: table("types", {
    fields: {
      Role: listOf(table("roles", byValue)),
      ExternalRole: listOf(table("externalRoles")),
      PaymentMethodType: listOf(table("paymentMethodTypes", byValue)),
      PaymentMethodStatus: listOf(table("paymentMethodStatuses", byValue)),
      Region: listOf(table("regions")),
      Equipment: listOf(table("equipments", byValue)),
      ShiftCancellationReasonType: listOf(table("shiftCancellationReasonTypes", byValue)),
      Skill: listOf(table("skills", byValue)),
      FeedAbuseType: listOf(table("FeedAbuseType", { id: "code" })),
    },
  }),
  EARNINGS: table("earnings"),
  REVIEW_ARRAY: listOf(table("reviews")),
  METHOD,
  METHOD_ARRAY: listOf(METHOD),
  WORKPLACE: table("workplaces"),
  FAVORITE,
  FAVORITE_ARRAY: listOf(FAVORITE),
  MYROLES: listOf(table("myRoles", { id: "role" })),
  TERMS: table("terms"),
  WORK_HISTORY_ARRAY: listOf(table("workHistory")),
  REFERENCE_ARRAY: listOf(table("references")),
  WORKER_ROLES: listOf(table("workerRoles", { id: "role" })),
  WORKER_EQUIPMENTS: listOf(table("workerEquipments", { id: "equipment" })),
};
