import type { FakeShift } from "#/domain/records/booking";
import type { Shift } from "#/domain/records/shift";
import { at, DAY } from "#/domain/time/instant";
import { inZone } from "#/domain/time/inZone";
import { type ApiResult, isSuccess, nothingToAsk, refusal } from "#/state/api/call";
import { isCutOff } from "#/state/api/exchange";
import { atMost, WARNING_MAY_TAKE_MS } from "#/state/atMost";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { shiftExpand } from "#/state/business/shifts/gigs";
import { carryOut, type Lookup, whether } from "#/state/carryOut";
import type { Dispatch, Thunk } from "#/state/dispatch";
import { lastTryAt } from "#/state/inTurn";
import type { CancelChoice } from "./CancelRecurringShiftModal";
import { describeFee, type Fee, hasRisen, readFee } from "./fee";

/** The rest of the series too: all of it, or what nobody has accepted. */
const scopes = { 0: null, 1: "all", 2: "unfilled" } as const;

type Reason = { reason: number; notes: string };

const notify = ["operations", "worker"];

export const SHIFT_CHANGED = "This shift has changed. Please look for it in your calendar.";

const cancellationOf = (id: number) => `cancel shift ${id}`;

/** Whether a shift is gone already, also when an earlier try comes through only now. */
export const isCanceled =
  ({ organizationId, id }: Shift): Lookup =>
  async (dispatch) => {
    await lastTryAt(cancellationOf(id));
    return dispatch(isOff({ organizationId, id }));
  };

const isOff = ({ organizationId, id }: Pick<Shift, "organizationId" | "id">) =>
  whether(BusinessActions.getGig(organizationId, id), ({ status }) => status === "CANCELED");

/** A colleague may have canceled this one day alone. */
const isSeriesOff =
  (gig: Shift): Lookup =>
  async (dispatch) => {
    const series = BusinessActions.getLocationRecurringShift(
      gig.locationId,
      gig.shiftRecurrenceId ?? 0,
    );
    const [hasEnded, isGone] = await Promise.all([
      dispatch(whether(series, ({ recurrenceEnd }) => at(recurrenceEnd) <= at(gig.startsAt))),
      dispatch(isOff(gig)),
    ]);
    return hasEnded && isGone;
  };

/** The new price, if nothing was canceled because it has risen since the business was told. */
export const getRisenFee = (result: ApiResult) =>
  isSuccess(result) ? undefined : (result.payload as { fee?: Fee } | undefined)?.fee;

/** @param told is the price that the business has agreed to. */
export const cancelShift =
  (gig: Shift, choice: CancelChoice, told: Fee, reason: Reason): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const { organizationId, id, startsAt } = gig;
    const recurrence = scopes[choice];
    /** While the question stood open, a Pro may have accepted. A risen price counts as a refusal. */
    const cancel: Thunk<Promise<ApiResult>> = async () => {
      const fee = await dispatch(readFee(gig));
      if ("error" in fee && isCutOff(fee)) {
        // The prices alone may be out of reach.
        const isGone = fee.isOutlived
          ? undefined
          : await atMost(WARNING_MAY_TAKE_MS, dispatch(isOff(gig)));
        // The cancellation couldn't leave either, so it is in no doubt.
        if (isGone === undefined) return { ...refusal(fee.error), isOutlived: fee.isOutlived };
      }
      return hasRisen(fee, told, choice)
        ? refusal(describeFee(fee, choice), { fee })
        : dispatch(BusinessActions.cancelGig(organizationId, id, reason, { notify, recurrence }));
    };
    const result = await dispatch(
      carryOut(cancel, recurrence ? isSeriesOff(gig) : isOff(gig), cancellationOf(id)),
    );
    // One in doubt may have gone through.
    if (!isSuccess(result) && !result.isInDoubt) return result;
    if (recurrence) {
      if (isSuccess(result)) forgetSeries(dispatch, gig);
      const startsAtOrBefore = inZone(startsAt).add(1, "month").toISOString();
      const month = { startsAtOrAfter: startsAt, startsAtOrBefore, expand: shiftExpand };
      dispatch(BusinessActions.findGigs(organizationId, month));
    } else {
      dispatch(BusinessActions.getGig(organizationId, id));
    }
    dispatch(BusinessActions.invalidateGigs());
    return result;
  };

/** The series ends before this day, which has no shift yet. */
export const endSeries =
  (gig: FakeShift): Thunk<Promise<ApiResult>, BusinessAppState> =>
  async (dispatch, getState) => {
    // It has become a real shift meanwhile, or has gone.
    if (!(gig.id in getState().gigs.byId)) return refusal(SHIFT_CHANGED);
    const { locationId, shiftRecurrenceId } = gig;
    const seriesId = shiftRecurrenceId ?? 0;
    const recurrenceEnd = endBefore(gig);
    const hasEnded = whether(
      BusinessActions.getLocationRecurringShift(locationId, seriesId),
      (series) => Boolean(series.recurrenceEnd) && at(series.recurrenceEnd) <= at(recurrenceEnd),
    );
    // A colleague may have ended it earlier, and a later end would bring its shifts back.
    const end: Thunk<Promise<ApiResult>> = async () =>
      (await dispatch(hasEnded))
        ? nothingToAsk
        : dispatch(
            BusinessActions.updateLocationRecurringShift(locationId, seriesId, { recurrenceEnd }),
          );
    const result = await dispatch(carryOut(end, hasEnded, `series ${seriesId}`));
    if (isSuccess(result)) forgetSeries(dispatch, gig);
    dispatch(BusinessActions.invalidateGigs());
    return result;
  };

const endBefore = ({ endsAt }: Pick<Shift, "endsAt">) => new Date(at(endsAt) - DAY).toISOString();

function forgetSeries(dispatch: Dispatch, gig: Shift | FakeShift) {
  if (gig.shiftRecurrenceId) {
    dispatch(BusinessActions.cancelFakeShifts(gig.shiftRecurrenceId, endBefore(gig)));
  }
}
