import { useRef } from "react";
import { isSameJob, type WorkHistoryBody, workHistoryBody } from "#/domain/profile/workHistory";
import type { ExperienceEntry, ExperienceRole } from "#/domain/records/signUp";
import type { WorkHistoryItem } from "#/domain/records/user";
import { recordsOf } from "#/state/answers";
import { type ApiFailureAction, isSuccess } from "#/state/api/call";
import { carryOut, whether } from "#/state/carryOut";
import { createOnce } from "#/state/createOnce";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { findJobs } from "./findJobs";

export type JobReport = { workHistoryId: number; positionId?: number | null };

type Settings = {
  onAdded?: (report: JobReport) => void;
  onUpdated?: (report: JobReport) => void;
  onDeleted?: (report: JobReport) => void;
};

type Jobs<Role> = Pick<ExperienceEntry, "location" | "removedIds"> & {
  roles: readonly Role[];
  /** Which of several workplaces that are saved at once. */
  place?: number;
};

/**
 * Writes what the worker did at a workplace. The servers keep one record for each role. After a failure
 * the next try sends only what is missing: what has arrived is remembered, and a job whose answer got
 * lost is looked for first, since it must not exist twice.
 */
export function useSaveJobs({ onAdded, onUpdated, onDeleted }: Settings = {}) {
  const dispatch = useAppDispatch();
  const userId = useSharedState(({ me }) => me.id) ?? 0;
  /** What the servers hold, by the id of the job. */
  const saved = useRef(new Map<number, string>());
  /** What this form has created without hearing of it. Its next try corrects it. */
  const found = useRef(new Map<string, WorkHistoryItem>());

  async function update(id: number, body: WorkHistoryBody) {
    const text = JSON.stringify(body);
    if (saved.current.get(id) === text) return null;
    const result = await dispatch(WorkerActions.updateWorkHistory(id, body));
    if (!isSuccess(result)) return result;
    saved.current.set(id, text);
    onUpdated?.({ workHistoryId: id, positionId: body.position });
    return null;
  }

  /** `about` tells it from the others that are saved with it. */
  async function create(body: WorkHistoryBody, about: string, keepId: (id: number) => void) {
    const own = found.current.get(about);
    if (own && isAtSamePlace(own, body)) {
      keepId(own.id);
      return update(own.id, body);
    }
    const result = await dispatch(
      createOnce({
        request: WorkerActions.saveWorkHistory(body),
        list: findJobs(userId),
        read: recordsOf<WorkHistoryItem>,
        isSame: (job) => isSameJob(job, body),
        onFound: (job) => found.current.set(about, job),
        about,
        isOneOfMany: true,
      }),
    );
    if (!isSuccess(result)) return result;
    const { id } = result.response;
    saved.current.set(id, JSON.stringify(body));
    keepId(id);
    onAdded?.({ workHistoryId: id, positionId: body.position });
    return null;
  }

  async function remove(id: number) {
    if (saved.current.get(id) === REMOVED) return null;
    const isGone = whether(
      findJobs(userId),
      (jobs) => !jobs.some((job) => job.id === id && job.active),
    );
    const result = await dispatch(carryOut(WorkerActions.deleteWorkHistory(id), isGone));
    if (!isSuccess(result)) return result;
    saved.current.set(id, REMOVED);
    onDeleted?.({ workHistoryId: id });
    return null;
  }

  /** Gives the first failure, or null. `keepId` learns the ids of new jobs as soon as they are known. */
  return async <Role extends ExperienceRole & { key?: number }>(
    { location, roles, removedIds = [], place = 0 }: Jobs<Role>,
    keepId: (role: Role, id: number) => void,
  ): Promise<ApiFailureAction | null> => {
    const results = await Promise.all([
      ...roles.map((role, index) => {
        const body = workHistoryBody(location, role);
        const about = `job ${role.key ?? index} of ${place}`;
        return role.workHistoryId
          ? update(role.workHistoryId, body)
          : create(body, about, (id) => keepId(role, id));
      }),
      ...removedIds.map(remove),
    ]);
    return results.find((failure) => failure !== null) ?? null;
  };
}

const REMOVED = "removed";

/** Whether one is a correction of the other, and no other workplace. */
const isAtSamePlace = (one: WorkHistoryBody, other: WorkHistoryBody) =>
  one.name === other.name || one.addressLines?.line1 === other.addressLines?.line1;
