import { formatE164 } from "#/domain/phone/phone";
import { whether } from "#/state/carryOut";
import { WorkerActions } from "#/state/worker/actions";

/** Whether the worker has verified this very number, and not the one they had before. */
export const isVerified = (phone: string) =>
  whether(WorkerActions.getMe(), ({ entities, result }) => {
    const me = entities.user?.[result];
    return me?.phoneVerified === true && formatE164(me.phone) === formatE164(phone);
  });
