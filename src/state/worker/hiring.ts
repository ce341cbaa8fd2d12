import { createAction, createReducer } from "@reduxjs/toolkit";
import { isInterviewOver, pastInterviewNeedsReview } from "#/domain/hiring/positions";
import type { Interview, Position } from "#/domain/records/hiring";
import type { Instant } from "#/domain/time/instant";
import { type Rows, rowsOf } from "../answers";
import { type ApiResult, type Call, isSuccess } from "../api/call";
import { path } from "../api/path";
import { json, request } from "../api/request";
import type { Thunk } from "../dispatch";
import { replace } from "../merge";
import { Schemas } from "../schemas/worker";
import { uniqueBy } from "../uniqueBy";

/** How many records a page has at least, unless it is the last one. */
export const POSITIONS_LIMIT = 10;

type PositionsQuery = {
  offset?: number;
  limit: number;
  /** In miles; 50 stands for no limit. */
  distance?: number;
  longitude?: number;
  latitude?: number;
  /** The one that the list asks now: see `invalidatePositions`. */
  question?: number;
};

const NO_LIMIT = 50;

type PositionsAsked = { offset: number; question: number };

const Requests = {
  getMePositions: request(
    "GET_ME_POSITIONS",
    (query: PositionsQuery): Call<Rows<Position>, PositionsAsked> => {
      const { offset = 0, limit, distance, longitude, latitude, question = 0 } = query;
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
        payload: { offset, question },
      };
    },
  ),

  getMePositionDetail: request(
    "GET_ME_POSITION_DETAIL",
    (positionId: number | string): Call<Position> => ({
      endpoint: path`me/positions/${positionId}`,
    }),
  ),

  /** A page of all interviews: those to come and those of the past stand in one list. */
  getMeInterviews: request(
    "GET_ME_INTERVIEWS",
    ({ offset = 0, limit }: { offset?: number; limit: number }): Call<Rows<Interview>> => ({
      endpoint: "me/interviews",
      query: { offset, limit },
    }),
  ),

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
  })),

  // No screen sends these three yet: a worker only books and cancels interviews.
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

  postMeInterviewReview: request(
    "POST_ME_INTERVIEW_REVIEW",
    (interviewId: number, body: InterviewReviewBody) => ({
      endpoint: path`me/interviews/${interviewId}/review`,
      method: "POST",
      headers: json,
      body,
      payload: { interviewId },
    }),
  ),
};

export type InterviewReviewBody = {
  interviewId: number;
  /** Whether it took place. */
  completed: boolean;
  positive?: boolean;
  comments?: string;
};

const interviewsRead = createAction<Interview[]>("INTERVIEWS_READ");

/** Full-time jobs: openings, and interviews for them. */
export const HiringActions = {
  ...Requests,
  interviewsRead,

  /**
   * Reads all interviews, page by page. With the first page alone, ten past ones would hide the one of
   * tomorrow.
   */
  findInterviews: (): Thunk<Promise<ApiResult<Interview[]>>> => async (dispatch) => {
    const all: Interview[] = [];
    for (;;) {
      const query = { offset: all.length, limit: POSITIONS_LIMIT };
      const page = await dispatch(Requests.getMeInterviews(query));
      if (!isSuccess(page)) return page;
      const rows = rowsOf(page.response);
      all.push(...rows);
      if (rows.length < POSITIONS_LIMIT) {
        const response = uniqueBy("id", all);
        dispatch(interviewsRead(response));
        return { ...page, response };
      }
    }
  },

  /** Another filter, or another city: the list begins anew. */
  invalidatePositions: createAction("INVALIDATE_POSITIONS"),
  /** What was done, also when the list can't be read again. */
  interviewBooked: createAction<Interview>("INTERVIEW_BOOKED"),
  interviewCanceled: createAction<number>("INTERVIEW_CANCELED"),
  interviewReviewed: createAction<{ id: number; at: string }>("INTERVIEW_REVIEWED"),
};

type HiringState = {
  /** Null until the first page is there. */
  positions: Position[] | null;
  hasMorePositions: boolean;
  /** Where the last page ended. */
  readTo: number;
  /** Counts what changes the list, such as another filter. An answer to an earlier question doesn't count. */
  question: number;
  /** All of them. Null until they were read to the end. */
  interviews: Interview[] | null;
  /** How many wait for a review, as long as the interviews themselves aren't known. */
  reviewsMissing: number;
};

const initial: HiringState = {
  positions: null,
  hasMorePositions: true,
  readTo: 0,
  question: 0,
  interviews: null,
  reviewsMissing: 0,
};

/** Interviews that are over and wait for the worker's review. */
export const owesInterviewReview = (
  { interviews, reviewsMissing }: HiringState,
  now: Instant = Date.now(),
) =>
  interviews
    ? pastInterviewNeedsReview(interviews.filter((one) => isInterviewOver(one, now)))
    : reviewsMissing > 0;

export const hiring = createReducer(initial, (on) =>
  on
    .addCase(HiringActions.invalidatePositions, (hiring) => {
      hiring.question += 1;
      hiring.positions = null;
      hiring.hasMorePositions = true;
      hiring.readTo = 0;
    })
    .addCase(HiringActions.getMePositions.success, (hiring, { response, payload }) => {
      if (payload.question !== hiring.question) return;
      const rows = rowsOf(response);
      const before = payload.offset > 0 ? (hiring.positions ?? []) : [];
      hiring.positions = replace(hiring.positions, uniqueBy("id", [...before, ...rows]));
      hiring.hasMorePositions = rows.length >= POSITIONS_LIMIT;
      hiring.readTo = payload.offset + rows.length;
    })
    .addCase(interviewsRead, (hiring, { payload }) => {
      hiring.interviews = replace(hiring.interviews, payload);
    })
    .addCase(HiringActions.getMeInterviewsPastUpdated.success, (hiring, { response }) => {
      hiring.reviewsMissing = response.count ?? 0;
    })
    .addCase(HiringActions.interviewBooked, (hiring, { payload }) => {
      hiring.interviews = uniqueBy("id", [...(hiring.interviews ?? []), payload]);
      hiring.question += 1;
    })
    .addCase(HiringActions.interviewCanceled, (hiring, { payload }) => {
      hiring.interviews = hiring.interviews?.filter(({ id }) => id !== payload) ?? null;
      hiring.question += 1;
    })
    .addCase(HiringActions.interviewReviewed, (hiring, { payload }) => {
      const interview = hiring.interviews?.find(({ id }) => id === payload.id);
      if (interview) interview.candidateReviewedAt = payload.at;
      else hiring.reviewsMissing = Math.max(0, hiring.reviewsMissing - 1);
    }),
);
