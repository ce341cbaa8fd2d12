import { formatE164 } from "#/domain/phone/phone";
import type { Lookup } from "#/state/carryOut";
import { fetchMe } from "../worker/fetchMe";

/** Whether the worker has verified this very number, and not the one they had before. */
export const isVerified =
  (phone: string): Lookup =>
  async (dispatch) => {
    const me = await dispatch(fetchMe());
    return me && me.phoneVerified === true && formatE164(me.phone) === formatE164(phone);
  };
