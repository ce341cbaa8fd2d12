import { useRef } from "react";
import { isSameJob, type WorkHistoryBody, workHistoryBody } from "#/domain/profile/workHistory";
import type { ExperienceEntry, ExperienceRole } from "#/domain/records/signUp";
import type { WorkHistoryItem } from "#/domain/records/user";
import { type ApiFailureAction, type ApiResult, isSuccess } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";

export type JobReport = { workHistoryId: number; positionId?: number | null };

type Settings = {
  /** Jobs that a reference speaks of: only their end is written. */
  lockedIds?: readonly number[];
  onAdded?: (report: JobReport) => void;
  onUpdated?: (report: JobReport) => void;
  onDeleted?: (report: JobReport) => void;
};

type Jobs<Role> = { location: ExperienceEntry["location"]; roles: readonly Role[] };

/**
 * Writes what the worker did at a workplace. The servers keep one record for each role. After a failure
 * the next try sends only what is missing: what has arrived is remembered, and a job whose answer got
 * lost is looked for first, since it must not exist twice.
 */
export function useSaveJobs({ lockedIds = [], onAdded, onUpdated, onDeleted }: Settings = {}) {
  const dispatch = useAppDispatch();
  /** What the servers hold, by the id of the job. */
  const saved = useRef(new Map<number, string>());

  async function update(id: number, body: WorkHistoryBody) {
    const changes = lockedIds.includes(id) ? { endedAt: body.endedAt } : body;
    const text = JSON.stringify(changes);
    if (saved.current.get(id) === text) return null;
    const result = await dispatch(WorkerActions.updateWorkHistory(id, changes));
    if (!isSuccess(result)) return result;
    saved.current.set(id, text);
    onUpdated?.({ workHistoryId: id, positionId: body.position });
    return null;
  }

  async function create(body: WorkHistoryBody, keepId: (id: number) => void) {
    let id: number | undefined;
    const isThere = whether(WorkerActions.getWorkHistory(), ({ entities }) => {
      const jobs = Object.values(entities.workHistory ?? {});
      id = jobs.find((job) => !saved.current.has(job.id) && isSameJob(job, body))?.id;
      if (id !== undefined) saved.current.set(id, JSON.stringify(body));
      return id !== undefined;
    });
    const result: ApiResult<WorkHistoryItem | undefined> = await dispatch(
      carryOut(WorkerActions.saveWorkHistory(body), isThere),
    );
    if (!isSuccess(result)) return result;
    id = result.response?.id ?? id;
    if (id === undefined) return null;
    saved.current.set(id, JSON.stringify(body));
    keepId(id);
    onAdded?.({ workHistoryId: id, positionId: body.position });
    return null;
  }

  async function remove(id: number) {
    if (saved.current.get(id) === REMOVED) return null;
    const isGone = whether(
      WorkerActions.getWorkHistory(),
      ({ entities }) => !entities.workHistory?.[id]?.active,
    );
    const result = await dispatch(carryOut(WorkerActions.deleteWorkHistory(id), isGone));
    if (!isSuccess(result)) return result;
    saved.current.set(id, REMOVED);
    onDeleted?.({ workHistoryId: id });
    return null;
  }

  /** Gives the first failure, or null. `keepId` learns the ids of new jobs as soon as they are known. */
  return async <Role extends ExperienceRole>(
    { location, roles }: Jobs<Role>,
    keepId: (role: Role, id: number) => void,
    removedIds: readonly number[] = [],
  ): Promise<ApiFailureAction | null> => {
    const results = await Promise.all([
      ...roles.map((role) => {
        const body = workHistoryBody(location, role);
        return role.workHistoryId
          ? update(role.workHistoryId, body)
          : create(body, (id) => keepId(role, id));
      }),
      ...removedIds.map(remove),
    ]);
    return results.find((failure) => failure !== null) ?? null;
  };
}

const REMOVED = "removed";
