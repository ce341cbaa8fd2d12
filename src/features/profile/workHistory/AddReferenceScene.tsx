/*
 * Draws the form with which a worker adds or edits a reference. `referenceId` picks the title and
 * goes to `useReferenceForm`, which supplies the record, its validity, the busy state and the
 * submit action. That hook in turn is given `textReference`, which carries the way out of this
 * screen and the report of the result. While the contacts are being read, a veil lies over
 * everything.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { device } from "#/platform/device/device";
import { useAskReferralRewards } from "#/shared/referrals/useReferralRewards";
import { ReferenceComponent } from "#/shared/workHistory/references/ReferenceComponent";
import { useContacts } from "#/shared/workHistory/references/useContacts";
import { useReferenceForm } from "#/shared/workHistory/references/useReferenceForm";
import { useTextReference } from "#/shared/workHistory/references/useTextReference";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";
import { useAsk } from "#/ui/hooks/useAsk";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText2 } from "#/ui/typography/Typography";

/** Somebody who can speak of the worker's work. */
export function AddReferenceScene() {
  const { params, goBack, isOnTop } = useScreen("AddReference");
  // `pushTransition` only chooses between a back arrow and a close button; both call `goBack`.
  const { referenceId, fromProfile, pushTransition = false } = params;
  const dispatch = useAppDispatch();
  const isReading = useContacts();
  useAskReferralRewards("P2CReferral");

  // The way out is chosen when the first function is called, not at render, so `isOnTop` tells how
  // the screens lie at that moment. From the profile and still on top it goes to "ProProfile"; in
  // the other cases it calls `goBack`.
  const textReference = useTextReference(
    // A push may have opened something above, which stays.
    () => (fromProfile && isOnTop() ? navigate("ProProfile") : goBack()),
    (result) => workAnalytics.onTextReference(result),
  );
  // Needs `textReference` as an argument, so it has to come after it.
  const form = useReferenceForm(referenceId, textReference, workAnalytics.onSaveReference);

  useEffect(() => workAnalytics.addReferenceSceneDidLoad(), []);
  useAsk([() => dispatch(WorkerActions.reloadMe())]);

  // The submit button appears once the form is valid, and on Android a note about submitting
  // appears above it under the same condition. The veil comes last among the children, so it is
  // drawn over the bar and the form and catches their touches until the contacts have been read.
  return (
    <View style={styles.screen}>
      <PresentedNavigationBar
        title={referenceId === undefined ? strings.add_references : strings.edit_references}
        showBack={pushTransition}
        showClose={!pushTransition}
        onPressLeft={goBack}
      />
      <ScrollViewContainer isInert={form.isBusy}>
        <ReferenceComponent canInvite record={form.record} onChange={form.change} />
      </ScrollViewContainer>
      <ActionButtonView
        showButton={form.isValid}
        title={strings.submit}
        isLoading={form.isBusy}
        onPress={form.submit}
        topView={
          form.isValid && device.os === "android" ? (
            <BodyText2 style={styles.note}>{strings.tapping_submit}</BodyText2>
          ) : null
        }
      />
      {isReading ? <View style={styles.veil}>{activityIndicator("large")}</View> : null}
    </View>
  );
}

/**
 * `absoluteFill` takes the veil out of the layout, so nothing moves when it comes or goes, and its
 * quarter black leaves the form visible beneath.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  note: { padding: 12, textAlign: "center", backgroundColor: colors.porcelain },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.25)" },
});
