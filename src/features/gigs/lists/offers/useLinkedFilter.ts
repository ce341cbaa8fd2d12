import { useEffect } from "react";
import { filterOfLink } from "#/domain/offers/offersFilter";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { changeFilter } from "#/state/worker/filters";

/** A filter that a link brought takes the place of the worker's own, who wants to see the offers. */
export function useLinkedFilter(showOffers: () => void) {
  const dispatch = useAppDispatch();
  const params = useWorkerState(({ navigation }) => navigation.filterParams);
  useEffect(() => {
    if (!params) return;
    showOffers();
    dispatch(changeFilter("offers", () => filterOfLink(params)));
  }, [dispatch, params, showOffers]);
}
