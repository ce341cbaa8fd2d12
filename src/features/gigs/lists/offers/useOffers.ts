import { useEffect, useMemo, useRef, useState } from "react";
import { useStore } from "react-redux";
import { OFFERS_LIMIT } from "#/domain/constants/shifts";
import { listByDay } from "#/domain/offers/byDay";
import { queryOfFilter } from "#/domain/offers/offersFilter";
import { calculatePoints } from "#/domain/places/distance";
import type { OffersFilter } from "#/domain/records/filters";
import type { Point } from "#/platform/location/point";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { replace } from "#/state/merge";
import { getStored } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import { getFilter } from "#/state/worker/filters";
import { openOffers } from "#/state/worker/gigs/openOffers";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useFreshList } from "#/ui/hooks/useFreshList";
import { useNow } from "#/ui/hooks/useNow";
import { LIST_LASTS } from "#/ui/hooks/usePolling";
import { reportOffers } from "./reportOffers";

/** The most that the servers give at once. */
const LARGE_PAGE = 100;

/** The gigs that the worker could take, page by page and always fresh. */
export function useOffers() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const [filter, setFilter] = useState<OffersFilter>({});
  /** Where the phone was when the list began. */
  const [from, setFrom] = useState<Point | null>(null);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const more = useRef({ isAsking: false, isWanted: false });

  const now = useNow("minute");
  const open = useWorkerState((state) => openOffers(state, now));
  const rows = useMemo(() => listByDay(open, filter.sortByRate), [open, filter]);

  async function find(limit: number, offset = 0) {
    const latest = await getFilter("offers");
    setFilter((last) => replace(last, latest));
    const here = getState().places.coordinates.current ?? (await getStored<Point>("location"));
    if (getState().offers.newFetch) setFrom(here);
    const query = queryOfFilter(latest, here);
    const result = await dispatch(WorkerActions.findOffers({ ...query, limit, offset }));
    reportOffers(openOffers(getState(), now), latest);
    return result;
  }

  const countOpen = () => openOffers(getState(), now).length;

  /** Shows the page that was fetched ahead and fetches the next one, as long as the reader is at the end. */
  async function loadMore() {
    more.current.isWanted = true;
    if (more.current.isAsking) return;
    more.current.isAsking = true;
    let result: ApiResult | undefined;
    while (more.current.isWanted) {
      const shown = countOpen();
      more.current.isWanted = false;
      dispatch(WorkerActions.loadPreOffers());
      const { sortByRate } = await getFilter("offers");
      // Until it has grown, the list says only once that its end is near.
      more.current.isWanted ||= Boolean(sortByRate) || countOpen() <= shown;
      const { hasMore, readTo, newFetch } = getState().offers;
      // A list that begins anew has its first page under way.
      if (!hasMore || newFetch) break;
      setIsLoadingMore(true);
      const limit = sortByRate ? LARGE_PAGE : 2 * OFFERS_LIMIT;
      // What other Pros have taken moved the rest up. So a page begins earlier than the last one ended.
      result = await askTwice(() => find(limit, Math.max(0, readTo - OFFERS_LIMIT)));
      // The next refresh asks again.
      if (!isSuccess(result)) break;
    }
    more.current.isAsking = false;
    setIsLoadingMore(false);
    return result;
  }

  async function load() {
    // Whoever comes back after a while goes on reading where they were.
    const { newFetch, all } = getState().offers;
    const length = newFetch ? Math.min(all.length, LARGE_PAGE) : 0;
    const result = await find(Math.max(2 * OFFERS_LIMIT, length));
    const { sortByRate } = await getFilter("offers");
    const needsMore = sortByRate || more.current.isWanted || countOpen() === 0;
    return isSuccess(result) && needsMore ? ((await loadMore()) ?? result) : result;
  }

  /** The next answer begins a new list. Until then the old one stays. */
  const startAgain = () => dispatch(WorkerActions.invalidateOffers(false));

  const fetching = useWorkerState(({ offers }) => offers);
  const restartIfOld = (away: number) => {
    if (away > LIST_LASTS) startAgain();
  };
  const list = useFreshList(load, fetching, fetching.question, restartIfOld);

  async function refresh() {
    startAgain();
    return list.reload();
  }

  // What was near before a drive isn't any more.
  const isElsewhere = useWorkerState(
    ({ places }) =>
      filter.distance?.distanceFrom === "current" &&
      Number(calculatePoints(from, places.coordinates.current)) > 1,
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each drive.
  useEffect(() => {
    if (isElsewhere) refresh();
  }, [isElsewhere]);

  return {
    ...list,
    /** The offers, and before them their days. */
    rows,
    /** The best-paid gig can be on the last page, so the list is shown once all are there. */
    isSorting: Boolean(filter.sortByRate) && !fetching.wasRead,
    filter,
    isLoadingMore,
    loadMore,
    refresh,
  };
}
