/*
 * Lets a worker add or edit a reference and then text that person. The form's submit leads to the
 * callback given to useReferenceForm, which reports the new reference and passes it to
 * useTextReference, and that hook is given goBack as the way out. The route's parameters choose
 * the wording and whether the scene counts as the fourth step of the application.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { gigOnboardingAnalytics } from "#/analytics/gigOnboardingAnalytics";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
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
import { PageTitle } from "#/ui/display/PageTitle";
import { StepCounter } from "#/ui/display/StepCounter";
import { useAsk } from "#/ui/hooks/useAsk";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText1 } from "#/ui/typography/Typography";

/** Somebody who vouches for a worker that applies in the gigs tab. */
export function GigOnboardingAddReferenceScene() {
  const { params, goBack } = useScreen("AddReferences");
  // Absent means that the worker is in the application: the counter, the explanation and the
  // instructions are shown. When true, all three are left out and only the title and the form
  // remain.
  const { referenceId, fromReview = false } = params;
  const dispatch = useAppDispatch();
  // While this is true, a veil with a spinner lies over the screen. It is rendered last and fills
  // the screen, so it covers the form and the button.
  const isReading = useContacts();
  useAskReferralRewards("P2CReferral");
  useEffect(() => gigOnboardingAnalytics.referenceAdd(), []);
  // Asks for the worker's own record again when the scene opens.
  useAsk([() => dispatch(WorkerActions.reloadMe())]);

  // The outcome of the message comes in here with the reference it was for. Only "sent" is
  // reported, so other outcomes leave no event.
  const textReference = useTextReference(goBack, (result, { id }) => {
    if (result === "sent") gigOnboardingAnalytics.smsToReferenceSent(id);
  });
  // The order matters: the reference has to exist before it can be texted, since the message is
  // reported under its id. What textReference returns is passed back to the form hook.
  const form = useReferenceForm(referenceId, (created) => {
    // The three values may be absent from the record, so the event gets 0 or false in their place.
    gigOnboardingAnalytics.referenceAdded({
      workHistoryId: created.workHistoryId ?? 0,
      isSupervisor: created.isSupervisor ?? false,
      isCoworker: created.isCoworker ?? false,
    });
    return textReference(created);
  });

  function getTitle() {
    // Editing comes before fromReview, so a reference opened from the review still has the edit
    // title. Comparing with undefined lets an id of 0 count as an edit too.
    if (referenceId !== undefined) return strings.edit_references;
    return fromReview ? strings.add_references : strings.gig_onboarding_add_references_scene_header;
  }

  return (
    <View style={styles.screen}>
      <PresentedNavigationBar
        showClose
        onPressLeft={goBack}
        rightView={fromReview ? undefined : <StepCounter isInBar currentStep={4} totalSteps={4} />}
      />
      <ScrollViewContainer isInert={form.isBusy} keyboardDismissMode="on-drag">
        <PageTitle title={getTitle()} />
        {fromReview ? null : (
          <>
            <BodyText1 style={styles.text}>
              {strings.gig_onboarding_add_references_scene_subtext_part1}
              <BodyText1 bold>{strings.gig_onboarding_add_references_scene_subtext_bold}</BodyText1>
              {strings.gig_onboarding_add_references_scene_subtext_part2}
            </BodyText1>
            <BodyText1 bold style={styles.text}>
              {strings.gig_onboarding_add_references_scene_instructions}
            </BodyText1>
          </>
        )}
        <ReferenceComponent canInvite record={form.record} onChange={form.change} />
      </ScrollViewContainer>
      <ActionButtonView
        showButton={form.isValid}
        title={strings.next_message_your_reference.toUpperCase()}
        isLoading={form.isBusy}
        onPress={form.submit}
      />
      {isReading ? <View style={styles.veil}>{activityIndicator("large")}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  text: { marginTop: 8, marginHorizontal: 20, textAlign: "center" },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.25)" },
});
