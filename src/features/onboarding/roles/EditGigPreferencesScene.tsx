/*
 * Wraps the shared preference form in a screen of its own, with `isEditor` set so that it works on
 * approved roles. The form does the loading and saving; this screen only refreshes what depends on
 * the result and then leaves.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { SignUpGigPreferenceView } from "./SignUpGigPreferenceView";

/** Where an approved worker gives up roles, and tells what tools they have. */
export function EditGigPreferencesScene() {
  const { goBack } = useScreen("EditPreferences");
  const dispatch = useAppDispatch();
  useEffect(() => workAnalytics.editGigPreferencesSceneDidLoad(), []);

  // Runs after a successful save only. The back arrow calls `goBack` directly, which drops unsaved
  // picks and refreshes nothing. Neither request is awaited, so the screen closes without waiting
  // for them.
  function close() {
    dispatch(WorkerActions.getMe());
    // The notice above the offers asks for tools that are missing.
    dispatch(WorkerActions.checkMissingEquipment());
    goBack();
  }

  return (
    <View style={styles.screen}>
      <PresentedNavigationBar showBack title={strings.gig_settings} onPressLeft={goBack} />
      <SignUpGigPreferenceView
        isEditor
        title={strings.based_on_your_experience}
        buttonText={strings.save}
        onSaved={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
