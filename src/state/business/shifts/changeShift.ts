import type { AttireChoice } from "#/domain/booking/attire";
import type { Shift } from "#/domain/records/shift";
import { at } from "#/domain/time/instant";
import { type ApiResult, isSuccess } from "../../api/call";
import { carryOut, type Lookup, whether } from "../../carryOut";
import type { Thunk } from "../../dispatch";
import { BookingActions, type ShiftUpdate } from "./booking";
import { GigActions } from "./gigs";
import { type Contact, saveTerms } from "./terms";

export type Wanted = Omit<ShiftUpdate, "onsiteContactId" | "attireId"> & {
  contact: Contact;
  attire: Pick<AttireChoice, "id" | "customAttire">;
};

/** Changes a shift that no Pro holds yet. Afterwards the store has the shift as it is. */
export const changeShift =
  (shift: Shift, { contact, attire, ...wanted }: Wanted): Thunk<Promise<ApiResult>> =>
  async (dispatch) => {
    const { id, organizationId, locationId, role } = shift;
    const saved = await dispatch(saveTerms(locationId, role, { contact, attire }));
    // Whatever became of them, the change hasn't left.
    if ("error" in saved) return { ...saved, isInDoubt: false };
    const update = { ...wanted, ...saved };
    const result = await dispatch(
      carryOut(
        BookingActions.updateGig(locationId, id, update),
        isChanged(organizationId, id, update),
        `change shift ${id}`,
      ),
    );
    // The answer tells less of the shift than the calendar shows.
    if (isSuccess(result)) await dispatch(GigActions.getGig(organizationId, id));
    // Other days may have a dot now.
    dispatch(GigActions.invalidateGigs());
    return result;
  };

/** Whether a shift is as it was to be, also in what the Pros are told. */
const isChanged =
  (orgId: number, shiftId: number, { shiftMemo, ...update }: ShiftUpdate): Lookup =>
  async (dispatch) => {
    const [isSo, isTold] = await Promise.all([
      dispatch(whether(GigActions.getGig(orgId, shiftId), (shift) => isAs(shift, update))),
      dispatch(
        whether(BookingActions.getShiftMemo(shiftId), ({ memo }) => (memo ?? "") === shiftMemo),
      ),
    ]);
    return isSo && isTold;
  };

/** The type asks for each value that is sent, except for the consent to a new price. */
function isAs(shift: Shift, update: Omit<ShiftUpdate, "shiftMemo">) {
  const isSo: Record<keyof Omit<typeof update, "acceptPriceAdjustment">, boolean> = {
    startsAt: at(shift.startsAt) === at(update.startsAt),
    endsAt: at(shift.endsAt) === at(update.endsAt),
    onsiteContactId: (shift.onsiteContactId ?? null) === update.onsiteContactId,
    attireId: (shift.attireId ?? null) === (update.attireId ?? null),
    startEndCodeRequired: Boolean(shift.startEndCodeRequired) === update.startEndCodeRequired,
    exclusivityType: (shift.exclusivityType ?? null) === update.exclusivityType,
  };
  return Object.values(isSo).every(Boolean);
}
