import { useEffect, useRef, useState } from "react";
import type { Relationship } from "#/domain/records/booking";
import type { Shift } from "#/domain/records/shift";
import { rowsOf } from "#/state/answers";
import { type ApiResult, isSuccess, nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { useSendRest } from "./useSendRest";

/** A shift, and the Pro who worked it. */
type Rated = Shift & { userId: number };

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
export function useRating(shift: Rated) {
  const { id, organizationId, locationId, userId } = shift;
  const dispatch = useAppDispatch();
  const sendRest = useSendRest();
  // An earlier "no" was stored, but the Pro wasn't blocked.
  const toBlock = useBusinessState(({ ratings }) => ratings.toBlock);
  const [isRated] = useState(() => toBlock.some((one) => one.id === id));
  const [recommends, setRecommends] = useState<boolean | null>(isRated ? false : null);
  const [comments, setComments] = useState("");
  /** From sending on the review stays as it is, unless it was surely not stored. */
  const [isSent, setIsSent] = useState(isRated);
  /** Undefined while nobody knows. */
  const [isFavorite, setIsFavorite] = useState<boolean>();
  const lookup = useRef<Promise<boolean | undefined>>(Promise.resolve(undefined));

  // biome-ignore lint/correctness/useExhaustiveDependencies: it is about one Pro.
  useEffect(() => {
    lookup.current = dispatch(BusinessActions.getLocationFavorites(locationId)).then((answer) =>
      isSuccess(answer) ? has(userId)(answer.response) : undefined,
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
        // A colleague may have reviewed the same shift in another way.
        whether(BusinessActions.getShiftRating(organizationId, id), (ratings) =>
          rowsOf(ratings).some(
            (one) => Boolean(one.recommends) === recommends && (one.comments ?? "") === comments,
          ),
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

  async function relate(isFavoriteWanted: boolean): Promise<ApiResult> {
    const result = await (recommends ? keepFavorite(isFavoriteWanted) : block());
    if (!isSuccess(result) && result.isOutlived) return result;
    if (!recommends) dispatch(BusinessActions.setBlocked(shift, result));
    if (isSuccess(result)) return result;
    const name = shift.acceptedShiftOfferUserFirstName ?? "the Pro";
    const rest = `${name} isn't ${recommends ? "a favorite" : "blocked"} yet`;
    return { ...result, error: `Your review is stored, but ${rest}. ${result.error}` };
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
        ...(!isRated && { rating: rate }),
        relationship: () => relate(isFavoriteWanted),
      }),
  };
}
