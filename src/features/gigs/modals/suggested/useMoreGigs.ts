import { useStore } from "react-redux";
import { SUGGESTED_GIGS_SHIFT_COUNT_CUTOFF } from "#/domain/constants/shifts";
import { termsOf } from "#/domain/offers/terms";
import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { filterSuggestedOffersOverlappingWithUpcomingGigs } from "#/domain/shifts/lists";
import { isGigMultiday } from "#/domain/shifts/traits";
import { rowsOf } from "#/state/answers";
import { isSuccess } from "#/state/api/call";
import { atMost } from "#/state/atMost";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import type { SuggestedOffer } from "#/state/worker/gigs/offers";
import { claimedGigs, findOwnGigs } from "#/state/worker/gigs/ownGigs";
import type { WorkerAppState } from "#/state/worker/reducer";

/** An offer that the app proposes by itself. */
export type SuggestedGig = Pick<ShiftOffer, "id" | "shiftId" | "rate"> &
  Pick<Shift, "startsAt" | "endsAt"> & { locationTimezone?: string };

export function suggestionOf({ id, shiftId, rate, shift }: SuggestedOffer): SuggestedGig[] {
  if (!shift) return [];
  const { startsAt, endsAt, location } = shift;
  return [{ id, shiftId, rate, startsAt, endsAt, locationTimezone: location?.timezone }];
}

const MOST_SHOWN = 10;

/** The worker waits for them to hear how it went with their gig. */
const ANSWERS_MAY_TAKE_MS = 5_000;

/**
 * Finds open gigs of the same role at the same place, for workers who know the job: they have just worked
 * this gig, or several others. None of them clashes with what the worker holds. `accepted` is what they
 * have just taken.
 */
export function useMoreGigs() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();

  async function isExperienced() {
    const summary = await dispatch(WorkerActions.getWorkSummary());
    return (
      isSuccess(summary) && summary.response.totalShiftsWorked >= SUGGESTED_GIGS_SHIFT_COUNT_CUTOFF
    );
  }

  return async (gig: Shift, accepted: Shift[] = []): Promise<SuggestedGig[]> => {
    const { role, locationId, clockedOutAt } = gig;
    if (!getState().me.experiments.SuggestedGigs?.suggestedGigsEnabled) return [];
    const asked = Promise.all([
      clockedOutAt ? true : isExperienced(),
      dispatch(findOwnGigs()).then(isSuccess),
      dispatch(WorkerActions.getMeSuggestedGigs(role, locationId)),
    ]);
    const [isAllowed, isKnown, offers] = (await atMost(ANSWERS_MAY_TAKE_MS, asked)) ?? [];
    if (!isAllowed || !isKnown || !offers || !isSuccess(offers)) return [];

    // Here each gig is taken by itself, and a business wants one Pro for all days of a set.
    const single = rowsOf(offers.response).filter(({ shift }) => shift && !isGigMultiday(shift));
    const clashing = [...claimedGigs(getState()), ...accepted];
    const fitting = filterSuggestedOffersOverlappingWithUpcomingGigs(single, clashing).flatMap(
      suggestionOf,
    );
    // A business may look for ten Pros at once, and other days are worth more than nine more of these. Between
    // gigs with other hours or pay the worker wants to choose, also if they begin together.
    const terms = fitting.map(termsOf);
    return fitting.filter((one, i) => terms.indexOf(termsOf(one)) === i).slice(0, MOST_SHOWN);
  };
}
