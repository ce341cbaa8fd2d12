/*
 * Describes the requests for profiles and for the member search, and keeps the answers of two of
 * them in the `user` slice. Profiles fetched by id are filed under their ids, while a search
 * builds one list page by page. The start of a search notes what is asked for, and each answer is
 * held against that note and against the list's own search before it may change anything. The
 * answer of `getUserProfile` isn't kept by this slice.
 */
import { createReducer } from "@reduxjs/toolkit";
import type { Member } from "#/domain/records/network";
import type { Call } from "../api/call";
import { path } from "../api/path";
import { json, request } from "../api/request";
import { uniqueBy } from "../uniqueBy";

type Search = { name: string; businessName: string };

/**
 * Each option adds one part to `include`. One that is left out gives `undefined`, which the filter
 * drops, so just `basic_info` is asked for by default.
 */
type ProfileOptions = {
  includesWorkHistory?: boolean;
  includesKelvoExperience?: boolean;
  includesApprovedRoles?: boolean;
  includesUserSkills?: boolean;
};

export const UserActions = {
  getUserProfile: request(
    "GET_USER_PROFILE",
    (
      userId: number | string,
      options: ProfileOptions = {},
    ): Call<{ user: Member & { approvedRoles?: number[] | null } }> => ({
      endpoint: path`users/${userId}/profile`,
      query: {
        include: [
          "basic_info",
          options.includesWorkHistory && "work_history",
          options.includesKelvoExperience && "kelvo_experience",
          options.includesApprovedRoles && "approved_roles",
          options.includesUserSkills && "user_skill",
        ].filter((part) => part),
      },
      headers: json,
    }),
  ),

  getProfiles: request(
    "GET_USERS_PROFILES",
    (ids: (number | string)[]): Call<{ user: Member | null }[]> => ({
      endpoint: "users/profiles",
      query: { id: ids },
      headers: json,
    }),
  ),

  searchUsers: request(
    "SEARCH_USERS",
    (
      name: string,
      businessName: string,
      limit: number = 100,
      offset: number = 0,
    ): Call<
      { count?: number | null; data?: Member[] | null },
      Search & { limit: number; offset: number }
    > => ({
      endpoint: "users/search",
      query: { name: name || undefined, businessName: businessName || undefined, limit, offset },
      headers: json,
      payload: { name, businessName, limit, offset },
    }),
  ),
};

export type UserState = {
  /** The members whose names and photos the chats show. */
  users: Record<string, Member>;
  /** What the search has found so far. */
  connectionUsers: Member[];
  connectionUsersTotalCount: number;
  /** The last page was full, so there may be another one. */
  showMoreConnectionUsers: boolean;
  /** What was found by. */
  search: Search | null;
  /** What is searched for now: an answer to anything else comes too late. */
  asked: Search | null;
};

const nobody: UserState = {
  users: {},
  connectionUsers: [],
  connectionUsersTotalCount: 0,
  showMoreConnectionUsers: true,
  search: null,
  asked: null,
};

/**
 * No search at all is never the same as another: the name of null is `undefined`, which equals no
 * string.
 */
const isSame = (one: Search | null, other: Search) =>
  one?.name === other.name && one.businessName === other.businessName;

/** Other members. */
export const user = createReducer(nobody, (on) =>
  on
    .addCase(UserActions.getProfiles.success, (state, { response }) => {
      // A deleted account may have none.
      for (const { user } of response ?? []) if (user) state.users[user.id] = user;
    })
    .addCase(UserActions.searchUsers.started, (state, { payload: { name, businessName } }) => {
      state.asked = { name, businessName };
    })
    .addCase(UserActions.searchUsers.success, (state, { response, payload }) => {
      const { name, businessName, limit, offset } = payload;
      const page = response.data ?? [];
      // Before any search has started `asked` is null, and the answer goes on to the next check.
      if (state.asked && !isSame(state.asked, payload)) return;
      // A further page of the search before this one.
      if (offset > 0 && !isSame(state.search, payload)) return;
      // A first page replaces the list, even by an empty one. A further page goes behind the
      // members already held, so of a repeated member the held record stays.
      const found = offset > 0 ? uniqueBy("id", [...state.connectionUsers, ...page]) : page;
      state.search = { name, businessName };
      state.connectionUsers = found;
      state.connectionUsersTotalCount = response.count ?? 0;
      // With a limit of 10 and an offset of 10, 20 members held mean that more may come. One
      // repeated member makes it 19, and the search counts as finished. The server's total has no
      // say in this.
      state.showMoreConnectionUsers = page.length > 0 && found.length === offset + limit;
    }),
);
