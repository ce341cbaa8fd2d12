/*
 * Leads from a press on the cancel button to onCancel. The press finds the policy that holds now,
 * which opens either a warning dialog or CancelGigModal; a reason picker may follow before
 * onCancel is called. The policy that was shown travels along through these steps, and when
 * isOutdated says that it no longer holds, the way starts again from the beginning. The same
 * happens after the worker has read the policy page.
 */
import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useState } from "react";
import { useStore } from "react-redux";
import { modalDialogType } from "#/domain/constants/shifts";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import type { CancellationPolicy } from "#/domain/shifts/cancellation";
import { isCanceled } from "#/domain/shifts/traits";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { notifyFailure } from "#/ui/dialogs/notify";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useBusy } from "#/ui/hooks/useBusy";
import { BodyText1 } from "#/ui/typography/Typography";
import { FullScreenDialogLayout } from "#/ui/web/FullScreenDialogLayout";
import { CancelGigModal } from "./CancelGigModal";
import { OnlyThisDay } from "./OnlyThisDay";
import { reports } from "./reports";
import { useCancellationPolicy } from "./useCancellationPolicy";

type Props = {
  gig: Shift;
  location?: Location;
  roleName?: string;
  /** Where the button stands. */
  place: keyof typeof reports;
  /** The worker is sure. */
  onCancel: (reason?: number, notes?: string) => void;
  /** Draws the button. */
  children: (ask: () => void, isAsking: boolean) => ReactNode;
};

const titles = {
  HOURS_72: strings.cancellation_policy,
  SAME_DAY: strings.hours_12_cancellation_policy,
  HOURS_2: strings.same_day_cancellation_policy,
};

/** Ends the question that is being prepared. It names no gig, so only that of the last press may open. */
let giveUp = () => {};

/** Before a worker gives a gig back, they read what that costs, and say why they do it. */
export function CancelGig({ gig, location, roleName, place, onCancel, children }: Props) {
  const report = reports[place];
  const { findPolicy, isOutdated } = useCancellationPolicy(gig, report.limits);
  const { getState } = useStore<WorkerAppState>();
  // Busy from the press until prepare has ended, which the drawn button learns as isAsking.
  const finding = useBusy<true>();
  const warning = useDialog();
  const reasonPicker = useDialog();
  // Both the switch and the content: null keeps CancelGigModal closed, and a policy opens it and
  // is remembered for the answer.
  const [question, setQuestion] = useState<CancellationPolicy | null>(null);
  const [isPolicyPageOpen, setIsPolicyPageOpen] = useState(false);

  const navigation = useNavigation();
  const ask = () => finding.run(true, prepare);

  async function prepare() {
    // Ends the wait of the press before, in whichever CancelGig that was. Its race then yields
    // null and it opens nothing, although its requests go on.
    giveUp();
    const isGivenUp = new Promise<null>((end) => {
      giveUp = () => end(null);
    });
    const policy = await Promise.race([findPolicy(), isGivenUp]);
    // The worker may have gone to another screen during the wait, and a question would then open
    // over something unrelated.
    if (!policy || !navigation.isFocused()) return;
    // The business was first, and nobody is threatened with consequences.
    if (isCanceled(getState().entities.gigs[gig.id] ?? gig)) {
      // The check reads the store after the wait, since the gig in this closure is as old as the
      // press. The prop serves only when the store has no such gig.
      return notifyFailure(strings.gig_was_canceled);
    }
    if (policy.warning) {
      // A modal left from an earlier press must not stand open together with the warning.
      setQuestion(null);
      warn(policy, policy.warning);
    } else {
      report.question(gig);
      setQuestion(policy);
    }
    // Reached only when one of the two questions has been opened, so a press that was given up or
    // came too late is not reported.
    report.press(gig);
  }

  const warn = (policy: CancellationPolicy, cancellationType: keyof typeof titles) =>
    warning.show({
      dialogType: modalDialogType.CANCELLATION_WARNING,
      title: titles[cancellationType],
      cancellationType,
      customTextBody: (
        <BodyText1 dark style={{ textAlign: "center" }}>
          <OnlyThisDay gigId={gig.id} />
          {strings.are_you_sure_cancel_gig}
        </BodyText1>
      ),
      positiveText: strings.i_want_to_cancel,
      negativeText: strings.never_mind,
      // The dialog may have been open for hours. A policy whose limit has passed since then is
      // found anew before any reason is asked for.
      onPressPositive: () => (isOutdated(policy) ? ask() : pickReason(policy)),
      onPressDeactivationPolicies: () => {
        warning.hide();
        setIsPolicyPageOpen(true);
      },
    });

  function pickReason(policy: CancellationPolicy) {
    const reasons = getState().entities.shiftCancellationReasonTypes;
    // Who can't come must be able to say so, also while the list can't be read.
    if (Object.keys(reasons).length === 0) return onCancel();
    report.reasonPicker(gig);
    reasonPicker.show({
      dialogType: modalDialogType.OPTIONS_DIALOG,
      title: strings.please_select_cancellation_reason,
      optionTypes: reasons,
      positiveText: strings.cancel_gig,
      negativeText: strings.never_mind,
      onPressNegative: () => report.ignore(gig),
      onPressPositive: (reason, notes) => {
        // Time also passes while the worker chooses a reason, so the limit is checked once more.
        // When it has passed, neither the reason nor the cancellation is sent.
        if (isOutdated(policy)) return ask();
        report.reason(gig);
        onCancel(reason, notes);
      },
    });
  }

  return (
    <>
      {children(ask, finding.busy !== null)}
      <CancelGigModal
        visible={question !== null}
        gig={gig}
        location={location}
        roleName={roleName}
        onReturnFromPolicy={ask}
        onRequestClose={() => {
          setQuestion(null);
          report.ignore(gig);
        }}
        onCancel={() => {
          // Closes the modal first, but question in this closure keeps its value for the checks
          // below. With needsReason set, a gig in the list goes on to the picker, while one on its
          // own screen goes straight to onCancel without a reason.
          setQuestion(null);
          if (question && isOutdated(question)) ask();
          // The gig's own screen wants a reason only after a warning.
          else if (question?.needsReason && place === "card") pickReason(question);
          else onCancel();
        }}
      />
      {isPolicyPageOpen ? (
        <FullScreenDialogLayout
          url={strings.deactivation_policy_link}
          onPressCustomBack={() => {
            // Leaving the page doesn't bring the old warning back: the policy is looked up again,
            // because reading took time.
            setIsPolicyPageOpen(false);
            ask();
          }}
        />
      ) : null}
    </>
  );
}
