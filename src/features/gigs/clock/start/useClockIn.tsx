/*
 * Puts a submitted time through two checks, for the location permission and for a start that still
 * lies ahead, before it makes the call. A check that stops it closes the question and opens a
 * dialog, and from there only the early start can be confirmed. The outcome of the call leads to
 * the started card, to the reason for a 403, or to a general failure notice.
 */
import { useState } from "react";
import { useStore } from "react-redux";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { isHeldBy } from "#/domain/shifts/actions";
import { isCanceled } from "#/domain/shifts/traits";
import { at, MINUTE } from "#/domain/time/instant";
import { Configuration } from "#/platform/build/configuration";
import { LocationPermission } from "#/platform/location/LocationPermission";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { openNext } from "#/ui/dialogs/dialogs";
import { tellFailure } from "#/ui/dialogs/notify";
import { useDialog } from "#/ui/dialogs/useDialog";
import { useGigDeeds } from "../../deeds/useGigDeeds";
import { tellOfGig } from "../../modals/tellOfGig";
import { TooFar } from "./NoStart";

/** Clocks in, if the worker may. `onEnd` says that the question for the time is over, `askAgain` opens it. */
export function useClockIn(gig: Shift, onEnd: () => void, askAgain: () => void) {
  const dispatch = useAppDispatch();
  // `tellWhyNot` runs after a wait, when values taken at render may be old, so it needs the store
  // itself.
  const { getState } = useStore<WorkerAppState>();
  const permission = useWorkerState(({ util }) => util.locPermission);
  const deeds = useGigDeeds(gig);
  const dialog = useDialog();
  /** Stays for another try. Until one is picked the present minute counts. */
  const [picked, pick] = useState<string>();

  function clockIn(time: string, isPicked: boolean) {
    // An untouched submit falls back to the earlier pick, not to the time that the modal hands
    // over. With neither, it stays undefined and the present moment is compared with the start.
    const chosen = isPicked ? time : picked;
    if (!LocationPermission.isGranted(permission)) {
      // Kept so that the clock shows this time again when the worker returns from the settings.
      pick(chosen);
      onEnd();
      askForLocation();
    } else if (at(chosen ?? new Date()) < at(gig.startsAt)) {
      // Forgotten here, so a worker who declines starts again from the present time. Who confirms
      // loses nothing: the dialog holds the time and `send` stores it again.
      pick(undefined);
      onEnd();
      warnOfEarlyStart(chosen);
    } else {
      send(chosen);
    }
  }

  function askForLocation() {
    workAnalytics.myGigCellOnShowingLocationServiceModal(gig.id);
    dialog.show({
      title: strings.share_location,
      subTitle: strings.kelvo_request_location,
      positiveText: strings.settings,
      positiveBackgroundColor: colors.basil,
      onPressPositive: () =>
        permission === "restricted"
          ? Configuration.goToLocationSettings()
          : Configuration.goToSettings(),
    });
  }

  const warnOfEarlyStart = (chosen?: string) =>
    dialog.show({
      title: strings.warning,
      titleColor: colors.brandRed,
      subTitle: strings.you_will_not_be_paid,
      positiveText: strings.confirm,
      negativeText: strings.never_mind,
      onPressPositive: () => {
        // Who confirms after the start has worked since then, and would lose these minutes.
        const isLate = !chosen && Date.now() >= at(gig.startsAt) + MINUTE;
        // For a start at 9:00 with no time picked, a confirmation at 9:00:40 is sent, and one at
        // 9:01:00 opens the clock again. A picked time is sent however late the confirmation
        // comes.
        return isLate ? askAgain() : send(chosen);
      },
    });

  async function send(chosen?: string) {
    pick(chosen);
    const outcome = await deeds.clockIn(chosen);
    // Without an outcome the question stays open and nothing is told.
    if (!outcome) return;
    // Closes the question on failure too, before the card or a notice comes up. The time stays in
    // `picked` for the next try.
    onEnd();
    if (isSuccess(outcome)) {
      dispatch(WorkerActions.setGigCard({ gigId: gig.id, card: "started" }));
      dispatch(WorkerActions.getGig(gig.id));
    } else if (outcome.errorCode === 403) {
      tellWhyNot();
    } else {
      tellFailure(outcome);
    }
  }

  /** Only a worker who is still expected there can be too far away. */
  function tellWhyNot() {
    const { entities, me } = getState();
    const fresh = entities.gigs[gig.id];
    // A gig that is gone from the store counts as not held. `isOff` is then undefined, so the
    // worker reads that they don't have the gig, not that it was canceled.
    if (!fresh || !isHeldBy(fresh, me.id)) {
      const isOff = fresh && isCanceled(fresh);
      const text = isOff ? strings.gig_was_canceled : strings.you_dont_have_this_gig;
      return tellOfGig({ title: strings.whoops, text, gig, days: [gig] });
    }
    workAnalytics.myGigCellOnShowingLocationTooFarModal(gig.id);
    openNext({
      title: strings.almost_there,
      customSubTitle: <TooFar gig={gig} />,
      negativeText: strings.ok,
    });
  }

  // Busy only with the clock-in, so another deed on the same gig doesn't set this button loading.
  return { isBusy: deeds.busy === "clockIn", picked, clockIn };
}
