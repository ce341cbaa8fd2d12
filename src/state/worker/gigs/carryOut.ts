import type { Shift } from "#/domain/records/shift";
import { type ApiAction, isSuccess } from "../../api/call";
import type { Thunk } from "../../dispatch";
import { GigActions } from "./gigs";

export type Outcome =
  { isDone: true } | { isDone: false; errorCode: number; error: string; isOutlived?: boolean };

/**
 * Changes a gig, and tells what came of it. A lost answer is no refusal, and neither is the answer that
 * the Pro has done this already: the gig itself says whether it happened.
 */
export const carryOut =
  (
    gigId: number,
    request: ApiAction,
    hasHappened: (gig: Shift) => boolean,
  ): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const result = await dispatch(request);
    if (isSuccess(result)) return { isDone: true };
    const { errorCode, error, isOutlived } = result;
    if (!isOutlived) {
      const fresh = await dispatch(GigActions.getGig(gigId));
      const gig = isSuccess(fresh) ? fresh.response.entities.gigs?.[gigId] : undefined;
      if (gig && hasHappened(gig as Shift)) return { isDone: true };
    }
    return { isDone: false, errorCode, error, isOutlived };
  };
