/*
 * Draws the form for one workplace of a member and the roles held there, opened from the profile
 * or from one of two onboarding flows. The context in the parameters picks the set of analytics,
 * and the index decides between adding and editing. `useJobForm` holds the edits, and
 * `useSubmitJob` sends them and reports each change through that set. An existing workplace left
 * without roles turns the save button into a delete button.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { gigOnboardingAnalytics } from "#/analytics/gigOnboardingAnalytics";
import { memberOnboardingAnalytics } from "#/analytics/memberOnboardingAnalytics";
import { memberProfileAnalytics } from "#/analytics/memberProfileAnalytics";
import { colors } from "#/domain/constants/colors";
import {
  CORVANE_SIGN_UP_STEPS_MAP,
  MEMBER_EXPERIENCE_CONTEXT,
  type MemberExperienceContext,
} from "#/domain/constants/signUp";
import { isInOrder, isJobComplete } from "#/domain/profile/workHistory";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { RoleComponent } from "#/shared/workHistory/RoleComponent";
import { useJobForm } from "#/shared/workHistory/useJobForm";
import type { JobReport } from "#/shared/workHistory/useSaveJobs";
import { WorkplaceFields } from "#/shared/workHistory/WorkplaceFields";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { ButtonWide } from "#/ui/buttons/ButtonWide";
import { PageTitle } from "#/ui/display/PageTitle";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { TextModal } from "#/ui/modals/TextModal";
import { useSubmitJob } from "./useSubmitJob";

const { CORVANE_ONBOARDING, GIG_ONBOARDING, MEMBER_PROFILE } = MEMBER_EXPERIENCE_CONTEXT;

/**
 * Gives the contexts one common set of names, so the scene can report without asking where it was
 * opened. `satisfies` makes the compiler demand an entry for each context while keeping the exact
 * type of each.
 */
const analytics = {
  [MEMBER_PROFILE]: memberProfileAnalytics,
  [GIG_ONBOARDING]: gigOnboardingAnalytics,
  [CORVANE_ONBOARDING]: {
    experienceAdd: memberOnboardingAnalytics.experienceAdd,
    experienceEdit: memberOnboardingAnalytics.experienceAdd,
    // Spreads the report into the two arguments this analytics call takes; a role without a
    // position is reported with 0.
    experienceRoleAdded: ({ workHistoryId, positionId }: JobReport) =>
      memberOnboardingAnalytics.experienceRoleAdded(workHistoryId, positionId ?? 0),
    // Does nothing, but has to be there: the scene reads the same names from whichever entry
    // applies.
    experienceRoleUpdated: () => {},
    experienceRoleDeleted: () => {},
  },
} satisfies Record<MemberExperienceContext, object>;

/** A workplace of a member, and what they did there. */
export function MemberExperienceScene() {
  const { params, goBack } = useScreen("MemberExperience");
  // Without a context the screen counts as opened from the profile.
  const { memberExperienceContext: context = MEMBER_PROFILE, experienceIndex: index } = params;
  const dispatch = useAppDispatch();
  // Index -1 finds no entry, so a new workplace starts from undefined.
  const entry = useWorkerState(({ onboarding }) => onboarding.experiences[index ?? -1]);
  // The list is laid out anew after a save, while this screen still slides away.
  const [opened] = useState(entry);
  const form = useJobForm(opened);
  // Key of the role whose description is open in the modal, or null. Keeping the key instead of
  // the role means `described` is looked up among the current roles in each render; if that role
  // is gone, nothing is found and the modal is hidden.
  const [describedKey, setDescribedKey] = useState<number | null>(null);
  const { location, roles } = form;
  const described = roles.find(({ key }) => key === describedKey);
  // Compared with undefined because index 0, the first entry, is an edit as well.
  const isEdit = index !== undefined;
  const report = analytics[context];

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens.
  useEffect(() => {
    if (isEdit) report.experienceEdit();
    else report.experienceAdd();
  }, []);

  // The last function leaves this screen first and only then opens the picture step, so that step
  // does not follow while the finished form is still the current screen. In the other contexts
  // going back is all that happens.
  const submit = useSubmitJob(
    form,
    {
      onAdded: report.experienceRoleAdded,
      onUpdated: report.experienceRoleUpdated,
      onDeleted: report.experienceRoleDeleted,
    },
    () => {
      goBack();
      if (context === CORVANE_ONBOARDING) {
        navigate("UploadProfilePic", { currentStep: CORVANE_SIGN_UP_STEPS_MAP.UploadProfilePic });
      }
    },
  );

  // Removing every role of an existing workplace is how it is deleted. A new workplace without
  // roles is no deletion and cannot be saved either.
  const isDelete = isEdit && roles.length === 0;
  // The length is tested on its own because `every` is true for an empty list. With two roles of
  // which one is out of order the button stays disabled; no dialog explains it.
  const canSave =
    isDelete || (roles.length > 0 && isJobComplete(form) && roles.every((role) => isInOrder(role)));

  // Each role can be removed here, even the last one, because an empty list is what makes a
  // deletion possible. The button's text and type follow `isDelete`, while the action stays
  // `submit.run` in both cases.
  return (
    <View style={styles.screen}>
      <PresentedNavigationBar showClose onPressLeft={goBack} style={{ borderBottomWidth: 0 }} />
      <PageTitle title={isEdit ? stringsB.edit_experience : stringsB.add_experience} />
      <ScrollViewContainer isInert={submit.isBusy} keyboardDismissMode="on-drag">
        <WorkplaceFields
          small
          placeholder={strings.business_name}
          workplace={location}
          onChange={form.changeLocation}
        />
        {roles.map((role) => (
          <View key={role.key} style={styles.role}>
            <RoleComponent
              small
              role={role}
              onChange={(changes) => form.changeRole(role.key, changes)}
              onRemove={() => form.removeRole(role)}
              removeText={stringsB.delete_role}
              onPressDescription={() => setDescribedKey(role.key)}
              findTypes={() => dispatch(WorkerActions.findTypes())}
            />
          </View>
        ))}
        <View style={styles.add}>
          <ButtonWide title={stringsB.add_role_location} onPress={form.addRole} />
        </View>
      </ScrollViewContainer>
      <ActionButtonView
        title={isDelete ? stringsB.delete : stringsB.save}
        type={isDelete ? "tertiary" : "primary"}
        isDisabled={!canSave}
        isLoading={submit.isBusy}
        onPress={submit.run}
      />
      <TextModal
        visible={described !== undefined}
        title={stringsB.description}
        subject={described?.key}
        text={described?.description ?? ""}
        onRequestClose={() => setDescribedKey(null)}
        onSubmit={(description) => {
          // The role is looked up anew in each render and may be missing, so it is tested first.
          // Only the description is passed on as a change.
          if (described) form.changeRole(described.key, { description });
          // Closes the modal, since `described` then finds no role.
          setDescribedKey(null);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  role: { marginTop: 20 },
  add: { marginTop: 24 },
});
