/*
 * Describes the requests for the users of a business and turns two of the answers into state. The
 * contact requests change one location each, so `assignLocations` dispatches one for every
 * difference between the old and the wanted list. They take the location before the user; both are
 * numbers, so the compiler won't notice a swap.
 */
import type { Teammate } from "#/domain/records/booking";
import type { Location } from "#/domain/records/organization";
import { type About, answersAbout, lastAnswer, rowsOf } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { json, request } from "../../api/request";

/**
 * Goes out as the JSON body of `inviteOrgUser`. If the request fails, the flash messages report it
 * under `inviteOrgUser`.
 */
type Invitation = {
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  title: string;
};

/** The users of a business, and the locations that each looks after. */
export const TeamActions = {
  getOrgUsers: request(
    "GET_ORG_USERS",
    (orgId: number): Call<Teammate[]> => ({ endpoint: path`organizations/${orgId}/users` }),
  ),

  inviteOrgUser: request(
    "INVITE_ORG_USER",
    (orgId: number, body: Invitation): Call<{ id: number }> => ({
      endpoint: path`organizations/${orgId}/users/invite`,
      method: "POST",
      headers: json,
      body,
    }),
  ),

  getOrgUserLocations: request(
    "GET_ORG_USER_LOCATIONS",
    (orgId: number, userId: number): Call<Location[], About> => ({
      endpoint: path`organizations/${orgId}/users/${userId}/locations`,
      payload: { about: userId },
    }),
  ),

  addLocationContact: request("ADD_LOCATION_CONTACT", (locationId: number, userId: number) => ({
    endpoint: path`locations/${locationId}/contacts/${userId}`,
    method: "POST",
  })),

  deleteLocationContact: request(
    "DELETE_LOCATION_CONTACT",
    (locationId: number, userId: number) => ({
      endpoint: path`locations/${locationId}/contacts/${userId}`,
      method: "DELETE",
    }),
  ),
};

export const orgUsers = lastAnswer(TeamActions.getOrgUsers, [] as Teammate[], rowsOf);
/**
 * The answer is a bare list of locations, so the `about` of the payload has to say whose they are.
 */
export const userLocations = answersAbout(TeamActions.getOrgUserLocations, rowsOf<Location>);
