import { useEffect, useState } from "react";
import type { OffersFilter } from "#/domain/records/filters";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import {
  type ChangeFilter,
  changeFilter,
  type FilterType,
  getFilter,
} from "#/state/worker/filters";

/** What the worker has chosen so far, or null until the device has told it. */
export function useFilter(type: FilterType, onRead: (filter: OffersFilter) => void) {
  const dispatch = useAppDispatch();
  // A link changes the filter too, and so does another screen.
  const question = useWorkerState(({ offers, hiring }) =>
    type === "offers" ? offers.question : hiring.question,
  );
  const [filter, setFilter] = useState<OffersFilter | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the filter reads it again.
  useEffect(() => {
    let isCurrent = true;
    getFilter(type).then((stored) => {
      if (!isCurrent) return;
      setFilter(stored);
      onRead(stored);
    });
    return () => {
      isCurrent = false;
    };
  }, [type, question]);

  return {
    filter,
    change(change: ChangeFilter, onWritten?: () => void) {
      setFilter((last) => change(last ?? {}));
      return dispatch(changeFilter(type, change, onWritten));
    },
  };
}

export type FilterModalProps = {
  /** The list that is restricted. */
  type: FilterType;
  filter: OffersFilter;
  /** Saves what was chosen. The modal closes afterwards. */
  onSave: (change: ChangeFilter) => void;
  onRequestClose: () => void;
};
