import { useState } from "react";
import { useStore } from "react-redux";
import { NEW_YORK_COORDINATES } from "#/domain/constants/profile";
import { originOf } from "#/domain/hiring/origin";
import type { Point } from "#/platform/location/point";
import { useOrigins } from "#/shared/places/commute/useOrigin";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { getStored } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import { getFilter } from "#/state/worker/filters";
import { POSITIONS_LIMIT } from "#/state/worker/hiring";
import type { WorkerAppState } from "#/state/worker/reducer";
import { useLoad } from "#/ui/hooks/useLoad";
import { usePages } from "#/ui/hooks/usePages";
import { useRenewal } from "#/ui/hooks/useRenewal";

/** More than that the servers don't give at once. */
const LARGE_PAGE = 100;

const [lng, lat] = NEW_YORK_COORDINATES;
const NEW_YORK = { lat, lng };

/** The jobs near the place that the worker has chosen, page by page. */
export function useOpenings() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<WorkerAppState>();
  const { positions, question } = useWorkerState(({ hiring }) => hiring);
  const { home, city } = useOrigins();
  const known = { home: home.point, city: city.point ?? NEW_YORK };
  const [origin, setOrigin] = useState(known.city);

  async function find(offset: number, limit: number) {
    // Read first: whoever changes the filter meanwhile asks another question.
    const asked = getState().hiring.question;
    const filter = await getFilter("positions");
    const here = getState().places.coordinates.current ?? (await getStored<Point>("location"));
    const from = originOf(filter, { ...known, current: here });
    setOrigin(from);
    return dispatch(
      WorkerActions.getMePositions({
        offset,
        limit,
        distance: filter.distance?.maxDistance,
        latitude: from.lat,
        longitude: from.lng,
        question: asked,
      }),
    );
  }

  const { refresh, ...more } = usePages({
    // As many as there were, so that the reader keeps their place.
    refresh() {
      const held = getState().hiring.positions?.length ?? 0;
      return find(0, Math.min(Math.max(held, POSITIONS_LIMIT), LARGE_PAGE));
    },
    // Jobs that have closed moved the rest up. So a page begins earlier than the last one ended, and
    // leads further also where the servers give no more than `POSITIONS_LIMIT` at once.
    find: (end) => find(Math.max(0, end - POSITIONS_LIMIT / 2), 2 * POSITIONS_LIMIT),
    standing() {
      const { positions, readTo, hasMorePositions } = getState().hiring;
      return { count: positions?.length ?? 0, offset: readTo, isComplete: !hasMorePositions };
    },
  });
  const list = useLoad(refresh, question);
  useRenewal(list.reload);
  return { ...list, ...more, positions, origin };
}
