import { useState } from "react";
import { useStore } from "react-redux";
import { NEW_YORK_COORDINATES } from "#/domain/constants/profile";
import { originOf } from "#/domain/hiring/origin";
import { useOrigins } from "#/shared/places/commute/useOrigin";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { getFilter } from "#/state/worker/filters";
import { POSITIONS_LIMIT } from "#/state/worker/hiring";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useBusy } from "#/ui/hooks/useBusy";
import { useLoad } from "#/ui/hooks/useLoad";
import { useRenewal } from "#/ui/hooks/useRenewal";

const [lng, lat] = NEW_YORK_COORDINATES;
const NEW_YORK = { lat, lng };

/** The jobs near the place that the worker has chosen, page by page. */
export function useOpenings() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const { positions, hasMorePositions, question } = useWorkerState(({ hiring }) => hiring);
  const { home, city } = useOrigins();
  const known = { home: home.point, city: city.point ?? NEW_YORK };
  const [origin, setOrigin] = useState(known.city);
  const more = useBusy<true>();

  async function find(offset: number) {
    // Read first: whoever changes the filter meanwhile asks another question.
    const asked = getState().hiring.question;
    const filter = await getFilter("positions");
    const from = originOf(filter, known);
    setOrigin(from);
    return dispatch(
      WorkerActions.getMePositions({
        offset,
        limit: POSITIONS_LIMIT,
        distance: filter.distance?.maxDistance,
        latitude: from.lat,
        longitude: from.lng,
        question: asked,
      }),
    );
  }

  const list = useLoad(() => find(0), question);
  useRenewal(list.reload);
  return {
    ...list,
    positions,
    origin,
    isLoadingMore: more.busy !== null,
    loadMore() {
      if (hasMorePositions && positions && !list.isLoading && !list.asksAgain) {
        more.run(true, () => find(positions.length));
      }
    },
  };
}
