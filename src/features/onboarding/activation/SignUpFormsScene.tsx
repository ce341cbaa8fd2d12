/*
 * Leads the worker through tax form, insurance, payout method and signing, one form at a time. The
 * store holds the name of the current step, while what was typed stays in the local papers, which
 * each form fills in part and the signing page turns into documents. The step on the screen is
 * worked out on each render from the stored name, the papers and whether a payout method exists,
 * so it can differ from the stored one.
 */
import { type ReactNode, useEffect, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { workAnalytics } from "#/analytics/workAnalytics";
import type { TransferMethodBody } from "#/domain/records/organization";
import { navigate } from "#/navigation/navigation";
import type { PayoutType } from "#/navigation/routes";
import { useScreen } from "#/navigation/useScreen";
import { settings } from "#/platform/build/configuration";
import { CardView } from "#/shared/payment/CardView";
import { DirectDepositView } from "#/shared/payment/DirectDepositView";
import { MethodChooser } from "#/shared/payment/MethodChooser";
import { useCreateMethod } from "#/shared/payment/useCreateMethod";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import { userActivationStepsArray } from "#/state/worker/onboarding";
import { strings } from "#/strings/tableA";
import { useAct } from "#/ui/hooks/useAct";
import { useUnrecorded } from "#/ui/hooks/useUnrecorded";
import { StepIndicatorBackgroundView } from "../steps/StepIndicatorBackgroundView";
import { CheckInfoView } from "./CheckInfoView";
import { InsuranceFormView } from "./InsuranceFormView";
import { SigningPage } from "./SigningPage";
import { TaxFormView } from "./TaxFormView";
import type { Papers } from "./usePreparePapers";

/**
 * Positions in userActivationStepsArray, events and forms alike. Going back subtracts one and the
 * signing page is mounted from PAYMENT on, so the order counts as well as the numbers.
 */
const TAX = 0;
const INSURANCE = 1;
const PAYMENT = 2;
const SIGNING = 3;

const events = ["w9Form", "insuranceForm", "paymentForm", "signDocuments"];

const nothingGiven: Papers = {
  ssn: "",
  beneficiaryName: "",
  beneficiaryAddress: "",
  beneficiaryRelationship: "",
};

/** What an approved worker does before the first gig. It closes once the documents are signed. */
export function SignUpFormsScene() {
  const { goBack } = useScreen("SignUpForms");
  const dispatch = useAppDispatch();
  const { activationStep } = useWorkerState(({ onboarding }) => onboarding);
  const me = useWorkerState(ownUser);
  const isSigned = useWorkerState(({ me }) => me.w9Verified === true);
  const [papers, setPapers] = useState(nothingGiven);
  const [method, setMethod] = useState<PayoutType>("Debit Card");
  const [hasMethod, setHasMethod] = useState(false);
  const createMethod = useCreateMethod();
  useUnrecorded();

  // Takes the name from the store to its position, or to -1 if it isn't in the list. With PAYMENT
  // stored and a method made, the screen shows 3 while the store still says 2.
  let step = userActivationStepsArray.indexOf(activationStep);
  // The number goes when the screen closes, and without it no other step makes sense.
  if (!papers.ssn) step = TAX;
  // The answer may come while the worker corrects an earlier form.
  else if (step === PAYMENT && hasMethod) step = SIGNING;
  const goTo = (next: number) =>
    dispatch(WorkerActions.setActivationStep(userActivationStepsArray[next] ?? ""));

  useEffect(() => KelvoAnalytics.screen(events[step] ?? "", { activationStep: step }), [step]);

  // The store outlives this screen, so the step is set to the first one before closing.
  function leave() {
    goTo(TAX);
    goBack();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the servers know of it.
  useEffect(() => {
    // Also runs on mount, so a worker who is already verified leaves at once. Otherwise the
    // polling on the signing page brings the change.
    if (isSigned) leave();
  }, [isSigned]);

  function back() {
    workAnalytics.onPressBackSignUpFormsScene();
    // SIGNING closes the screen instead of going back one: with a method made, a stored PAYMENT
    // would be shown as SIGNING again.
    if (step === INSURANCE || step === PAYMENT) goTo(step - 1);
    else leave();
  }

  const payout = useAct(
    (body: TransferMethodBody) => createMethod(body),
    () => setHasMethod(true),
  );
  // The three payout forms share these props. The chooser travels in the header, so the worker can
  // change the method from within each form.
  const form = {
    header: <MethodChooser chosen={method} chooseMethod={setMethod} />,
    isSubmitting: payout.isBusy,
    onCreateMethod: payout.run,
  };
  const payoutForms: Record<PayoutType, ReactNode> = {
    "Debit Card": <CardView {...form} />,
    "Direct Deposit": <DirectDepositView {...form} />,
    Check: (
      <CheckInfoView
        {...form}
        me={me}
        goToCheckByMailView={() =>
          navigate("AddPaymentMethod", { type: "Check", fromActivate: true })
        }
      />
    ),
  };

  // There is no entry for SIGNING, so forms[3] is undefined and only SigningPage is left on the
  // screen.
  const forms: ReactNode[] = [
    <TaxFormView
      key="tax"
      ssn={papers.ssn}
      onSubmit={(ssn) => {
        // Both calls are needed: a new step without the number would still be shown as TAX.
        setPapers({ ...papers, ssn });
        goTo(INSURANCE);
      }}
      onShowFAQ={() => navigate("WebView", { url: settings.FAQ_URL, title: strings.faq_title })}
    />,
    <InsuranceFormView
      key="insurance"
      beneficiary={papers}
      onSubmit={(beneficiary) => {
        // SigningPage mounts at PAYMENT and asks for the documents once, with these papers, so
        // they have to be complete by then. Going back to INSURANCE unmounts it, and submitting
        // again mounts a new one that asks with the corrected papers.
        setPapers({ ...papers, ...beneficiary });
        goTo(PAYMENT);
      }}
    />,
    payoutForms[method],
  ];

  return (
    <StepIndicatorBackgroundView
      title={strings.activate}
      labels={userActivationStepsArray}
      currentStep={step}
      onBack={back}
    >
      {forms[step]}
      {step >= PAYMENT ? <SigningPage papers={papers} isShown={step === SIGNING} /> : null}
    </StepIndicatorBackgroundView>
  );
}
