/*
 * Draws the form for one workplace and the roles held there, either a new one or an entry of the
 * onboarding list picked by `index`. `useJobForm` holds the edits and starts from the entry as it
 * was when the screen mounted. Saving first checks the dates of the roles and then takes one of
 * two ways: the job is put into the store on the device, or `useSubmitJob` sends it. Both lead
 * back to the screen before.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { isInOrder, isJobComplete, newestFirst } from "#/domain/profile/workHistory";
import { useScreen } from "#/navigation/useScreen";
import { RoleComponent } from "#/shared/workHistory/RoleComponent";
import { useJobForm } from "#/shared/workHistory/useJobForm";
import { useReferencedJobs } from "#/shared/workHistory/useReferencedJobs";
import { WorkplaceFields } from "#/shared/workHistory/WorkplaceFields";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { OnboardingActions } from "#/state/worker/onboarding";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { useDialog } from "#/ui/dialogs/useDialog";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { useSubmitJob } from "./useSubmitJob";

/** A workplace of somebody who signs up, and what they did there. */
export function AddJobScene() {
  const { params, goBack } = useScreen("AddJob");
  // No `index` means a new job. Unless `onboarding` is set, the job is sent to the servers.
  const { index, onboarding: staysOnDevice = false } = params;
  const dispatch = useAppDispatch();
  // Index -1 finds no entry, so a new job starts from undefined. `??` lets index 0 through, which
  // is the first entry.
  const stored = useWorkerState(({ onboarding }) => onboarding.experiences[index ?? -1]);
  // The list is laid out anew after a save, while this screen still slides away.
  const [entry] = useState(stored);
  const referenced = useReferencedJobs();
  const form = useJobForm(entry);
  const dialog = useDialog();
  const { location, roles } = form;

  useEffect(() => {
    KelvoAnalytics.screen("addWorkHistory");
  }, []);

  function keepJob() {
    // `key` tells the rows of the form apart and is dropped here, so it does not reach the store.
    // The ids of removed roles travel along with those that remain.
    const job = {
      location,
      roles: newestFirst(roles).map(({ key, ...role }) => role),
      removedIds: form.removedIds,
    };
    // The test is against undefined because 0 is a valid index; a plain truth test would add the
    // first entry a second time instead of updating it.
    dispatch(
      index === undefined
        ? OnboardingActions.addExperience(job)
        : OnboardingActions.updateExperience({ ...job, index }),
    );
    goBack();
  }

  // The empty settings leave out the callbacks for added, updated and deleted roles.
  const submit = useSubmitJob(form, {}, goBack);

  function save() {
    // One role out of order stops both ways of saving, and the form stays open behind the dialog.
    // Completeness is not tested here, since the save button shows only once `isJobComplete`
    // holds.
    if (!roles.every((role) => isInOrder(role))) {
      dialog.show({
        title: strings.warning,
        subTitle: strings.please_make_sure_date,
        negativeText: strings.ok,
      });
    } else if (staysOnDevice) keepJob();
    else submit.run();
  }

  // The remove action is offered only while there is more than one role, so the last one cannot be
  // taken away: with two roles both can go, and once one is gone the other loses the action. A
  // role that others refer to is locked; one without an id yet is looked up as 0. While the job is
  // being sent the form is inert, so the roles do not change under the request.
  return (
    <View style={styles.screen}>
      <PresentedNavigationBar
        showClose
        title={index === undefined ? strings.add_a_job : strings.edit_job}
        onPressLeft={goBack}
      />
      <ScrollViewContainer isInert={submit.isBusy}>
        <WorkplaceFields
          placeholder={strings.restaurant_name}
          workplace={location}
          onChange={form.changeLocation}
        />
        {roles.map((role) => (
          <View key={role.key} style={styles.role}>
            <RoleComponent
              role={role}
              onChange={(changes) => form.changeRole(role.key, changes)}
              onRemove={roles.length > 1 ? () => form.removeRole(role) : undefined}
              isLocked={referenced.includes(role.workHistoryId ?? 0)}
              findTypes={() => dispatch(WorkerActions.findTypes())}
            />
          </View>
        ))}
        <KelvoRoundRectButton
          keyword="add"
          text={strings.add_another_position}
          onPress={form.addRole}
          style={styles.add}
        />
      </ScrollViewContainer>
      <ActionButtonView
        showButton={isJobComplete(form)}
        title={strings.save}
        isLoading={submit.isBusy}
        onPress={save}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  role: { marginTop: 20 },
  add: { marginTop: 24 },
});
