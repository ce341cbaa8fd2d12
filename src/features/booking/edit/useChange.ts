import { useRef, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { getLengthWarning } from "#/domain/booking/checks";
import { readTimes } from "#/domain/booking/hours";
import type { Shift } from "#/domain/records/shift";
import { isHeldBy } from "#/domain/shifts/actions";
import { at } from "#/domain/time/instant";
import { type ApiFailureAction, isSuccess, refusal } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { changeShift, type Wanted } from "#/state/business/shifts/changeShift";
import { readShiftPrice } from "#/state/business/shifts/prices";
import { useAppDispatch } from "#/state/hooks";
import { actInTurn } from "#/state/inTurn";
import { whyFailed } from "#/state/whyUnsent";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";
import { useAct } from "#/ui/hooks/useAct";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import { outcome } from "../fields/outcome";
import type { OtherDays } from "./useOtherDays";

const view = "editShift";

const PRICE_UNASKED =
  "Your shift wasn't changed, since its price would change too. Please edit it again.";

type Changes = Omit<Wanted, "shiftMemo" | "acceptPriceAdjustment"> & {
  /** Undefined as long as the user has typed nothing: then it stays as it is. */
  memo: string | undefined;
};

/** The form may have stood open while a colleague changed the shift. */
type ChangesOf = (shift: Shift) => Changes;

/** An hourly rate in cents, for the start at which it was asked for. */
type Price = { startsAt: string; rate: number };

/** Sends the changes of a shift. A new price is asked about first. */
export function useChange(
  shown: Shift,
  otherDays: OtherDays,
  onDone: () => void,
  onTaken: (gig: Shift, changes: Changes) => void,
) {
  const dispatch = useAppDispatch();
  const isOpen = useIsOpen();
  const accepted = useRef<Price>(undefined);
  const [newPrice, setNewPrice] = useState<Price | null>(null);

  /** Only another start or other Pros can change it. */
  async function findNewPrice(
    gig: Shift,
    { startsAt, exclusivityType }: Omit<Changes, "memo">,
  ): Promise<Price | ApiFailureAction | null> {
    const isMoved = at(startsAt) !== at(gig.startsAt);
    if (!isMoved && exclusivityType === (gig.exclusivityType ?? null)) return null;
    const query = { role: gig.role, startsAt };
    const result = await dispatch(BusinessActions.getShiftPrice(gig.locationId, query));
    if (!isSuccess(result)) return result;
    const { bookingRate: rate } = readShiftPrice(result.response);
    if (rate === null) return refusal(strings.something_went_wrong);
    const isKnown =
      rate === gig.estimatedShiftFeeRate ||
      (accepted.current?.startsAt === startsAt && accepted.current.rate === rate);
    return isKnown ? null : { startsAt, rate };
  }

  const change = useAct(
    actInTurn(`shift ${shown.id}`, async (changesOf: ChangesOf) => {
      const [fresh, told] = await Promise.all([
        askTwice(() => dispatch(BusinessActions.getGig(shown.organizationId, shown.id))),
        askTwice(() => dispatch(BusinessActions.getShiftMemo(shown.id))),
      ]);
      // Without it a colleague's change would be undone.
      if (!isSuccess(fresh)) return fresh;
      const gig = fresh.response;
      if (gig.status === "CANCELED") return refusal("This shift has been canceled.");
      if (isHeldBy(gig, null)) {
        onTaken(gig, changesOf(gig));
        return refusal("A Pro has already accepted this shift.");
      }
      const { memo, ...terms } = changesOf(gig);
      // A colleague may have moved its other end.
      const warning = getLengthWarning(readTimes(terms, gig.locationTimezone).hours);
      if (warning) return refusal(warning);
      // The servers would take a missing text for an empty one.
      if (memo === undefined && !isSuccess(told)) return told;
      const shiftMemo = memo ?? (isSuccess(told) ? told.response.memo : null) ?? "";
      const price = await findNewPrice(gig, terms);
      if (price && "error" in price) return price;
      if (price) {
        // Who has turned back can't be asked any more.
        if (!isOpen.current) return refusal(PRICE_UNASKED);
        setNewPrice(price);
        KelvoAnalytics.screen("confirmPriceChangeModal", { shiftId: gig.id });
        return null;
      }

      const acceptPriceAdjustment = accepted.current?.startsAt === terms.startsAt;
      KelvoAnalytics.track("updateShift", {
        shiftId: gig.id,
        startsAt: terms.startsAt,
        endAt: terms.endsAt,
        view,
        startEndCodeRequired: terms.startEndCodeRequired,
        exclusivityType: terms.exclusivityType,
        acceptPriceAdjustment,
      });
      const wanted = { ...terms, shiftMemo, acceptPriceAdjustment };
      const result = await dispatch(changeShift(gig, wanted));
      if (!isSuccess(result)) return result;
      return { ...result, response: await otherDays.find(gig) };
    }),
    {
      // A set that is still in sight goes on with its other days.
      news: ({ response: set }, isOpen) =>
        set && isOpen ? null : outcome(view, "success", "Gig has been successfully updated!"),
      goOn: ({ response: set }) => (set ? otherDays.show(set) : onDone()),
    },
    (_, failure) => openNext(outcome(view, "error", whyFailed(failure))),
  );

  return {
    ...change,
    newPrice,
    rejectPrice: () => setNewPrice(null),
    acceptPrice(changesOf: ChangesOf) {
      accepted.current = newPrice ?? undefined;
      setNewPrice(null);
      return change.run(changesOf);
    },
  };
}
