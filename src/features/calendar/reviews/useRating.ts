import { useEffect, useRef, useState } from "react";
import type { Relationship } from "#/domain/records/booking";
import { rowsOf } from "#/state/answers";
import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { useSendRest } from "./useSendRest";

type Rated = { id: number; organizationId: number; locationId: number; userId: number };

const has =
  (userId: number, isActive = true) =>
  (answer: Relationship[]) =>
    rowsOf(answer).some((one) => one.userId === userId && one.active) === isActive;

/** Makes a Pro a favorite of a location, or no longer. */
export const setFavorite = (locationId: number, userId: number, active: boolean) =>
  carryOut(
    BusinessActions.setLocationFavorites(locationId, { userId, active }),
    whether(BusinessActions.getLocationFavorites(locationId), has(userId, active)),
    `favorite ${locationId} ${userId}`,
  );

/**
 * What the business thinks of the Pro of a shift. A rating is sent once: after a failure the next try
 * sends only what is missing.
 */
export function useRating({ id, organizationId, locationId, userId }: Rated) {
  const dispatch = useAppDispatch();
  const sendRest = useSendRest();
  const [recommends, setRecommends] = useState<boolean | null>(null);
  const [comments, setComments] = useState("");
  /** From sending on the review stays as it is, unless it was surely not stored. */
  const [isSent, setIsSent] = useState(false);
  /** Undefined while nobody knows. */
  const [isFavorite, setIsFavorite] = useState<boolean>();
  const lookup = useRef<Promise<boolean | undefined>>(Promise.resolve(undefined));

  // biome-ignore lint/correctness/useExhaustiveDependencies: it is about one Pro.
  useEffect(() => {
    lookup.current = dispatch(
      whether(BusinessActions.getLocationFavorites(locationId), has(userId)),
    );
    lookup.current.then(setIsFavorite);
  }, []);

  async function rate(): Promise<ApiResult> {
    setIsSent(true);
    const result = await dispatch(
      carryOut(
        BusinessActions.createShiftRating(organizationId, id, {
          recommends: recommends === true,
          comments,
        }),
        whether(
          BusinessActions.getShiftRating(organizationId, id),
          (ratings) => rowsOf(ratings).length > 0,
        ),
      ),
    );
    if (!isSuccess(result)) setIsSent(result.isInDoubt === true);
    return result;
  }

  const block = () =>
    dispatch(
      carryOut(
        BusinessActions.setLocationBlacklist(locationId, userId),
        whether(BusinessActions.getLocationBlacklist(locationId), has(userId)),
        `block ${locationId} ${userId}`,
      ),
    );

  /** A "yes" takes no favorite away, so it has to be known that there is none. */
  async function keepFavorite(isWanted: boolean): Promise<ApiResult> {
    const isHeld = await lookup.current;
    if (isHeld || (isHeld === undefined && !isWanted)) return nothingToAsk;
    return dispatch(setFavorite(locationId, userId, isWanted));
  }

  return {
    recommends,
    setRecommends,
    comments,
    setComments,
    isSent,
    isFavorite,
    findFavorite: () => lookup.current,
    submit: (isFavoriteWanted = false) =>
      sendRest({
        rating: rate,
        relationship: () => (recommends ? keepFavorite(isFavoriteWanted) : block()),
      }),
  };
}
