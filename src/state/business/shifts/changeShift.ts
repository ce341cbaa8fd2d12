import type { AttireChoice } from "#/domain/booking/attire";
import type { Shift } from "#/domain/records/shift";
import { at } from "#/domain/time/instant";
import { type ApiResult, isSuccess } from "../../api/call";
import { carryOut, type Lookup } from "../../carryOut";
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
    if ("error" in saved) return saved;
    const update = { ...wanted, ...saved };
    const result = await dispatch(
      carryOut(
        BookingActions.updateGig(locationId, id, update),
        isChanged(organizationId, id, update),
      ),
    );
    // The answer tells less of the shift than the calendar shows.
    if (isSuccess(result)) await dispatch(GigActions.getGig(organizationId, id));
    return result;
  };

/** Whether a shift is as it was to be, also in what the Pros are told. */
const isChanged =
  (orgId: number, shiftId: number, update: ShiftUpdate): Lookup =>
  async (dispatch) => {
    const shift = await dispatch(GigActions.getGig(orgId, shiftId));
    const told = await dispatch(BookingActions.getShiftMemo(shiftId));
    if (!isSuccess(shift) || !isSuccess(told)) return undefined;
    const { startsAt, endsAt, onsiteContactId, attireId, ...terms } = shift.response;
    return (
      at(startsAt) === at(update.startsAt) &&
      at(endsAt) === at(update.endsAt) &&
      (onsiteContactId ?? null) === update.onsiteContactId &&
      (attireId ?? null) === (update.attireId ?? null) &&
      Boolean(terms.startEndCodeRequired) === update.startEndCodeRequired &&
      (terms.exclusivityType ?? null) === update.exclusivityType &&
      (told.response.memo ?? "") === update.shiftMemo
    );
  };
