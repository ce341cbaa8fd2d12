import { type ApiFailureAction, isSuccess } from "../../api/call";
import type { Thunk } from "../../dispatch";
import { TeamActions } from "./team";

/** Who is a contact of which locations now, and the first thing that went wrong on the way. */
type Assigned = { locationIds: number[]; failure?: ApiFailureAction };

/**
 * Makes a user the contact of exactly these locations, as far as it can. What was done stays done, so
 * another try begins with the answer.
 */
export const assignLocations =
  (userId: number, now: readonly number[], wanted: readonly number[]): Thunk<Promise<Assigned>> =>
  async (dispatch) => {
    const assigned = new Set(now);
    let failure: ApiFailureAction | undefined;
    const change = async (id: number, isAdded: boolean) => {
      const request = isAdded ? TeamActions.addLocationContact : TeamActions.deleteLocationContact;
      const result = await dispatch(request(id, userId));
      if (!isSuccess(result)) failure ??= result;
      else if (isAdded) assigned.add(id);
      else assigned.delete(id);
    };
    await Promise.all([
      ...wanted.filter((id) => !now.includes(id)).map((id) => change(id, true)),
      ...now.filter((id) => !wanted.includes(id)).map((id) => change(id, false)),
    ]);
    return { locationIds: [...assigned], failure };
  };
