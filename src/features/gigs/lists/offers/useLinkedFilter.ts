import { useEffect } from "react";
import { filterOfLink } from "#/domain/offers/offersFilter";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { setOffersFilter } from "#/state/worker/gigs/offersFilter";

/** A filter that a link brought takes the place of the worker's own, who wants to see the offers. */
export function useLinkedFilter(showOffers: () => void) {
  const dispatch = useAppDispatch();
  const params = useWorkerState(({ navigation }) => navigation.filterParams);
  useEffect(() => {
    if (!params) return;
    showOffers();
    setOffersFilter(filterOfLink(params)).then(() => dispatch(WorkerActions.invalidateOffers()));
  }, [dispatch, params, showOffers]);
}
