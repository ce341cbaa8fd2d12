/*
 * Describes the calls about connections: requests between members, suggestions, lists and the
 * upload of contacts. An entry turns its arguments into a Call with endpoint, query or body, and
 * SharedApi makes it an action creator under the name given first. Where a Call has a `payload`,
 * the success action carries it beside the `response`, and reducers learn from it whom or which
 * page the answer is about. The answer alone need not say so, so an argument that a reducer needs
 * must stand in `payload` too, not just in endpoint or query. `forgetInvitations` is a plain
 * action and asks no server.
 */
import { createAction } from "@reduxjs/toolkit";
import type {
  ConnectionInvitation,
  ConnectionStatus,
  ConnectionSuggestion,
  ContactUploadRecord,
  Member,
} from "#/domain/records/network";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { SharedApi } from "../../api/SharedApi";
import type { Id } from "../../schemas/normalize";

/**
 * The member can be absent or null. `usersOf` skips such rows, as it does a member without an id,
 * so fewer members can be held than `data` has rows.
 */
export type MemberRow = { user?: Member | null };

/** A part of a list, with the number of all. */
export type Page<Row> = { count?: number | null; data?: Row[] | null };

/**
 * Both may be left out, and for shared lists that matters: `holdUserConnections` begins a list
 * anew only at an offset of exactly 0, and adds the page to what is held when no offset was given.
 */
type ListOptions = { offset?: number; limit?: number };

/** Those who sent these have changed their minds. */
export const forgetInvitations = createAction<Id[]>("FORGET_CONNECTION_INVITATIONS");

/**
 * Some endpoints serve several entries, whose names keep the answers apart. The list of a member
 * is also asked with `q`, which goes into the payload so that the answer to an outdated search can
 * be told from the present one. `me/connections` is also asked with a businessId, under which
 * those rows are then stored. In `getUserConnections`, `isMutual` has three states: left out it
 * becomes null and means the whole list, while false stays false, since `??` replaces only null
 * and undefined. With `||` the members who aren't shared would be stored as the whole list.
 */
