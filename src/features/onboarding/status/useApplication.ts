import { useEffect, useMemo, useRef, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { experienceEntries } from "#/domain/profile/workHistory";
import type { ArchiveReason } from "#/domain/signUp/applicationStatus";
import { navigate } from "#/navigation/navigation";
import { storage } from "#/platform/storage/storage";
import { useExternalRoles } from "#/shared/workHistory/useExternalRoles";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { usePolling } from "#/ui/hooks/usePolling";

/**
 * Follows the application of the signed-in worker, and leads them into the app as soon as they are
 * approved.
 */
export function useApplication() {
  const dispatch = useAppDispatch();
  const user = useWorkerState(({ entities, me }) =>
    me.isLoggedIn ? entities.user?.[me.id ?? 0] : undefined,
  );
  const canEnter = useWorkerState(({ me }) => Boolean(me.approved || me.fthEligibility));
  const { workHistory, references: allReferences } = useWorkerState(({ entities }) => entities);
  const externalRoles = useExternalRoles();
  const [archive, setArchive] = useState<ArchiveReason>({});
  const isLoaded = useRef(false);

  async function refreshReason() {
    const reason = await dispatch(WorkerActions.getMeArchiveReason());
    // What was known stays after a failure.
    if (isSuccess(reason)) setArchive(reason.response);
  }

  /** Until it has worked, the answers of the sign-up are all that there is. */
  async function loadAnswers() {
    const results = await Promise.all([
      dispatch(WorkerActions.getWorkHistory()),
      dispatch(WorkerActions.getReference()),
    ]);
    if (!results.every((result) => isSuccess(result))) return;
    isLoaded.current = true;
    dispatch(WorkerActions.clearOnBoardingData());
    layOutJobs();
  }

  usePolling(
    () =>
      Promise.all([
        dispatch(WorkerActions.getMe()),
        refreshReason(),
        isLoaded.current || loadAnswers(),
      ]),
    10_000,
  );

  const jobs = useMemo(
    () => experienceEntries(Object.values(workHistory), externalRoles),
    [workHistory, externalRoles],
  );
  const latestJobs = useRef(jobs);
  latestJobs.current = jobs;
  /** The editors know the jobs by their position. */
  const layOutJobs = () => dispatch(WorkerActions.setExperiences(latestJobs.current));
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each change in an editor.
  useEffect(() => {
    if (isLoaded.current) layOutJobs();
  }, [jobs]);

  const hasEntered = useRef(false);
  useEffect(() => {
    if (!user || !canEnter || hasEntered.current) return;
    hasEntered.current = true;
    if (user.worker?.approved) void storage.set("approved", "true");
    const { firstName, lastName, email, phone } = user;
    KelvoAnalytics.track("signIn", { firstName, lastName, email, phone });
    navigate("Experiment", { fromSignUp: true });
  }, [user, canEnter]);

  const references = useMemo(
    () => Object.values(allReferences).filter(({ active }) => active !== false),
    [allReferences],
  );
  return { user, archive, jobs, references, refreshReason };
}

export type Application = ReturnType<typeof useApplication>;
