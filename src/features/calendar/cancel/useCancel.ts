/*
 * Leads a cancellation from the first press to the news of its outcome. Starting reads the price
 * and whether the shift is gone; a shift of a series then goes through the card that asks how much
 * to cancel, others straight to the confirmation. A real shift also needs a reason, while a day
 * without one ends its series right away. The question travels along with the price that was told,
 * and if that price has risen, nothing is canceled and the confirmation returns with the new one.
 */
import { useState } from "react";
import { useStore } from "react-redux";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { modalDialogType } from "#/domain/constants/shifts";
import type { Shift } from "#/domain/records/shift";
import { openDaysOf } from "#/domain/shifts/traits";
import { formatDay } from "#/domain/time/format";
import { useScreen } from "#/navigation/useScreen";
import { type ApiResult, isSuccess, refusal } from "#/state/api/call";
import { askAside } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { type AnyShift, isFake } from "#/state/business/shifts/days";
import type { Thunk } from "#/state/dispatch";
import { useAppDispatch } from "#/state/hooks";
import { whyFailed } from "#/state/whyUnsent";
import { strings } from "#/strings/tableB";
import { notifyFailure } from "#/ui/dialogs/notify";
import type { StandardOptions } from "#/ui/dialogs/options";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useAct } from "#/ui/hooks/useAct";
import { useBusy } from "#/ui/hooks/useBusy";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import type { CancelChoice } from "./CancelRecurringShiftModal";
import { cancelShift, endSeries, getRisenFee, isCanceled } from "./cancelShift";
import { describeFee, describeUncanceled, type Fee, readFee } from "./fee";

const view = "shiftDetails";
const buttonLabel = "CANCEL SHIFT";

export type Cancel = ReturnType<typeof useCancel>;

/** What the business is asked, and the price that it is told. */
type Question = { gig: AnyShift; choice: CancelChoice; fee: Fee };
/**
 * The agreed price is an argument, so the same cancellation can run again with a newer one. If
 * 2500 cents were told and it now costs 4000, the second run passes 4000 as agreed.
 */
type Cancellation = (told: Fee) => Thunk<Promise<ApiResult>, never>;

/**
 * Cancels a shift, or more of its series, once the business knows the price and says why. It belongs to
 * the screen, which stays when the shift has gone.
 */
