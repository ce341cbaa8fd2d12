/*
 * Draws the actions of a gig card and carries out confirming and canceling. Most of the conditions
 * are rules evaluated against the current time, while the start button goes by clockedInAt.
 * Requests run through one useGigDeeds result, whose busy value disables the buttons during a
 * request and tells which of them shows as loading. A failed outcome ends in tellFailure.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { getRoleName } from "#/domain/roles/getRoleName";
import { canCancel, canClockIn, canConfirm } from "#/domain/shifts/actions";
import { canContact } from "#/domain/shifts/contact";
import { colorsFor } from "#/domain/shifts/status";
import { OnsiteContactModal } from "#/shared/shifts/OnsiteContactModal";
import { isSuccess } from "#/state/api/call";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { tellFailure } from "#/ui/dialogs/notify";
import { useByClock } from "#/ui/hooks/useNow";
import { CancelGig } from "../../cancel/CancelGig";
import { EnterStartCodeButton } from "../../clock/codes/EnterStartCodeButton";
import { StartGigButton } from "../../clock/start/StartGigButton";
import { useGigDeeds } from "../../deeds/useGigDeeds";

type Props = { gig: Shift; location?: Location };

/** What the worker can do about the gig right now. */
export function GigButtons({ gig, location }: Props) {
  const backgroundColor = useByClock((now) => colorsFor(gig, now));
  // Decides only how the start button looks: when false, its opacity drops to 0.3. Whether that
  // button is drawn at all depends on clockedInAt, and isDisabled doesn't take this value into
  // account.
  const isStartable = useByClock((now) => canClockIn(gig, now));
  const isConfirmable = useByClock((now) => canConfirm(gig, now));
  const hasContact = useByClock((now) => canContact(gig, now));
  const isCancelable = useByClock((now) => canCancel(gig, now));
  // Held apart from hasContact, so a modal that is already open stays until it is closed, even if
  // the contact button goes away in the meantime.
  const [isContactOpen, setIsContactOpen] = useState(false);
  const deeds = useGigDeeds(gig);

  // An empty outcome ends quietly. Only an outcome that is present and not a success is shown to
  // the worker.
  async function confirm() {
    const outcome = await deeds.confirm();
    if (outcome && !isSuccess(outcome)) tellFailure(outcome);
  }

  function contact() {
    workAnalytics.onOnsiteContactModalView(gig.id);
    setIsContactOpen(true);
  }

  // CancelGig gets this as onCancel and may pass a reason and notes. The event is logged before
  // the request goes out, so it also counts attempts that fail.
  async function cancel(reason?: number, notes?: string) {
    workAnalytics.myGigCellOnCancelGig(gig.id, getRoleName(gig));
    const outcome = await deeds.unaccept(reason, notes);
    if (outcome && !isSuccess(outcome)) tellFailure(outcome);
  }

  // One pending request blocks all the buttons, not just its own, so that confirming and canceling
  // can't be started side by side from this card.
  const isDisabled = deeds.busy !== null;
  const common = { style: styles.button, labelSize: 12, isDisabled } as const;
  // The style here replaces the one from common, because a later prop wins and styles aren't
  // merged. That is why the shared size is repeated next to the status color, and why the start
  // button nests this whole array in its own style.
  const filled = { ...common, style: [styles.button, { backgroundColor }] };
  return (
    <View style={styles.buttons}>
      {gig.clockedInAt ? null : (
        <StartGigButton
          {...filled}
          gig={gig}
          style={[filled.style, !isStartable && { opacity: 0.3 }]}
        />
      )}
      <EnterStartCodeButton {...filled} gig={gig} />
      {isConfirmable ? (
        <KelvoButton {...filled} isLoading={deeds.busy === "confirm"} onPress={confirm}>
          {strings.confirm}
        </KelvoButton>
      ) : null}
      {hasContact ? (
        <KelvoButton {...common} type="borderedDarkText" onPress={contact}>
          {strings.reach_onsite_contact}
        </KelvoButton>
      ) : null}
      {isCancelable ? (
        <CancelGig gig={gig} location={location} place="card" onCancel={cancel}>
          {(ask, isAsking) => (
            <KelvoButton
              {...common}
              type="borderedDarkText"
              isLoading={isAsking || deeds.busy === "unaccept"}
              onPress={ask}
            >
              {strings.cancel_gig}
            </KelvoButton>
          )}
        </CancelGig>
      ) : null}
      {isContactOpen ? (
        <OnsiteContactModal isModal gig={gig} onClose={() => setIsContactOpen(false)} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10, paddingTop: 6, paddingBottom: 16, paddingHorizontal: 20 },
  button: { minHeight: 40, borderRadius: 3 },
});
