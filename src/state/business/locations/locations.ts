import { createReducer } from "@reduxjs/toolkit";
import type { Location } from "#/domain/records/organization";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { Schemas } from "../../schemas/business";

/** A location, as its form fills it. */
export type LocationBody = Pick<
  Location,
  | "name"
  | "instructions"
  | "addressLines"
  | "city"
  | "state"
  | "zipCode"
  | "placeId"
  | "phone"
  | "catering"
  | "commissary"
> & { address: string; billingAccount?: string; billingAccountId?: number };

/** Their answers fill `locationEntities`. */
export const LocationActions = {
  getOrgLocations: request("GET_ORG_LOCATIONS", (orgId: number) => ({
    endpoint: path`organizations/${orgId}/locations`,
    query: { expand: "billingAccount" },
    schema: Schemas.LOCATION_ARRAY,
  })),

  getLocationDetails: request("GET_LOCATION_DETAIL", (locationId: number) => ({
    endpoint: path`locations/${locationId}`,
    schema: Schemas.LOCATION,
  })),

  createNewLocation: request("CREATE_NEW_LOCATION", (orgId: number, body: LocationBody) => ({
    endpoint: path`organizations/${orgId}/locations`,
    method: "POST",
    headers: json,
    body,
    schema: Schemas.LOCATION,
  })),

  updateLocation: request("LOCATION_UPDATE", (locationId: number, body: Partial<LocationBody>) => ({
    endpoint: path`locations/${locationId}/update`,
    method: "PUT",
    headers: json,
    body,
    schema: Schemas.LOCATION,
  })),
};

/**
 * Whether the list of all locations has come, or failed to. Before that, those that a screen lacks may
 * still come with it.
 */
export const areLocationsListed = createReducer(false, (on) =>
  on
    .addCase(LocationActions.getOrgLocations.success, () => true)
    .addCase(LocationActions.getOrgLocations.failure, () => true),
);
