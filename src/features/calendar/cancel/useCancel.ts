import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { modalDialogType } from "#/domain/constants/shifts";
import type { Shift } from "#/domain/records/shift";
import { type AnyShift, isFake } from "#/state/business/shifts/days";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { useBusy } from "#/ui/hooks/useBusy";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import type { CancelChoice } from "./CancelRecurringShiftModal";
import { cancelShift, endSeries, type Scope } from "./cancelShift";
import { describeFee, readFee } from "./fee";

const view = "shiftDetails";
const buttonLabel = "CANCEL SHIFT";

const scopes: Record<CancelChoice, Scope> = { 0: null, 1: "all", 2: "unfilled" };

export type Cancel = ReturnType<typeof useCancel>;

/**
 * Cancels a shift, or more of its series, once the business knows the price and says why. It belongs to
 * the screen, which stays when the shift has gone.
 */
export function useCancel(onCanceled: () => void) {
  const dispatch = useAppDispatch();
  const reasons = useBusinessState(({ typeEntities }) => typeEntities.shiftCancellationReasonTypes);
  /** The standing shift for which a card asks how much goes. */
  const [choosing, setChoosing] = useState<AnyShift | null>(null);
  const [confirmation, reasonPicker] = [useDialog(), useDialog()];
  const asking = useBusy<true>();
  const isOpen = useIsOpen();

  const canceling = useAct(
    async (gig: AnyShift, scope: Scope, reason: number, notes: string) =>
      isFake(gig)
        ? dispatch(endSeries(gig))
        : dispatch(cancelShift(gig, scope, { reason, notes: reason === OTHER ? notes : "" })),
    onCanceled,
  );

  function onPressNegative() {
    KelvoAnalytics.track("dismissCancelShift", {
      action: "onPress",
      target: "modalButton",
      buttonLabel,
      view,
    });
  }

  async function confirm(gig: AnyShift, choice: CancelChoice) {
    // The price can change while the screen is open.
    const fee = await asking.run(true, () => dispatch(readFee(gig)));
    if (!fee || !isOpen.current) return;
    const isSet = choice !== 0;
    const title = isSet
      ? "Are you sure you want to cancel this set of standing shifts?"
      : "Are you sure you want to cancel this shift?";
    const subTitle = describeFee(fee, choice);
    confirmation.show({
      title,
      titleColor: colors.pomodoro,
      subTitle,
      positiveText: isSet ? "CANCEL SHIFTS" : "YES, CANCEL",
      positiveBackgroundColor: colors.pomodoro,
      onPressPositive: () =>
        isFake(gig) ? canceling.run(gig, null, 0, "") : chooseReason(gig, scopes[choice]),
      negativeText: strings.nevermind,
      negativeBackgroundColor: colors.white,
      negativeBorderAndTextColor: "#979797",
      onPressNegative,
    });
    KelvoAnalytics.track("viewedModal", {
      modalType: "warning",
      modalTitle: title,
      modalMessage: subTitle,
      view,
    });
  }

  function chooseReason(gig: Shift, scope: Scope) {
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
        canceling.run(gig, scope, reason, notes);
      },
      negativeText: "NEVER MIND",
      onPressNegative,
    });
    KelvoAnalytics.track("cancelShift", {
      action: "onPress",
      target: "modalButton",
      buttonLabel,
      shiftId: gig.id,
      view,
    });
  }

  return {
    isBusy: asking.busy !== null || canceling.isBusy,
    choosing,
    start(gig: AnyShift) {
      if (gig.shiftRecurrenceId) setChoosing(gig);
      else confirm(gig, 0);
    },
    dismiss: () => setChoosing(null),
    choose(choice: CancelChoice) {
      setChoosing(null);
      if (choosing) confirm(choosing, choice);
    },
  };
}

/** The reason that has to be typed. */
const OTHER = 40;
