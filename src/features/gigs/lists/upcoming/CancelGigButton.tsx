/*
 * Leads from the cancel button to handing the gig back, through dialogs that depend on the policy.
 * A press fetches the policy first: one with a warning opens the warning dialog, another opens
 * CancelGigModal. The warning goes on to the reason picker, the modal does so only if the policy
 * needs a reason, and both ways end in cancel, which calls unaccept. Reading a policy page in
 * between leads back to the first step, where the policy is fetched anew.
 */
import { type ComponentProps, useState } from "react";
import { useStore } from "react-redux";
import { workAnalytics } from "#/analytics/workAnalytics";
import { modalDialogType } from "#/domain/constants/shifts";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import type { CancellationPolicy } from "#/domain/shifts/cancellation";
import { isSuccess } from "#/state/api/call";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { tellFailure } from "#/ui/dialogs/notify";
import { useDialog } from "#/ui/dialogs/useDialog";
import { BodyText1 } from "#/ui/typography/Typography";
import { FullScreenDialogLayout } from "#/ui/web/FullScreenDialogLayout";
import { useGigDeeds } from "../../deeds/useGigDeeds";
import { CancelGigModal } from "../../modals/CancelGigModal";
import { useCancellationPolicy } from "./useCancellationPolicy";

type Props = Omit<ComponentProps<typeof KelvoButton>, "children" | "onPress"> & {
  gig: Shift;
  location?: Location;
  /** Keeps the worker from doing something else with the gig in the meantime. */
  run: (act: () => Promise<void>) => void;
};

/**
 * The keys are the kinds of warning that warn accepts, so a new kind needs its title here.
 */
const titles = {
  HOURS_72: strings.cancellation_policy,
  SAME_DAY: strings.hours_12_cancellation_policy,
  HOURS_2: strings.same_day_cancellation_policy,
};

/** Gives a gig back, after the worker has read what that costs and has said why. */
export function CancelGigButton({ gig, location, run, ...button }: Props) {
  const findPolicy = useCancellationPolicy(gig);
  const { getState } = useStore<WorkerAppState>();
  const deeds = useGigDeeds(gig);
  const warning = useDialog();
  const reasonPicker = useDialog();
  // The policy that CancelGigModal is asking about. The modal is visible as long as this isn't
  // null.
  const [question, setQuestion] = useState<CancellationPolicy | null>(null);
  const [isPolicyPageOpen, setIsPolicyPageOpen] = useState(false);
  const role = getRoleName(gig);

  const ask = () =>
    run(async () => {
      const policy = await findPolicy();
      // A failure ends the attempt here: it is told, no dialog opens and the press isn't tracked.
      if ("error" in policy) return tellFailure(policy);
      if (policy.warning) {
        // When ask runs again on the return from a policy page, the modal may still be open. It
        // has to close if the policy now carries a warning, or it would stay beside the warning
        // dialog.
        setQuestion(null);
        warn(policy.warning);
      } else {
        workAnalytics.myGigCellOnGenericUnacceptOfferModal(gig.id, role);
        setQuestion(policy);
      }
      workAnalytics.myGigCellOnPressCancel(gig.id, role);
    });

  const warn = (cancellationType: keyof typeof titles) =>
    warning.show({
      dialogType: modalDialogType.CANCELLATION_WARNING,
      title: titles[cancellationType],
      cancellationType,
      customTextBody: (
        <BodyText1 dark style={{ textAlign: "center" }}>
          {strings.are_you_sure_cancel_gig}
        </BodyText1>
      ),
      positiveText: strings.i_want_to_cancel,
      negativeText: strings.never_mind,
      onPressPositive: pickReason,
      // The warning is hidden before the page opens. Going back from the page runs ask again,
      // which shows whatever the policy calls for by then.
      onPressDeactivationPolicies: () => {
        warning.hide();
        setIsPolicyPageOpen(true);
      },
    });

  function pickReason() {
    workAnalytics.myGigCellOnPressCancellationModalPositive(gig.id, role);
    // The reasons are read from the store at this moment, so the button needs no subscription to
    // them and isn't drawn again when they change.
    reasonPicker.show({
      dialogType: modalDialogType.OPTIONS_DIALOG,
      title: strings.please_select_cancellation_reason,
      optionTypes: getState().entities.shiftCancellationReasonTypes,
      positiveText: strings.cancel_gig,
      negativeText: strings.never_mind,
      // Turning back here is tracked with the same event as closing CancelGigModal.
      onPressNegative: () => workAnalytics.myGigCellOnIgnoreCancelGig(gig.id, role),
      onPressPositive: (reason, notes) => {
        workAnalytics.myGigCellOnSubmitCancellationReason(gig.id, role);
        cancel(reason, notes);
      },
    });
  }

  // The run around ask covers only finding the policy and opening a dialog, so the request itself
  // gets a run of its own. Reason and notes stay undefined when the policy needs no reason.
  const cancel = (reason?: number, notes?: string) =>
    run(async () => {
      workAnalytics.myGigCellOnCancelGig(gig.id, role);
      const outcome = await deeds.unaccept(reason, notes);
      // No outcome at all isn't treated as a failure. Only an outcome that isSuccess turns down is
      // told.
      if (outcome && !isSuccess(outcome)) tellFailure(outcome);
    });

  return (
    <>
      <KelvoButton {...button} type="borderedDarkText" onPress={ask}>
        {strings.cancel_gig}
      </KelvoButton>
      <CancelGigModal
        visible={question !== null}
        gig={gig}
        location={location}
        roleName={role}
        onReturnFromPolicy={ask}
        onRequestClose={() => {
          setQuestion(null);
          workAnalytics.myGigCellOnIgnoreCancelGig(gig.id, role);
        }}
        onCancel={() => {
          // This takes effect with the next render, so question below is still the policy that the
          // worker agreed to and its needsReason can be read.
          setQuestion(null);
          if (question?.needsReason) pickReason();
          else cancel();
        }}
      />
      {isPolicyPageOpen ? (
        <FullScreenDialogLayout
          url={strings.deactivation_policy_link}
          onPressCustomBack={() => {
            setIsPolicyPageOpen(false);
            ask();
          }}
        />
      ) : null}
    </>
  );
}
