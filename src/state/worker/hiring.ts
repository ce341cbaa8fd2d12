import { createAction, createReducer } from "@reduxjs/toolkit";
import { pastInterviewNeedsReview } from "#/domain/hiring/positions";
import type { Interview, Position } from "#/domain/records/hiring";
import { at } from "#/domain/time/instant";
import { type Rows, rowsOf } from "../answers";
import type { Call } from "../api/call";
import { path } from "../api/path";
import { json, request } from "../api/request";
import { replace } from "../merge";
import { Schemas } from "../schemas/worker";
import { uniqueBy } from "../uniqueBy";

type Asked = { offset: number; askedAt: number };

const asked = (offset: number): Asked => ({ offset, askedAt: Date.now() });

type PositionsQuery = {
  offset?: number;
  limit: number;
  /** In miles; 50 stands for no limit. */
  distance?: number;
  longitude?: number;
  latitude?: number;
};

const NO_LIMIT = 50;

type InterviewsQuery = {
  offset?: number;
  limit: number;
  roles?: number[] | null;
  expectedHours?: string[] | null;
};

/** The server sends upcoming and past interviews in one list. */
const interviewsCall = (query: InterviewsQuery): Call<Rows<Interview>, Asked> => ({
  endpoint: "me/interviews",
  query: {
    offset: query.offset ?? 0,
    limit: query.limit,
    role: query.roles ?? [],
    expectedHours: query.expectedHours ?? [],
  },
  payload: asked(query.offset ?? 0),
});

/** Full-time jobs: openings, and interviews for them. */
export const HiringActions = {
  getMePositions: request(
    "GET_ME_POSITIONS",
    (query: PositionsQuery): Call<Rows<Position>, Asked> => {
      const { offset = 0, limit, distance, longitude, latitude } = query;
      return {
        endpoint: "me/positions",
        query: {
          includes: "positionRequiredShifts",
          offset,
          limit,
          distance: distance === NO_LIMIT ? undefined : distance || undefined,
          lng: longitude || undefined,
          lat: latitude || undefined,
        },
        payload: asked(offset),
      };
    },
  ),

  getMePositionDetail: request(
    "GET_ME_POSITION_DETAIL",
    (positionId: number | string): Call<Position> => ({
      endpoint: path`me/positions/${positionId}`,
    }),
  ),

  getMeInterviews: request("GET_ME_INTERVIEWS", interviewsCall),
  getMeInterviewsPast: request("GET_ME_INTERVIEWS_PAST", interviewsCall),

  /** The past interviews that the worker still has to review. */
  getMeInterviewsPastUpdated: request(
    "GET_ME_INTERVIEWS_PAST_UPDATED",
    (limit: number): Call<Rows<Interview>> => ({
      endpoint: "me/interviews",
      query: { offset: 0, limit, state: "pro_review_missing" },
    }),
  ),

  getMeInterviewDetail: request(
    "GET_ME_INTERVIEW_DETAIL",
    (interviewId: number | string): Call<Interview> => ({
      endpoint: path`me/interviews/${interviewId}`,
    }),
  ),

  /** Books one of the times that a position offers. */
  acceptMeInterview: request(
    "ACCEPT_ME_INTERVIEW",
    (slotId: number): Call<Interview> => ({
      endpoint: path`me/interviews/${slotId}/accept`,
      method: "POST",
    }),
  ),

  cancelMeInterview: request("CANCEL_ME_INTERVIEW", (interviewId: number) => ({
    endpoint: path`me/interviews/${interviewId}/cancel`,
    method: "POST",
    payload: { interviewId },
  })),

  confirmInterview: request("CONFIRM_INTERVIEW", (interviewId: number) => ({
    endpoint: path`me/interviews/${interviewId}/confirm`,
    method: "POST",
    schema: Schemas.INTERVIEW,
  })),

  clockInInterview: request(
    "CLOCK_IN_INTERVIEW",
    (interviewId: number, body: { occurredAt: string }) => ({
      endpoint: path`me/interviews/${interviewId}/clock_in`,
      method: "POST",
      headers: json,
      body,
      schema: Schemas.INTERVIEW,
    }),
  ),

  clockOutInterview: request(
    "CLOCK_OUT_INTERVIEW",
    (interviewId: number, body: { occurredAt: string }) => ({
      endpoint: path`me/interviews/${interviewId}/clock_out`,
      method: "POST",
      headers: json,
      body,
      schema: Schemas.INTERVIEW,
    }),
  ),

  /** For another filter. */
  invalidatePositions: createAction("INVALIDATE_POSITIONS"),
};

type List<Item> = {
  items: Item[];
  /** Until the first page is there. */
  isLoading: boolean;
  limitReached: boolean;
};

export type HiringState = {
  positions: List<Position>;
  interviews: List<Interview>;
  interviewsPast: List<Interview>;
  /** Counts the changes of the filter: each one is another question. */
  question: number;
  /** The worker still has to review an interview. */
  isHiringTabBadgeVisible: boolean;
};

const empty = { items: [], isLoading: true, limitReached: false };

const initial: HiringState = {
  positions: empty,
  interviews: empty,
  interviewsPast: empty,
  question: 0,
  isHiringTabBadgeVisible: false,
};

export const hiring = createReducer(initial, (on) =>
  on
    .addCase(HiringActions.invalidatePositions, (hiring) => {
      hiring.question += 1;
    })
    .addCase(HiringActions.getMePositions.success, ({ positions }, { response, payload }) => {
      const rows = rowsOf(response);
      add(positions, rows, payload);
      positions.limitReached = rows.length === 0;
    })
    .addCase(HiringActions.getMeInterviews.success, ({ interviews }, { response, payload }) => {
      const rows = rowsOf(response);
      const upcoming = rows.filter(({ startsAt }) => at(startsAt) >= payload.askedAt);
      add(interviews, upcoming, payload);
      interviews.limitReached = rows.length === 0;
    })
    .addCase(HiringActions.getMeInterviewsPast.success, (hiring, { response, payload }) => {
      const rows = rowsOf(response);
      const past = rows.filter(({ startsAt }) => at(startsAt) < payload.askedAt);
      add(hiring.interviewsPast, past, payload);
      hiring.interviewsPast.limitReached = past.length === 0;
      hiring.isHiringTabBadgeVisible = pastInterviewNeedsReview(hiring.interviewsPast.items);
    })
    .addCase(HiringActions.getMeInterviewsPastUpdated.success, (hiring, { response }) => {
      hiring.isHiringTabBadgeVisible = Boolean(response.count);
    })
    .addCase(HiringActions.cancelMeInterview.success, ({ interviews }, { payload }) => {
      interviews.items = interviews.items.filter(({ id }) => id !== payload.interviewId);
    }),
);

function add<Item extends { id: number }>(list: List<Item>, page: Item[], { offset }: Asked) {
  list.items = replace(list.items, offset > 0 ? uniqueBy("id", [...list.items, ...page]) : page);
  list.isLoading = false;
}
