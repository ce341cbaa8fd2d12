/*
 * Loads the worker's past workplaces and shows them as a list whose entries can be edited. The
 * load is dispatched to the store, while the workplaces themselves come from useExperiences, so
 * the load object only tells which state to draw. Editing and adding both go through openEditor to
 * the MemberExperience screen. The step button leads on to References whatever has been loaded.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { gigOnboardingAnalytics } from "#/analytics/gigOnboardingAnalytics";
import { MEMBER_EXPERIENCE_CONTEXT } from "#/domain/constants/signUp";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { useExperiences } from "#/shared/workHistory/useExperiences";
import { WorkplaceRoles } from "#/shared/workHistory/WorkplaceRoles";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { ButtonWide } from "#/ui/buttons/ButtonWide";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useLoad } from "#/ui/hooks/useLoad";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ApplicationStep } from "./ApplicationStep";

/**
 * With an index the editor is opened for that entry, and without one experienceIndex is undefined,
 * as when something is added. The index is a position in the workplaces array, not an id, so
 * entries must not be filtered or sorted between useExperiences and the list.
 */
const openEditor = (experienceIndex?: number) =>
  navigate("MemberExperience", {
    experienceIndex,
    memberExperienceContext: MEMBER_EXPERIENCE_CONTEXT.GIG_ONBOARDING,
  });

/** The third step of the application in the gigs tab. Nobody has to add anything. */
export function WorkHistoryScene() {
  const { goBack } = useScreen("WorkHistory");
  const dispatch = useAppDispatch();
  const load = useLoad(() => dispatch(WorkerActions.getWorkHistory()));
  // The flag is true only once the first load is over and no error remains.
  const workplaces = useExperiences(!load.isFirst && !load.error);
  useEffect(() => gigOnboardingAnalytics.workHistory(), []);

  // The order of the checks matters: the first load shows the spinner, then an error replaces the
  // whole list, including the button for adding. An empty history passes both checks and leaves
  // just that button. It calls openEditor through an arrow function, since the press event would
  // otherwise arrive as the index.
  function renderWorkplaces() {
    if (load.isFirst) return activityIndicator("large");
    if (load.error) return <TryAgain {...load} />;
    return (
      <ScrollView contentContainerStyle={styles.list}>
        <View>
          {workplaces.map((workplace, index) => (
            <WorkplaceRoles
              key={workplace.roles[0]?.workHistoryId}
              workplace={workplace}
              hasLine={index > 0}
              onEdit={() => openEditor(index)}
            />
          ))}
        </View>
        <ButtonWide title={stringsB.add_more_experience} onPress={() => openEditor()} />
      </ScrollView>
    );
  }

  return (
    <ApplicationStep
      step={3}
      title={strings.gig_onboarding_work_history_scene_header}
      subtitle={strings.gig_onboarding_work_history_scene_subtext}
      onBack={goBack}
      button={
        <ActionButtonView
          fixed
          title={strings.next_add_references.toUpperCase()}
          onPress={() => navigate("References")}
        />
      }
    >
      {renderWorkplaces()}
    </ApplicationStep>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20, paddingHorizontal: 20, paddingVertical: 25 },
});
