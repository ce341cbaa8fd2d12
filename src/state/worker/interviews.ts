import type { Interview, InterviewSlot } from "#/domain/records/hiring";
import { at } from "#/domain/time/instant";
import { recordsOf } from "../answers";
import { type ApiResult, isSuccess } from "../api/call";
import { carryOut, whether } from "../carryOut";
import { createOnce } from "../createOnce";
import type { Thunk } from "../dispatch";
import { HiringActions, type InterviewReviewBody } from "./hiring";

/**
 * What a worker does with interviews. When an answer gets lost, their list tells whether it happened;
 * and what happened shows at once, also when nothing can be read any more.
 */

const interviewsHave = (isSo: (interview: Interview) => boolean) =>
  whether(HiringActions.findInterviews(), (all) => all.some(isSo));

/** One for each position. The server gives it an id of its own, so position and time tell it. */
export const bookInterview =
  (positionId: number, slot: InterviewSlot): Thunk<Promise<ApiResult<Interview>>> =>
  async (dispatch) => {
    const result = await dispatch(
      createOnce({
        request: HiringActions.acceptMeInterview(slot.id),
        list: HiringActions.findInterviews(),
        read: recordsOf<Interview>,
        isSame: ({ position, startsAt }) =>
          position?.id === positionId && at(startsAt) === at(slot.startsAt),
        about: `interview for ${positionId}`,
      }),
    );
    if (isSuccess(result)) dispatch(HiringActions.interviewBooked(result.response));
    return result;
  };

export const cancelInterview =
  (interviewId: number): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const isGone = whether(
      HiringActions.findInterviews(),
      (all) => !all.some(({ id }) => id === interviewId),
    );
    const result = await dispatch(carryOut(HiringActions.cancelMeInterview(interviewId), isGone));
    if (isSuccess(result)) dispatch(HiringActions.interviewCanceled(interviewId));
    return result;
  };

export const reviewInterview =
  (review: InterviewReviewBody): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const { interviewId } = review;
    const isRated = interviewsHave(
      ({ id, candidateReviewedAt }) => id === interviewId && Boolean(candidateReviewedAt),
    );
    const request = HiringActions.postMeInterviewReview(interviewId, review);
    const result = await dispatch(carryOut(request, isRated));
    if (isSuccess(result)) {
      const now = new Date().toISOString();
      dispatch(HiringActions.interviewReviewed({ id: interviewId, at: now }));
    }
    return result;
  };
