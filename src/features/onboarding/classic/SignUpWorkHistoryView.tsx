/*
 * Shows the jobs a worker has entered during sign-up and sends them to the server on NEXT. Loading
 * fetches the stored work history and the types side by side, merges the history with the jobs on
 * the phone and puts the result into `onboarding.experiences`, from which the list is drawn.
 * Adding and editing happen in the `AddJob` scene. Submitting saves the jobs in parallel and then
 * writes the ids it received back into the same place in the store.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { UNKNOWN, withStoredJobs } from "#/domain/profile/workHistory";
import type { ExperienceEntry, ExperienceRole } from "#/domain/records/signUp";
import { navigate } from "#/navigation/navigation";
import { useSaveJobs } from "#/shared/workHistory/useSaveJobs";
import { WorkplaceRoles } from "#/shared/workHistory/WorkplaceRoles";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useLoad } from "#/ui/hooks/useLoad";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText1 } from "#/ui/typography/Typography";
import { WorkplacePicture } from "../pictures";
import { useFindTypes } from "../useFindTypes";

/** The fourth page of the classic sign-up. The jobs stay on this phone until NEXT sends them. */
export function SignUpWorkHistoryView({ onSaved }: { onSaved: () => void }) {
  const dispatch = useAppDispatch();
  const jobs = useWorkerState(({ onboarding }) => onboarding.experiences);
  const store = useStore<WorkerAppState>();
  const findTypes = useFindTypes();
  const saveJobs = useSaveJobs();

  const load = useLoad(async () => {
    // The two requests don't depend on each other, but the merge needs both answers.
    const [found, types] = await Promise.all([
      dispatch(WorkerActions.getWorkHistory()),
      findTypes(),
    ]);
    // If both requests fail, the failure of the work history is the one returned. Nothing is
    // merged unless both succeed.
    if (!isSuccess(found) || !isSuccess(types)) return isSuccess(found) ? types : found;
    // Read from the store after the wait, because `jobs` from the render would not show what has
    // arrived since.
    const { entities, onboarding } = store.getState();
    const items = Object.values(entities.workHistory);
    const all = withStoredJobs(onboarding.experiences, items, entities.externalRoles);
    dispatch(WorkerActions.setExperiences(all));
    return found;
  });

  const submit = useAct(async () => {
    // The keys are the role objects themselves, not their contents. The lookup below works because
    // `{ ...job }` copies the job but keeps the same role objects; cloning the roles before saving
    // would lose the ids.
    const ids = new Map<ExperienceRole, number>();
    const failures = await Promise.all(
      jobs.map((job, place) =>
        saveJobs({ ...job, location: withoutGaps(job.location), place }, (role, id) =>
          ids.set(role, id),
        ),
      ),
    );
    // A saved job yields `null`, so the first entry that isn't `null` stands for the whole
    // attempt.
    const failure = failures.find((one) => one !== null);
    const sent = jobs.map((job) => ({
      ...job,
      roles: job.roles.map((role) => ({
        ...role,
        workHistoryId: ids.get(role) ?? role.workHistoryId,
      })),
      removedIds: failure ? job.removedIds : [],
    }));
    // Stored even when a job failed, so that ids already received aren't lost. If the first of two
    // jobs gets id 7 and the second fails, the first role keeps 7 and the failure is still
    // returned. The `removedIds` of both jobs stay in that case, and are emptied only when no job
    // failed.
    dispatch(WorkerActions.setExperiences(sent));
    return failure ?? nothingToAsk;
  }, onSaved);

  // Disabled during a save, because the list written at its end is built from the jobs as they
  // were when it began. One added meanwhile would be missing from it.
  const add = (
    <KelvoRoundRectButton
      keyword="add"
      text={strings.add_past_or_current_job}
      disabled={submit.isBusy}
      onPress={() => navigate("AddJob", { onboarding: true })}
    />
  );
  if (load.isFirst) return activityIndicator("large");
  if (load.error) return <TryAgain {...load} />;
  // Comes after the checks for loading and failure, so that an empty list isn't shown before the
  // history has been asked for. There is no NEXT button here.
  if (jobs.length === 0) {
    return (
      <ScrollView contentContainerStyle={styles.list}>
        <View style={styles.empty}>
          <WorkplacePicture />
          <BodyText1 style={styles.text}>
            {strings.make_sure_work_history_1} {strings.make_sure_work_history_2}
          </BodyText1>
        </View>
        {add}
      </ScrollView>
    );
  }
  return (
    <>
      <ScrollView contentContainerStyle={styles.list}>
        {/* What changes now would not be sent. */}
        <View pointerEvents={submit.isBusy ? "none" : "auto"} style={styles.jobs}>
          {jobs.map((workplace, index) => (
            <WorkplaceRoles
              key={workplace.roles[0]?.workHistoryId ?? `new ${index}`}
              workplace={workplace}
              hasLine={index > 0}
              onEdit={() => navigate("AddJob", { onboarding: true, index })}
            />
          ))}
        </View>
        {add}
      </ScrollView>
      <ActionButtonView title={strings.next} isLoading={submit.isBusy} onPress={submit.run} />
    </>
  );
}

/** The servers want each part of an address. */
const withoutGaps = (location: ExperienceEntry["location"]) => ({
  ...location,
  city: location.city || UNKNOWN,
  state: location.state || UNKNOWN,
  zipCode: location.zipCode || "00000",
});

const styles = StyleSheet.create({
  empty: { alignItems: "center", gap: 20, paddingTop: 20 },
  text: { marginHorizontal: 30, textAlign: "center" },
  list: { gap: 20, paddingVertical: 20 },
  jobs: { marginHorizontal: 20 },
});
