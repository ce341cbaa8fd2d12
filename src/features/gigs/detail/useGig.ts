import type { ShiftOffer } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import { isAccepted } from "#/domain/shifts/actions";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";

/** The worker's own offer of this gig, as an answer to `findOffersLike` has it. New pay may come as a new one. */
export const offerIn = (
  { entities }: { entities: { offers?: Record<number, ShiftOffer> } },
  gigId: number,
) => Object.values(entities.offers ?? {}).findLast(({ shiftId }) => shiftId === gigId);

/** The gig of this screen, with the worker's own offer of it and the place. */
export function useGig() {
  const dispatch = useAppDispatch();
  const { params, setParams } = useScreen("GigDetail");
  const { gigId, offerId = 0 } = params;
  const userId = useWorkerState(({ me }) => me.id);
  const gig = useWorkerState(({ entities }) => entities.gigs[gigId]);
  const location = useWorkerState(({ entities }) => entities.locations[gig?.locationId ?? 0]);
  const given = useWorkerState(({ entities }) => entities.offers[offerId]);
  const offer = given?.shiftId === gig?.id ? given : undefined;

  /** Most answers bring the same one again. */
  const showOffer = (id?: number) => id !== params.offerId && setParams({ offerId: id });

  const load = useFreshRecord(async () => {
    const result = await dispatch(WorkerActions.getGig(gigId));
    // Another try can't bring back a gig that is gone.
    if (!isSuccess(result) && result.errorCode === 404) return nothingToAsk;
    const fresh = isSuccess(result) && result.response.entities.gigs?.[gigId];
    // A push names only the gig. The store may know offers of it that were made to other Pros.
    if (!fresh || offer?.active) return result;
    if (isAccepted(fresh, userId)) {
      showOffer(fresh.acceptedShiftOfferId ?? undefined);
      return result;
    }
    const answer = await dispatch(WorkerActions.findOffersLike(fresh));
    if (!isSuccess(answer)) return answer;
    const ours = offerIn(answer.response, fresh.id);
    if (ours) showOffer(ours.id);
    return answer;
  }, gigId);

  const roleName = params.roleName ?? (gig && getRoleName(gig));
  return { gig, offer, location, roleName, isOurs: isAccepted(gig, userId), load };
}
