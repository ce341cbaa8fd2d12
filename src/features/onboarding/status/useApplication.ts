import { useEffect, useMemo, useRef, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { isActive } from "#/domain/isActive";
import type { ArchiveReason } from "#/domain/signUp/applicationStatus";
import { isAccepted } from "#/domain/signUp/steps";
import { navigate } from "#/navigation/navigation";
import { storage } from "#/platform/storage/storage";
import { useExperiences } from "#/shared/workHistory/useExperiences";
import { allOf, isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import { useLoad } from "#/ui/hooks/useLoad";
import { usePolling } from "#/ui/hooks/usePolling";
import { useFindTypes } from "../useFindTypes";

/** So that what the staff decide shows within ten seconds. */
const ASKS_EVERY_MS = 8_000;

/**
 * Follows the application of the signed-in worker, and leads them into the app as soon as they are
 * approved.
 *
 * @param isLetIn Who applies from within the app is in already, and waits for the approval alone.
 */
export function useApplication(isLetIn = isAccepted) {
  const dispatch = useAppDispatch();
  const user = useWorkerState((state) => (state.me.isLoggedIn ? ownUser(state) : undefined));
  const allReferences = useWorkerState(({ entities }) => entities.references);
  const [archive, setArchive] = useState<ArchiveReason>();
  // Without the reason a declined application would look as if it were still open.
  const isUnknown = !archive && Boolean(user?.worker?.archivedId);
  const findTypes = useFindTypes();
  const answers = useLoad(loadAnswers);
  const jobs = useExperiences(!answers.isFirst && !answers.error);

  async function refreshReason() {
    const reason = await dispatch(WorkerActions.getMeArchiveReason());
    // What was known stays after a failure.
    if (isSuccess(reason)) setArchive(reason.response ?? {});
  }

  /** Until it has worked, the answers of the sign-up are all that there is. */
  async function loadAnswers() {
    // Without the names of the titles the jobs would be laid out as if they had none.
    const result = allOf(await Promise.all([findTypes(), dispatch(WorkerActions.reloadMe())]));
    if (isSuccess(result)) dispatch(WorkerActions.clearOnBoardingData());
    return result;
  }

  usePolling(
    () =>
      Promise.all([
        dispatch(WorkerActions.getMe()),
        refreshReason(),
        // Nobody is to remind a reference who has just answered.
        answers.error ? answers.reload() : dispatch(WorkerActions.getReference()),
      ]),
    ASKS_EVERY_MS,
  );

  const hasEntered = useRef(false);
  useEffect(() => {
    if (!user || !isLetIn(user) || hasEntered.current) return;
    hasEntered.current = true;
    if (user.worker?.approved) void storage.set("approved", "true");
    const { firstName, lastName, email, phone } = user;
    KelvoAnalytics.track("signIn", { firstName, lastName, email, phone });
    // Who gets in for full-time jobs alone needs no tips for gigs.
    navigate("Experiment", { fromSignUp: Boolean(user.worker?.approved) });
  }, [user, isLetIn]);

  const references = useMemo(() => Object.values(allReferences).filter(isActive), [allReferences]);
  return { user, archive: archive ?? {}, isUnknown, jobs, references, answers, refreshReason };
}

export type Application = ReturnType<typeof useApplication>;
