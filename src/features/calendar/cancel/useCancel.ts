import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { modalDialogType } from "#/domain/constants/shifts";
import { type AnyShift, isFake } from "#/state/business/shifts/days";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";
import type { StandardOptions } from "#/ui/dialogs/options";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { useBusy } from "#/ui/hooks/useBusy";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import type { CancelChoice } from "./CancelRecurringShiftModal";
import { cancelShift, endSeries, isCanceled, type Scope } from "./cancelShift";
import { costOf, describeFee, type Fee, readFee } from "./fee";

const view = "shiftDetails";
const buttonLabel = "CANCEL SHIFT";

const scopes: Record<CancelChoice, Scope> = { 0: null, 1: "all", 2: "unfilled" };

export type Cancel = ReturnType<typeof useCancel>;

/** What the business is asked, and the price that it is told. */
type Question = { gig: AnyShift; choice: CancelChoice; fee: Fee };
type Reason = { reason: number; notes: string };

/**
 * Cancels a shift, or more of its series, once the business knows the price and says why. It belongs to
 * the screen, which stays when the shift has gone.
 */
export function useCancel(onCanceled: () => void) {
  const dispatch = useAppDispatch();
  const reasons = useBusinessState(({ typeEntities }) => typeEntities.shiftCancellationReasonTypes);
  /** The standing shift for which a card asks how much goes. */
  const [choosing, setChoosing] = useState<Omit<Question, "choice"> | null>(null);
  const [confirmation, reasonPicker] = [useDialog(), useDialog()];
  const asking = useBusy<true>();
  const isOpen = useIsOpen();

  const canceling = useAct(async (question: Question, why?: Reason) => {
    const { gig, choice } = question;
    // A Pro may have accepted while the question stood open.
    const fee = await dispatch(readFee(gig));
    if (costOf(fee, choice) > costOf(question.fee, choice)) {
      openNext(confirm({ gig, choice, fee }, why));
      return null;
    }
    if (isFake(gig)) return dispatch(endSeries(gig));
    return dispatch(cancelShift(gig, scopes[choice], why ?? { reason: 0, notes: "" }));
  }, onCanceled);

  function onPressNegative() {
    KelvoAnalytics.track("dismissCancelShift", {
      action: "onPress",
      target: "modalButton",
      buttonLabel,
      view,
    });
  }

  /** Whoever has said why isn't asked for it again. */
  function confirm(question: Question, why?: Reason): StandardOptions {
    const { gig, choice, fee } = question;
    const isSet = choice !== 0;
    const title = isSet
      ? "Are you sure you want to cancel this set of standing shifts?"
      : "Are you sure you want to cancel this shift?";
    const subTitle = describeFee(fee, choice);
    KelvoAnalytics.track("viewedModal", {
      modalType: "warning",
      modalTitle: title,
      modalMessage: subTitle,
      view,
    });
    return {
      title,
      titleColor: colors.pomodoro,
      subTitle,
      positiveText: isSet ? "CANCEL SHIFTS" : "YES, CANCEL",
      positiveBackgroundColor: colors.pomodoro,
      onPressPositive: () =>
        why || isFake(gig) ? canceling.run(question, why) : chooseReason(question),
      negativeText: strings.nevermind,
      negativeBackgroundColor: colors.white,
      negativeBorderAndTextColor: "#979797",
      onPressNegative,
    };
  }

  function chooseReason(question: Question) {
    reasonPicker.show({
      dialogType: modalDialogType.OPTIONS_DIALOG,
      title: "Please choose cancellation reason",
      titleColor: colors.chalkboard,
      optionTypes: reasons,
      positiveText: "CANCEL SHIFT(S)",
      onPressPositive(reason, notes) {
        KelvoAnalytics.track("chooseCancellationReason", {
          action: "onPress",
          target: "modalButton",
          buttonLabel,
          view,
        });
        canceling.run(question, { reason, notes: reason === OTHER ? notes : "" });
      },
      negativeText: "NEVER MIND",
      onPressNegative,
    });
    KelvoAnalytics.track("cancelShift", {
      action: "onPress",
      target: "modalButton",
      buttonLabel,
      shiftId: question.gig.id,
      view,
    });
  }

  return {
    isBusy: asking.busy !== null || canceling.isBusy,
    choosing: choosing?.gig,
    async start(gig: AnyShift) {
      const answers = await asking.run(true, () =>
        Promise.all([!isFake(gig) && dispatch(isCanceled(gig)), dispatch(readFee(gig))]),
      );
      if (!answers || !isOpen.current) return;
      const [isGone, fee] = answers;
      // The screen says so by now.
      if (isGone) return;
      if (gig.shiftRecurrenceId) setChoosing({ gig, fee });
      else confirmation.show(confirm({ gig, choice: 0, fee }));
    },
    dismiss: () => setChoosing(null),
    choose(choice: CancelChoice) {
      setChoosing(null);
      if (choosing) confirmation.show(confirm({ ...choosing, choice }));
    },
  };
}

/** The reason that has to be typed. */
const OTHER = 40;
