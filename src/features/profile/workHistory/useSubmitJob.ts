/*
 * Runs the saving of a workplace as one act: `saveJobs` sends the form, the worker is read again,
 * and the onboarding list is rebuilt from that answer. `goOn` is handed to `useAct` as the step
 * after it.
 */
import { setUpWorkExperience } from "#/shared/workHistory/setUpWorkExperience";
import { useExternalRoles } from "#/shared/workHistory/useExternalRoles";
import type { useJobForm } from "#/shared/workHistory/useJobForm";
import { useSaveJobs } from "#/shared/workHistory/useSaveJobs";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { useAct } from "#/ui/hooks/useAct";

/**
 * Sends a workplace and brings the editors' list up to date. After a failure the form keeps what is
 * saved already.
 */
export function useSubmitJob(
  form: ReturnType<typeof useJobForm>,
  settings: Parameters<typeof useSaveJobs>[0],
  goOn: () => void,
) {
  const dispatch = useAppDispatch();
  const externalRoles = useExternalRoles();
  const saveJobs = useSaveJobs(settings);

  async function refresh() {
    // Both requests run side by side, but only the answer of `getMe` rebuilds the list. If it
    // fails or holds no user, the list stays as it was.
    const [me] = await Promise.all([
      dispatch(WorkerActions.getMe()),
      dispatch(WorkerActions.reloadMe()),
    ]);
    const user = isSuccess(me) && me.response.entities.user?.[me.response.result];
    if (user) dispatch(setUpWorkExperience(user, externalRoles));
  }

  return useAct(async () => {
    // Writes the id of a saved role into the form, found by its `key`.
    const failure = await saveJobs(form, ({ key }, workHistoryId) =>
      form.changeRole(key, { workHistoryId }),
    );
    // A part may have arrived.
    const refreshing = refresh();
    // A failure is returned at once while the refresh goes on by itself. After a success the
    // refresh is awaited, so the list is current before the screen moves on.
    if (failure) return failure;
    await refreshing;
    return nothingToAsk;
  }, goOn);
}
