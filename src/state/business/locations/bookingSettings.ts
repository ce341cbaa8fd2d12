/*
 * Builds the requests that read and write a location's booking preferences and what a role wears
 * there, and keeps the answers to both reads. Each read puts into its payload the key, `about`,
 * under which its answer is filed. The writes carry no such key and neither slice is built from
 * them, so saving alone doesn't renew what the slices hold.
 */
import type { Attire, LocationPreference } from "#/domain/records/booking";
import { type About, answersAbout, rowsOf } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";

/** Where `attires` keeps what a role can wear at a location. */
export const aboutRole = (locationId: number, role: number) => `${locationId} ${role}`;

/** What the booking form offers for a location. */
export const BookingSettingActions = {
  /** What was booked last time. */
  getLocationPreferences: request(
    "GET_LOCATION_PREFERENCES",
    (locationId: number): Call<LocationPreference[], About> => ({
      endpoint: path`locations/${locationId}/preferences`,
      payload: { about: locationId },
    }),
  ),

  setLocationPreferences: request(
    "SET_LOCATION_PREFERENCES",
    (locationId: number, body: { preferences: Record<string, string | number> }) => ({
      endpoint: path`locations/${locationId}/preferences`,
      method: "PUT",
      headers: json,
      body,
    }),
  ),

  getLocationRoleAttire: request(
    "GET_LOCATION_ROLE_ATTIRE",
    (locationId: number, role: number): Call<Attire[], About> => ({
      endpoint: path`locations/${locationId}/roles/${role}/attire`,
      query: { mask: true },
      payload: { about: aboutRole(locationId, role) },
    }),
  ),

  setLocationRoleCustomAttire: request(
    "SET_LOCATION_ROLE_CUSTOM_ATTIRE",
    (locationId: number, role: number, body: { description: string }): Call<Attire[]> => ({
      endpoint: path`locations/${locationId}/roles/${role}/attire`,
      method: "PUT",
      headers: json,
      query: { mask: true },
      body,
    }),
  ),
};

/**
 * The key is the plain location id, as the request puts it into `about`.
 */
export const preferences = answersAbout(
  BookingSettingActions.getLocationPreferences,
  rowsOf<LocationPreference>,
);
/**
 * Look an entry up with `aboutRole`: location 12 and role 3 give "12 3". The space keeps that
 * apart from location 1 and role 23.
 */
export const attires = answersAbout(BookingSettingActions.getLocationRoleAttire, rowsOf<Attire>);
