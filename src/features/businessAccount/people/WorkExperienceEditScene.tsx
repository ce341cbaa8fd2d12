/*
 * Adds, edits or deletes one workplace together with the roles held there. The form starts from
 * the selected experience, or blank if there is none, and holds the workplace and its roles until
 * SAVE. Saving goes through saveJobs, which reports to analytics and passes ids back into the
 * form. After that the parent screen is told to update. Removing each role of an existing job
 * turns the same button into DELETE.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { entryOf, isInOrder, isJobComplete } from "#/domain/profile/workHistory";
import { useScreen } from "#/navigation/useScreen";
import { RoleComponent } from "#/shared/workHistory/RoleComponent";
import { useJobForm } from "#/shared/workHistory/useJobForm";
import { type JobReport, useSaveJobs } from "#/shared/workHistory/useSaveJobs";
import { WorkplaceFields } from "#/shared/workHistory/WorkplaceFields";
import { nothingToAsk } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { useAct } from "#/ui/hooks/useAct";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { Section } from "#/ui/lists/Section";
import { SectionHeader } from "#/ui/lists/SectionHeader";

const { onWorkExperienceCreate, onWorkExperienceUpdate, onWorkExperienceDelete } = bookAnalytics;

/**
 * Turns a tracking function into a callback for saveJobs. A missing position is sent as 0, so {
 * workHistoryId: 7 } becomes track(7, 0, true). It is typed after the create function but also
 * wraps the update one, so both must accept the same arguments.
 */
const report =
  (track: typeof onWorkExperienceCreate) =>
  ({ workHistoryId, positionId }: JobReport) =>
    track(workHistoryId, positionId ?? 0, true);

/** Where the user of a business has worked before, one workplace at a time. */
export function WorkExperienceEditScene() {
  const { params, goBack } = useScreen("WorkExperienceEdit");
  const { selectedExperience, updateParentScene } = params;
  const dispatch = useAppDispatch();
  // No selected experience means a new job, and the form then gets undefined in place of an entry.
  const form = useJobForm(selectedExperience && entryOf(selectedExperience));
  const { location, roles } = form;
  const saveJobs = useSaveJobs({
    onAdded: report(onWorkExperienceCreate),
    onUpdated: report(onWorkExperienceUpdate),
    // A deletion is reported by its id alone, so it doesn't go through report.
    onDeleted: ({ workHistoryId }) => onWorkExperienceDelete(workHistoryId),
  });

  useEffect(() => KelvoAnalytics.screen("workExperienceEditScene"), []);

  const save = useAct(async () => {
    // The callback writes the id onto the role with that key. The form therefore still knows it if
    // saveJobs comes back with a failure and the user tries again.
    const failure = await saveJobs(form, ({ key }, workHistoryId) =>
      form.changeRole(key, { workHistoryId }),
    );
    // Ends before the parent is updated, and the failure becomes the result of the action.
    if (failure) return failure;
    // All is saved, whatever becomes of this.
    await updateParentScene().catch(() => {});
    // saveJobs gives back no answer to pass on, only a failure or nothing, so this stands in as
    // the successful result.
    return nothingToAsk;
  }, goBack);

  // Only an existing job can be deleted. A new one without roles is not a deletion and has to pass
  // the checks below.
  const isDelete = selectedExperience !== undefined && roles.length === 0;
  // A deletion skips the checks on the form, as no role is left to check. Otherwise the job must
  // be complete and each role in order; one bad role disables the button.
  const canSave = isDelete || (isJobComplete(form) && roles.every((role) => isInOrder(role)));
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar showClose onPressLeft={goBack} />
      <Section>
        <SectionHeader title={selectedExperience ? "Edit Job" : "Add Job"} />
      </Section>
      <ScrollViewContainer isInert={save.isBusy} keyboardDismissMode="on-drag">
        <WorkplaceFields
          small
          placeholder={strings.restaurant_name}
          workplace={location}
          onChange={form.changeLocation}
        />
        {roles.map((role) => (
          <View key={role.key} style={styles.role}>
            <RoleComponent
              small
              role={role}
              onChange={(changes) => form.changeRole(role.key, changes)}
              onRemove={selectedExperience && (() => form.removeRole(role))}
              findTypes={() => dispatch(BusinessActions.findTypes())}
            />
          </View>
        ))}
        <KelvoRoundRectButton
          text={strings.add_another_position}
          onPress={form.addRole}
          style={styles.add}
        />
      </ScrollViewContainer>
      <ActionButtonView
        title={isDelete ? "DELETE" : "SAVE"}
        type={isDelete ? "tertiary" : "primary"}
        isDisabled={!canSave}
        isLoading={save.isBusy}
        onPress={save.run}
      />
    </View>
  );
}

/**
 * The space above each role sets it apart from the workplace fields or the role before it.
 */
const styles = StyleSheet.create({
  role: { marginTop: 20 },
  add: { marginVertical: 24 },
});
