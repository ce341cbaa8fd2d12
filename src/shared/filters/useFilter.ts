import { useEffect, useState } from "react";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { changeFilter, type Filters, type FilterType, getFilter } from "#/state/worker/filters";

/** What the worker has chosen so far, or null until the device has told it. */
export function useFilter<Type extends FilterType>(
  type: Type,
  onRead?: (filter: Filters[Type]) => void,
) {
  const dispatch = useAppDispatch();
  // A link changes the filter too, and so does another screen.
  const question = useWorkerState(({ offers, hiring }) =>
    type === "offers" ? offers.question : hiring.question,
  );
  const [filter, setFilter] = useState<Filters[Type] | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the filter reads it again.
  useEffect(() => {
    let isCurrent = true;
    getFilter(type).then((stored) => {
      if (!isCurrent) return;
      setFilter(stored);
      onRead?.(stored);
    });
    return () => {
      isCurrent = false;
    };
  }, [type, question]);

  return {
    filter,
    change(change: (filter: Filters[Type]) => Filters[Type], onWritten?: () => void) {
      setFilter((last) => change(last ?? {}));
      return dispatch(changeFilter(type, change, onWritten));
    },
  };
}

/** How a modal saves what was chosen in it. It closes afterwards. */
export type SaveFilter<Type extends FilterType> = (
  change: (filter: Filters[Type]) => Filters[Type],
) => void;

export type FilterModalProps<Type extends FilterType = "offers"> = {
  filter: Filters[Type];
  onSave: SaveFilter<Type>;
  onRequestClose: () => void;
};