export const ConnectionsActions = {
  getMyConnections: SharedApi.get(
    "GET_MY_CONNECTIONS",
    (): Call<Page<MemberRow>> => ({ endpoint: "me/connections" }),
  ),
  removeMyConnection: SharedApi.del(
    "REMOVE_MY_CONNECTION",
    (userId: Id): Call<unknown, { userId: Id }> => ({
      endpoint: path`me/connections/users/${userId}`,
      payload: { userId },
    }),
  ),
  getConnectionStatus: SharedApi.get(
    "GET_CONNECTION_STATUS",
    (userId: Id): Call<ConnectionStatus, { userId: Id }> => ({
      endpoint: path`me/connection_status/users/${userId}`,
      payload: { userId },
    }),
  ),
  /** Succeeds if the user may start a chat with this member. */
  checkChatInitiationPermission: SharedApi.post(
    "CHECK_CHAT_INITATION_PERMISSION",
    (targetUserId: Id): Call<unknown, { targetUserId: Id }> => ({
      endpoint: path`chat/target/${targetUserId}`,
      payload: { targetUserId },
    }),
  ),

  getMeConnectionsRequested: SharedApi.get(
    "GET_CONNECTIONS_REQUESTED",
    (
      type: "received" | "sent",
      offset: number = 0,
    ): Call<Page<ConnectionInvitation>, { type: "received" | "sent"; offset: number }> => ({
      endpoint: "me/connection_requests",
      query: { type, offset },
      payload: { offset, type },
    }),
  ),
  createConnectionRequest: SharedApi.post(
    "POST_CONNECTION_REQUEST",
    (userId: Id): Call<Partial<ConnectionInvitation>, { userId: Id }> => ({
      endpoint: "me/connection_requests",
      body: { userId },
      payload: { userId },
    }),
  ),
  acceptConnectionRequest: SharedApi.post(
    "POST_CONNECTION_ACCEPT",
    (requestId: number): Call<unknown, { requestId: number }> => ({
      endpoint: path`me/connection_requests/${requestId}/accept`,
      payload: { requestId },
    }),
  ),
  withdrawConnectionRequest: SharedApi.post(
    "POST_CONNECTION_WITHDRAW",
    (requestId: number): Call<unknown, { requestId: number }> => ({
      endpoint: path`me/connection_requests/${requestId}/withdraw`,
      payload: { requestId },
    }),
  ),
  ignoreConnectionRequest: SharedApi.post(
    "POST_CONNECTION_IGNORE",
    (requestId: number): Call<unknown, { requestId: number }> => ({
      endpoint: path`me/connection_requests/${requestId}/ignore`,
      payload: { requestId },
    }),
  ),

  getMeConnectionsSuggested: SharedApi.get(
    "GET_CONNECTIONS_SUGGESTED",
    (
      offset: number = 0,
      includeReferrer: boolean = false,
    ): Call<Page<ConnectionSuggestion>, { offset: number; includeReferrer: boolean }> => ({
      endpoint: "me/suggested_connections",
      query: { offset, includeReferrer },
      payload: { offset, includeReferrer },
    }),
  ),
  ignoreConnectionSuggestion: SharedApi.post(
    "POST_CONNECTION_SUGGESTION_IGNORE",
    (userId: number): Call<unknown, { userId: number }> => ({
      endpoint: path`me/suggested_connections/users/${userId}/ignore`,
      payload: { userId },
    }),
  ),
  /** Takes up to 100 entries of the address book. Many follow each other, and would hold up each question. */
  uploadContacts: SharedApi.post(
    "POST_CONNECTION_CONTACT_UPLOAD",
    (body: ContactUploadRecord[]): Call => ({
      endpoint: "me/contacts",
      tellsOfPhone: true,
      changesNothing: true,
      body,
    }),
  ),

  /** Connections who also work then, or who have worked there before. */
  getShiftConnections: SharedApi.get(
    "GET_SHIFT_CONNECTIONS",
    (
      shiftId: number,
      type: "overlapping" | "previouslyWorked",
    ): Call<Page<MemberRow>, { shiftId: number; type: string }> => ({
      endpoint: path`me/shifts/${shiftId}/connections`,
      query: { type },
      payload: { shiftId, type },
    }),
  ),
  /** Whom the worker met there and doesn't know yet. */
  getShiftPotentialConnections: SharedApi.get(
    "GET_SHIFT_POTENTIAL_CONNECTIONS",
    (shiftId: number): Call<Page<MemberRow>, { shiftId: number }> => ({
      endpoint: path`me/shifts/${shiftId}/potential_connections`,
      payload: { shiftId },
    }),
  ),

  /** All connections of a member, or with `isMutual` a page of those that both share, or don't. */
  getUserConnections: SharedApi.get(
    "GET_USER_CONNECTIONS",
    (
      userId: Id,
      options: ListOptions & { isMutual?: boolean } = {},
    ): Call<Page<MemberRow>, { userId: Id; options: ListOptions; isMutual: boolean | null }> => ({
      endpoint: path`users/${userId}/connections`,
      query: options,
      payload: { userId, options, isMutual: options.isMutual ?? null },
    }),
  ),
  getUserFilteredConnections: SharedApi.get(
    "GET_USER_FILTERED_CONNECTIONS",
    (
      userId: Id,
      options: ListOptions & { q: string },
    ): Call<Page<MemberRow>, { userId: Id; q: string }> => ({
      endpoint: path`users/${userId}/connections`,
      query: options,
      payload: { userId, q: options.q },
    }),
  ),
  getBusinessConnections: SharedApi.get(
    "GET_BUSINESS_CONNECTIONS",
    (
      businessId: number,
      options: ListOptions = {},
    ): Call<Page<MemberRow>, { businessId: number; options: ListOptions }> => ({
      endpoint: "me/connections",
      query: { ...options, businessId },
      payload: { businessId, options },
    }),
  ),
};
