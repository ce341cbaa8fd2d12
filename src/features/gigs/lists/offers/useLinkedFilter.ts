import { useEffect } from "react";
import { filterOfLink } from "#/domain/offers/offersFilter";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { setOffersFilter } from "#/state/worker/gigs/offersFilter";

/** A filter that a link brought takes the place of the worker's own. */
export function useLinkedFilter() {
  const dispatch = useAppDispatch();
  const params = useWorkerState(({ navigation }) => navigation.filterParams);
  useEffect(() => {
    if (!params) return;
    setOffersFilter(filterOfLink(params)).then(() => dispatch(WorkerActions.invalidateOffers()));
  }, [dispatch, params]);
}
