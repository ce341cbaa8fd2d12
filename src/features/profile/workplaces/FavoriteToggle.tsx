/*
 * Draws a heart that shows whether a place is among the worker's favorites and switches that when
 * pressed. The state comes from the store, not from the component, so the heart turns only when
 * the stored favorites change; until then it is dimmed and marked busy.
 */
import { Pressable } from "react-native";
import { isFavorite } from "#/domain/places/workplaces";
import type { Workplace } from "#/domain/records/account";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { useAct } from "#/ui/hooks/useAct";
import { LikeIcon, UnLikeIcon } from "#/ui/icons/ratings";

/** The heart by which the worker says that they like a place. */
export function FavoriteToggle({ place }: { place: Workplace }) {
  const dispatch = useAppDispatch();
  const isLiked = useWorkerState(({ entities }) =>
    isFavorite(Object.values(entities.favorites), place),
  );
  const { locationId, organizationId, locationName } = place;
  const change = useAct(
    () => {
      // Tells from a fresh list whether the change has arrived. For a place not yet liked the
      // wanted state is true, so the check holds once the list contains it; for a liked one it
      // holds once the place is gone. A missing list counts as no favorites.
      const isChanged = whether(
        WorkerActions.findFavoriteList(),
        ({ entities }) => isFavorite(Object.values(entities.favorites ?? {}), place) === !isLiked,
      );
      const request = WorkerActions.postRestaurantFavorites(locationId, organizationId, !isLiked);
      return dispatch(carryOut(request, isChanged, `favorite ${locationId}`));
    },
    () => {},
  );
  return (
    <Pressable
      role="checkbox"
      aria-checked={isLiked}
      aria-busy={change.isBusy}
      accessibilityLabel={`${strings.favorite}: ${locationName}`}
      hitSlop={12}
      onPress={change.run}
      style={[{ width: 32, alignItems: "center" }, change.isBusy && { opacity: 0.4 }]}
    >
      {isLiked ? <UnLikeIcon /> : <LikeIcon />}
    </Pressable>
  );
}
