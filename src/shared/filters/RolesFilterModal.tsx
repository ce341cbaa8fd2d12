/*
 * Lets the worker tick which of their approved roles the list should cover. Opening it loads those
 * roles into the store, and the list is drawn from there. Ticks stay local until DONE; CLEAR saves
 * the full set, which is stored as no restriction.
 */
import { useMemo, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { useRoleNames } from "#/shared/roles/useRoleNames";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { CheckItem } from "#/ui/lists/CheckItem";
import { FilterFrame } from "./FilterFrame";
import type { FilterModalProps } from "./useFilter";

/** For which of the worker's own roles a gig must be. */
export function RolesFilterModal({ filter, onSave, onRequestClose }: FilterModalProps) {
  const dispatch = useAppDispatch();
  const load = useLoad(() => dispatch(WorkerActions.getWorkerApprovedRoles()));
  const nameOf = useRoleNames();
  const myRoles = useWorkerState(({ entities }) => entities.myRoles);
  // map makes a new array, so sorting in place leaves the store untouched.
  const own = useMemo(
    () =>
      Object.values(myRoles)
        .map(({ role }) => role)
        .sort((one, other) => one - other),
    [myRoles],
  );
  // Until the first tick the stored choice counts, as far as the worker still has these roles.
  const [ticked, setTicked] = useState<number[] | null>(null);
  // Roles are stored as a comma-separated text: "5,7" becomes [5, 7].
  const stored = (filter.roles ?? "").split(",").map(Number);
  const kept = own.filter((role) => stored.includes(role));
  // With own roles 3, 5 and 9, a stored "5,7" ticks only 5, while a stored "7" matches nothing and
  // ticks all three. Once the worker has unticked everything, ticked is an empty array, not null,
  // and stays empty.
  const chosen = ticked ?? (kept.length > 0 ? kept : own);
  const isAll = own.every((role) => chosen.includes(role));

  function save(roles: number[]) {
    // An empty choice isn't saved, so onSave isn't called and the modal stays open.
    if (roles.length === 0) return;
    // A full set is stored as undefined with selectedAllRoles true; 3 and 5 out of 3, 5 and 9 are
    // stored as "3,5" with false.
    const areAll = own.every((role) => roles.includes(role));
    onSave((latest) => ({
      ...latest,
      roles: areAll ? undefined : roles.join(","),
      selectedAllRoles: areAll,
    }));
  }

  function renderRoles() {
    // Roles that are already in the store are shown at once, even while they load again or when
    // that fails.
    if (own.length === 0 && load.isFirst) return activityIndicator("large");
    if (own.length === 0 && load.error) return <TryAgain {...load} />;
    return (
      <>
        <CheckItem title={strings.all} on={isAll} onCheck={(on) => setTicked(on ? own : [])} />
        {own.map((role) => (
          <CheckItem
            key={role}
            title={nameOf(role)}
            on={chosen.includes(role)}
            onCheck={(on) =>
              setTicked(on ? [...chosen, role] : chosen.filter((other) => other !== role))
            }
          />
        ))}
      </>
    );
  }

  return (
    <FilterFrame
      title={strings.roles_title}
      onRequestClose={onRequestClose}
      onDone={() => save(chosen)}
      onClear={() => {
        KelvoAnalytics.track("clearRolesFilter");
        save(own);
      }}
    >
      {renderRoles()}
    </FilterFrame>
  );
}
