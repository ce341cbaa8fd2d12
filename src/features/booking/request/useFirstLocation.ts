import { useState } from "react";
import type { Location } from "#/domain/records/organization";
import { latestFirst } from "#/domain/time/instant";
import { rowsOf } from "#/state/answers";
import { isAnswer, isSuccess, nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { getStored } from "#/state/session";
import { useAsk } from "#/ui/hooks/useAsk";

/**
 * Where an order begins: at the location of the last one, or else at one that the user looks after, or else at
 * the one that was changed last. Undefined as long as that isn't known.
 *
 * @param isListed Whether these are all.
 */
export function useFirstLocation(locations: readonly Location[], isListed: boolean) {
  const dispatch = useAppDispatch();
  const { id: userId, organizationId } = useBusinessState(({ me }) => me);
  const [usualIds, setUsualIds] = useState<number[]>();

  async function findUsual() {
    const lastId = await getStored<number>("lastBookedLocation");
    // It may have been closed since.
    if (lastId && (locations.length === 0 || locations.some(({ id }) => id === lastId))) {
      setUsualIds([lastId]);
      return nothingToAsk;
    }
    const own = await dispatch(
      BusinessActions.getOrgUserLocations(organizationId ?? 0, userId ?? 0),
    );
    if (isAnswer(own)) setUsualIds(isSuccess(own) ? rowsOf(own.response).map(({ id }) => id) : []);
    return own;
  }
  useAsk(organizationId ? [findUsual] : [], organizationId ?? 0);

  const byDate = [...locations].sort(latestFirst);
  const usual = byDate.find(({ id }) => usualIds?.includes(id));
  return usual ?? (usualIds && isListed ? byDate[0] : undefined);
}
