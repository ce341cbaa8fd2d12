import { useEffect, useMemo, useState } from "react";
import { generateEarningsRecords } from "#/domain/money/earnings";
import { weeksOf } from "#/domain/money/earningWeeks";
import { storage } from "#/platform/storage/storage";
import { type ApiResult, isSuccess } from "#/state/api/call";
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

/** All that the worker has earned, and what of it is new to them. */
export function useEarnings() {
  const dispatch = useAppDispatch();
  const isApproved = useWorkerState(({ me }) => me.approved);
  const earnings = useWorkerState(({ entities }) => entities.earnings);
  const pending = useWorkerState((state) => state.paymentRecordsPending);
  const [seen, setSeen] = useState<Seen | null>(null);
  const [isKnown, setIsKnown] = useState(false);

  const load = useLoad(async () => {
    if (!isApproved) return { type: "SUCCESS", response: undefined, payload: undefined };
    const results: ApiResult[] = await Promise.all([
      dispatch(WorkerActions.getBalanceHistory()),
      dispatch(WorkerActions.getMePaymentRecordsPending()),
    ]);
    const failure = results.find((one) => !isSuccess(one));
    if (!failure) setIsKnown(true);
    return failure ?? (results[0] as ApiResult);
  });
  // What was worked since is paid too.
  useReloadOnReturn(load);
  useRenewal(load.reload);
  useEffect(() => {
    getStored<Seen>(SEEN).then((stored) => setSeen(stored ?? []));
  }, []);

  const records = useMemo(
    () => generateEarningsRecords(earnings, seen, pending),
    [earnings, seen, pending],
  );
  const { rows: weeks, ...list } = useGrowingList(
    useMemo(() => weeksOf(records), [records]),
    WEEKS_AT_ONCE,
  );
  return {
    load,
    weeks,
    ...list,
    hasNews: isKnown && seen !== null && records.length > seen.length,
    /** Before the earnings are there, this would make all of them new again. */
    markAsSeen() {
      if (!isKnown) return;
      const ids = records.map(({ shiftId }) => shiftId ?? null);
      setSeen(ids);
      storage.set(SEEN, JSON.stringify(ids));
    },
  };
}
