import { useEffect, useMemo, useState } from "react";
import { generateEarningsRecords } from "#/domain/money/earnings";
import { weeksOf } from "#/domain/money/earningWeeks";
import type { Collection, PendingPaymentRecord } from "#/domain/records/account";
import { storage } from "#/platform/storage/storage";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { getStored } from "#/state/session";
import { WorkerActions } from "#/state/worker/actions";
import { useGrowingList } from "#/ui/hooks/useGrowingList";
import { useLoad } from "#/ui/hooks/useLoad";
import { useReloadOnReturn } from "#/ui/hooks/useReloadOnReturn";
import { useRenewal } from "#/ui/hooks/useRenewal";

const SEEN = "seenEarningRecordShiftIds";

const WEEKS_AT_ONCE = 15;

type Seen = (number | null)[];

const idsOf = (payments: Collection<PendingPaymentRecord> | null) =>
  Object.values(payments ?? []).map(({ id }) => id);

/** All that the worker has earned, and what of it is new to them. */
export function useEarnings() {
  const dispatch = useAppDispatch();
  // Who has signed the papers is still paid after the approval was taken away.
  const isPro = useWorkerState(({ me }) => me.approved || me.w9Verified);
  const paid = useWorkerState(({ entities }) => entities.earnings);
  const pending = useWorkerState((state) => state.paymentRecordsPending);
  /** What was paid out has left the one answer for the other, so only both together are true. */
  const [known, setKnown] = useState<{ paid: typeof paid; pending: typeof pending }>();
  const [seen, setSeen] = useState<Seen | null>(null);

  const load = useLoad(async () => {
    if (!isPro) return { type: "SUCCESS", response: undefined, payload: undefined };
    const [history, waiting] = await Promise.all([
      dispatch(WorkerActions.getBalanceHistory()),
      dispatch(WorkerActions.getMePaymentRecordsPending()),
    ]);
    if (!isSuccess(history)) return history;
    if (!isSuccess(waiting)) return waiting;
    const onTheirWay = idsOf(waiting.response);
    const wasPaidOut = idsOf(pending).some((id) => !onTheirWay.includes(id));
    // That may have happened between the two questions.
    const full = wasPaidOut ? await dispatch(WorkerActions.getBalanceHistory()) : history;
    if (!isSuccess(full)) return full;
    setKnown({ paid: full.response.entities.earnings ?? {}, pending: waiting.response ?? [] });
    return full;
  });
  // What was worked since is paid too.
  useReloadOnReturn(load);
  useRenewal(load.reload);
  useEffect(() => {
    getStored<Seen>(SEEN).then((stored) => setSeen(stored ?? []));
  }, []);

  const shown = known ?? { paid, pending };
  const records = useMemo(
    () => generateEarningsRecords(shown.paid, seen, shown.pending),
    [shown.paid, seen, shown.pending],
  );
  const { rows: weeks, ...list } = useGrowingList(
    useMemo(() => weeksOf(records), [records]),
    WEEKS_AT_ONCE,
  );
  return {
    load,
    weeks,
    ...list,
    hasNews: known !== undefined && seen !== null && records.length > seen.length,
    /** Before the earnings are there, this would make all of them new again. */
    markAsSeen() {
      if (!known) return;
      const ids = records.map(({ shiftId }) => shiftId ?? null);
      setSeen(ids);
      storage.set(SEEN, JSON.stringify(ids));
    },
  };
}
