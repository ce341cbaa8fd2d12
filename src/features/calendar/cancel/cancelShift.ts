import type { FakeShift } from "#/domain/records/booking";
import type { Shift } from "#/domain/records/shift";
import { at, DAY } from "#/domain/time/instant";
import { inZone } from "#/domain/time/inZone";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { shiftExpand } from "#/state/business/shifts/gigs";
import { carryOut, whether } from "#/state/carryOut";
import type { Dispatch, Thunk } from "#/state/dispatch";

/** The rest of the series too: all of it, or what nobody has accepted. */
export type Scope = "all" | "unfilled" | null;

type Reason = { reason: number; notes: string };

const notify = ["operations", "worker"];

export const cancelShift =
  (gig: Shift, recurrence: Scope, reason: Reason): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const { organizationId, id, startsAt } = gig;
    const result = await dispatch(
      carryOut(
        BusinessActions.cancelGig(organizationId, id, reason, { notify, recurrence }),
        whether(BusinessActions.getGig(organizationId, id), ({ status }) => status === "CANCELED"),
      ),
    );
    if (!isSuccess(result)) return result;
    if (recurrence) {
      forgetSeries(dispatch, gig);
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
  (gig: FakeShift): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const { locationId, shiftRecurrenceId } = gig;
    const seriesId = shiftRecurrenceId ?? 0;
    const recurrenceEnd = endBefore(gig);
    const result = await dispatch(
      carryOut(
        BusinessActions.updateLocationRecurringShift(locationId, seriesId, { recurrenceEnd }),
        whether(
          BusinessActions.getLocationRecurringShift(locationId, seriesId),
          (series) => at(series.recurrenceEnd) === at(recurrenceEnd),
        ),
      ),
    );
    if (isSuccess(result)) {
      forgetSeries(dispatch, gig);
      dispatch(BusinessActions.invalidateGigs());
    }
    return result;
  };

const endBefore = ({ endsAt }: Pick<Shift, "endsAt">) => new Date(at(endsAt) - DAY).toISOString();

function forgetSeries(dispatch: Dispatch, gig: Shift | FakeShift) {
  if (gig.shiftRecurrenceId) {
    dispatch(BusinessActions.cancelFakeShifts(gig.shiftRecurrenceId, endBefore(gig)));
  }
}
