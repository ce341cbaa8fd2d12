/*
 * Asks which Pros have worked at a location, are preferred or are blocked there, and changes the
 * last two. Past Pros and blocked ones are filed by location id, the worker counts by location and
 * role together. The favorites have no slice here, and their request carries no `about` to file
 * them by.
 */
import type { ExclusiveWorkerCounts, PastPro, Relationship } from "#/domain/records/booking";
import { type About, answersAbout, rowsOf } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";
import { aboutRole } from "./bookingSettings";

/** The Pros that a location knows, prefers or blocks. */
export const RelationshipActions = {
  getMyPastPros: request(
    "GET_MY_PAST_PROS",
    (locationId: number): Call<PastPro[], About> => ({
      endpoint: path`locations/${locationId}/relationships/workers`,
      payload: { about: locationId },
    }),
  ),

  getLocationFavorites: request(
    "GET_LOCATION_FAVORITES",
    (locationId: number): Call<Relationship[]> => ({
      endpoint: path`locations/${locationId}/relationships/favorites/list`,
    }),
  ),

  setLocationFavorites: request(
    "SET_LOCATION_FAVORITE",
    (locationId: number, body: Relationship) => ({
      endpoint: path`locations/${locationId}/relationships/favorites`,
      method: "POST",
      headers: json,
      body,
    }),
  ),

  getLocationBlacklist: request(
    "GET_LOCATION_BLACKLIST",
    (locationId: number): Call<Relationship[], About> => ({
      endpoint: path`locations/${locationId}/relationships/blacklist/list`,
      payload: { about: locationId },
    }),
  ),

  setLocationBlacklist: request("SET_LOCATION_BLACKLIST", (locationId: number, userId: number) => ({
    endpoint: path`locations/${locationId}/relationships/blacklist`,
    method: "POST",
    headers: json,
    body: { userId, active: true },
  })),

  getLocationExclusiveWorkerCounts: request(
    "GET_LOCATION_EXCLUSIVE_WORKER_COUNTS",
    (locationId: number, role: number): Call<ExclusiveWorkerCounts, About> => ({
      endpoint: path`locations/${locationId}/worker_counts`,
      query: { role },
      payload: { about: aboutRole(locationId, role) },
    }),
  ),
};

/**
 * One list for each location id, so the answer for one location doesn't replace that of another.
 */
export const pastPros = answersAbout(RelationshipActions.getMyPastPros, rowsOf<PastPro>);
/**
 * Built from the list request: blocking a Pro with `setLocationBlacklist` doesn't add a row here
 * until the list is read again.
 */
export const blacklist = answersAbout(
  RelationshipActions.getLocationBlacklist,
  rowsOf<Relationship>,
);
/**
 * The answer is one record of counts and not a list, hence no `rowsOf`. The key comes from
 * `aboutRole`, so role 3 at location 12 is found under "12 3".
 */
export const exclusiveWorkerCounts = answersAbout(
  RelationshipActions.getLocationExclusiveWorkerCounts,
);