export function useCancel(onCanceled: () => void) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<BusinessAppState>();
  // Reads the store when called, so reasons that were fetched after the last render are found too.
  const findReasons = () => getState().typeEntities.shiftCancellationReasonTypes;
  /** The standing shift for which a card asks how much goes. */
  const [choosing, setChoosing] = useState<Omit<Question, "choice"> | null>(null);
  const [confirmation, reasonPicker] = [useDialog(), useDialog()];
  const asking = useBusy<true>();
  const isOpen = useIsOpen();
  /** The shift may have gone, while the news of it still has to be read. */
  const [isDone, setIsDone] = useState(false);
  // Differs from isOpen: this screen can still be mounted while another one covers it.
  const { isOnTop } = useScreen("ShiftDetail");

  const canceling = useAct(
    async (question: Question, cancel: Cancellation) => {
      const result = await dispatch(cancel(question.fee));
      // Stays true after success, which keeps isBusy on so that the shift can't be canceled a
      // second time from here. A failure sets it back.
      setIsDone(isSuccess(result));
      const fee = getRisenFee(result);
      // The question goes along as the payload, because the news is worded from its gig and
      // choice.
      if (!fee) return { ...result, payload: question };
      // Who has gone on to another screen wouldn't see the question.
      if (!isOnTop()) {
        const error = describeUncanceled(question.gig, fee, question.choice);
        return { ...refusal(error), payload: question };
      }
      const dearer = { ...question, fee };
      // The new confirmation replaces the old price and runs the same cancellation again, so a
      // price that rises once more asks once more. A reason that was already chosen is kept inside
      // the cancellation.
      confirmation.show(confirm(dearer, () => canceling.run(dearer, cancel)));
      // Neither a success nor a failure yet: the outcome now depends on the confirmation.
      return null;
    },
    {
      // One of several that are alike would go without a trace.
      news: ({ payload: { gig, choice } }) => ({
        title: choice
          ? "OK, we've canceled this set of the standing shifts."
          : "Ok, we've cancelled the gig.",
        subTitle: choice ? "" : formatDay(gig.startsAt, gig.locationTimezone),
        negativeText: "OK",
      }),
      goOn: onCanceled,
    },
    (_, failure) => notifyFailure(whyFailed(failure)),
  );

  function onPressNegative() {
    KelvoAnalytics.track("dismissCancelShift", {
      action: "onPress",
      target: "modalButton",
      buttonLabel,
      view,
    });
  }

  /** Of a shift that lasts for several days, only one goes. */
  function describeDay(gig: AnyShift) {
    const set = getState().multidayShift[gig.id];
    // Without a loaded set the warning is still given, as the other days may be booked. It is left
    // out if the set is known to have fewer than two open days.
    if (!gig.inMultidaySet || (set && openDaysOf(set).length < 2)) return "";
    const day = formatDay(gig.startsAt, gig.locationTimezone);
    return `Only ${day}. The other days stay booked.`;
  }

  // Tracks the view as it builds the options, so it should be called just when the dialog is about
  // to be shown.
  function confirm({ gig, choice, fee }: Question, onPressPositive: () => void): StandardOptions {
    const isSeries = choice !== 0;
    const title = isSeries
      ? "Are you sure you want to cancel this set of standing shifts?"
      : "Are you sure you want to cancel this shift?";
    // Empty parts are dropped, so the blank line appears only between two texts. A free shift
    // outside a multiday set gets an empty subtitle.
    const subTitle = [describeDay(gig), describeFee(fee, choice)].filter(Boolean).join("\n\n");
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
      positiveText: isSeries ? "CANCEL SHIFTS" : "YES, CANCEL",
      positiveBackgroundColor: colors.pomodoro,
      onPressPositive,
      negativeText: strings.nevermind,
      negativeBackgroundColor: colors.white,
      negativeBorderAndTextColor: "#979797",
      onPressNegative,
    };
  }

  function ask(question: Question) {
    const { gig } = question;
    // Ending a series takes neither a reason nor the agreed price, since nobody has accepted a day
    // without a shift.
    const goOn = () =>
      isFake(gig) ? canceling.run(question, () => endSeries(gig)) : chooseReason(question, gig);
    confirmation.show(confirm(question, goOn));
  }

  function chooseReason(question: Question, gig: Shift) {
    reasonPicker.show({
      dialogType: modalDialogType.OPTIONS_DIALOG,
      title: "Please choose cancellation reason",
      titleColor: colors.chalkboard,
      optionTypes: findReasons(),
      positiveText: "CANCEL SHIFT(S)",
      onPressPositive(reason, notes) {
        KelvoAnalytics.track("chooseCancellationReason", {
          action: "onPress",
          target: "modalButton",
          buttonLabel,
          view,
        });
        // The price comes from the run and not from the question in this closure, or a repeated
        // run would still offer the old one.
        canceling.run(question, (told) =>
          cancelShift(gig, question.choice, told, { reason, notes }),
        );
      },
      negativeText: "NEVER MIND",
      onPressNegative,
    });
    // Sent as the picker opens, before a reason is chosen.
    KelvoAnalytics.track("cancelShift", {
      action: "onPress",
      target: "modalButton",
      buttonLabel,
      shiftId: gig.id,
      view,
    });
  }

  return {
    isBusy: asking.busy !== null || canceling.isBusy || isDone,
    choosing: choosing?.gig,
    async start(gig: AnyShift) {
      // The three requests run side by side. Reason types are asked for only while the store has
      // none, and their answer isn't used here, since the picker reads them from the store.
      const answers = await asking.run(true, () =>
        Promise.all([
          isFake(gig) ? false : dispatch(isCanceled(gig)),
          dispatch(readFee(gig)),
          Object.keys(findReasons()).length > 0 ||
            askAside(() => dispatch(BusinessActions.findTypes())),
        ]),
      );
      // The screen may have closed during the wait, and then no dialog should open.
      if (!answers || !isOpen.current) return;
      const [isGone, fee] = answers;
      // The screen says so by now.
      if (isGone) return;
      // One reading of the price is enough for each choice, since it holds the cost of the shift
      // and of the series apart. A single shift skips the card with choice 0.
      if (gig.shiftRecurrenceId) setChoosing({ gig, fee });
      else ask({ gig, choice: 0, fee });
    },
    dismiss: () => setChoosing(null),
    // Clearing the state first loses nothing, because choosing is still the value from this
    // render. Without an open card no question follows.
    choose(choice: CancelChoice) {
      setChoosing(null);
      if (choosing) ask({ ...choosing, choice });
    },
  };
}
