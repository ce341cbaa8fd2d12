/*
 * Runs the classic sign-up as one scene whose page depends on a number in the store. A page calls
 * its callback when it is done, goTo stores the next number, and that number then selects the
 * page, the step indicator and the screen report. finish closes the sequence by reporting it,
 * storing PROFILE and opening EditProfile. The referral parameters are fetched once on mount and
 * kept in a ref for the reports.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { withoutSecrets } from "#/analytics/withoutSecrets";
import { SIGN_UP_STEP } from "#/domain/constants/signUp";
import { navigate } from "#/navigation/navigation";
import { getReferringParams } from "#/platform/links/branch";
import { tell } from "#/platform/services/tell";
import { storage } from "#/platform/storage/storage";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { registrationStep } from "#/state/worker/onboarding";
import { strings } from "#/strings/tableA";
import { useAsk } from "#/ui/hooks/useAsk";
import { SignUpGigPreferenceView } from "../roles/SignUpGigPreferenceView";
import { StepIndicatorBackgroundView } from "../steps/StepIndicatorBackgroundView";
import { useLeaveSignUp } from "../worker/useLeaveSignUp";
import { SignUpBasicInfoView } from "./SignUpBasicInfoView";
import { SignUpReferenceCheckView } from "./SignUpReferenceCheckView";
import { SignUpUserProfileView } from "./SignUpUserProfileView";
import { SignUpWorkHistoryView } from "./SignUpWorkHistoryView";

const { BASIC, ADDRESS, DESIRED_ROLES, WORK_HISTORY, USER_REFERENCES, PROFILE } = SIGN_UP_STEP;

/**
 * Four labels stand for five pages, so the page number can't serve as an index; registrationStep
 * translates it into the current step.
 */
const labels = [strings.account, strings.profile, strings.work_history, strings.reference_check];

/** What the reports call each page. */
const events: Record<number, string> = {
  [BASIC]: "createAccount",
  [ADDRESS]: "userProfile",
  [DESIRED_ROLES]: "userPreferences",
  [WORK_HISTORY]: "workHistory",
  [USER_REFERENCES]: "references",
};

/** The classic sign-up, page by page. It goes on where it was left, also after a restart. */
export function SignUpScene() {
  const dispatch = useAppDispatch();
  const storedPage = useWorkerState(({ onboarding }) => onboarding.registrationPage) ?? BASIC;
  // The status page lies above then, and forgets the answers.
  const [isOver, setIsOver] = useState(false);
  // PROFILE has no entry in `pages` or `events`, so once the sign-up is over the frame stays empty
  // and the effect below reports nothing. isOver goes first, so that a reset of the stored page
  // can't bring the first page back.
  const page = isOver ? PROFILE : storedPage;
  const goTo = (next: number) => dispatch(WorkerActions.setRegistrationPage(next));

  /** What led the worker here. */
  const link = useRef({});
  useEffect(() => {
    void storage.set("approved", "false");
    getReferringParams()
      .then((params) => {
        // Stripped before it is kept, so every report that reads the ref gets the reduced version.
        link.current = withoutSecrets(params);
      }, console.error)
      .then(() => tell("branch logout", {}));
  }, []);
  // The first page links to these terms, and uses a fallback address until they are in the store.
  useAsk([() => dispatch(WorkerActions.getTermsOfService())]);

  // Runs on mount and at each change of page. The report on mount goes out before the parameters
  // can have arrived, so it carries an empty object.
  useEffect(() => {
    const shown = { signUpStep: page, branchLinkParams: link.current };
    if (events[page]) KelvoAnalytics.screen(events[page], shown);
  }, [page]);

  const { leave, isLeaving } = useLeaveSignUp();
  // The first page leaves the sign-up. ADDRESS names its predecessor outright, while the later
  // pages subtract one, so their numbers have to stay consecutive from ADDRESS on.
  function back() {
    if (page === BASIC) leave();
    else goTo(page === ADDRESS ? BASIC : page - 1);
  }

  // The profile review is reported here because `events` has no name for PROFILE.
  function finish() {
    const branchLinkParams = link.current;
    KelvoAnalytics.screen("reviewProfile", { signUpStep: PROFILE, branchLinkParams });
    tell("branch event", {
      name: "signUpComplete",
      customData: { screen: "userProfile", branchLinkParams: JSON.stringify(branchLinkParams) },
    });
    goTo(PROFILE);
    setIsOver(true);
    navigate("EditProfile", { fromReferencesCheck: true });
  }

  // Only the element for the current page is rendered. Changing the page unmounts the previous
  // one, so whatever it hasn't stored elsewhere is gone when the worker steps back.
  const pages: Record<number, ReactNode> = {
    [BASIC]: <SignUpBasicInfoView onCreated={() => goTo(ADDRESS)} />,
    [ADDRESS]: <SignUpUserProfileView onSaved={() => goTo(DESIRED_ROLES)} />,
    [DESIRED_ROLES]: (
      <SignUpGigPreferenceView
        title={strings.based_on_your_experience}
        buttonText={strings.next}
        onSaved={() => goTo(WORK_HISTORY)}
      />
    ),
    [WORK_HISTORY]: <SignUpWorkHistoryView onSaved={() => goTo(USER_REFERENCES)} />,
    [USER_REFERENCES]: <SignUpReferenceCheckView onNext={finish} />,
  };

  return (
    <StepIndicatorBackgroundView
      title={strings.register}
      labels={labels}
      currentStep={registrationStep(page)}
      onBack={back}
      isLoading={isLeaving}
    >
      {pages[page]}
    </StepIndicatorBackgroundView>
  );
}
