/*
 * Reports what happens to a gig, one function for each event. Three makers cover the usual shapes:
 * no property, a `shiftEvent`, or an exclusivity type. Only the entry for the shift start modal is
 * written out.
 */
import { track } from "./isMobile";

/** When a code is asked for. */
type ShiftEvent = "start" | "end";

type ExclusivityType = number | null | undefined;

const onEvent = (event: string) => () => track(event);
/**
 * Start and end share one event name: `onProCorrectCodeEntered("end")` sends
 * "proCorrectCodeEntered" with `shiftEvent` "end".
 */
const onShiftEvent = (event: string) => (shiftEvent: ShiftEvent) => track(event, { shiftEvent });
/**
 * An omitted type becomes null, so the property survives in JSON, which would drop undefined. A
 * type of 0 stays 0.
 */
const onExclusive =
  (event: string) =>
  (shiftExclusivityType: ExclusivityType = null) =>
    track(event, { shiftExclusivityType });

/** The events of a gig, from the acceptance to the codes of its day. */
export const gigAnalytics = {
  onGigAccept: onExclusive("gigAccepted"),
  onGigCancel: onExclusive("gigCancelled"),
  onGigRequiringHandshakeCodesAccepted: onEvent("gigRequiringHandshakeCodesAccepted"),

  onProPresentedHandshakesEntryModal: onShiftEvent("proPresentedHandshakesEntryModal"),
  // Takes how the shift began, not a `ShiftEvent`, so none of the makers fits.
  onProPresentedHandshakesShiftStartModal: (
    shiftCodeEntered: "started_with_code" | "started_without_code",
  ) => track("proPresentedHandshakesShiftStartModal", { shiftCodeEntered }),
  onProCorrectCodeEntered: onShiftEvent("proCorrectCodeEntered"),
  onProIncorrectCodeEntered: onShiftEvent("proIncorrectCodeEntered"),
  onProCorrectDeferralCodeEntered: onEvent("proCorrectDeferralCodeEntered"),
  onProIncorrectDeferralCodeEntered: onEvent("proIncorrectDeferralCodeEntered"),
  onProCantFindOnsiteContactButtonPress: onShiftEvent("proCantFindOnsiteContactButtonPressed"),
  onProMessageOnsiteContactButtonPress: onShiftEvent("proMessageOnsiteContactButtonPressed"),
  onProStartGigWithoutCodeButtonPress: onShiftEvent("proStartGigWithoutCodeButtonPressed"),
  onProEndGigWithoutCodeButtonPress: onShiftEvent("proEndGigWithoutCodeButtonPressed"),
  onProEnterStartCodeAfterShiftStartButtonPress: onEvent(
    "proEnterStartCodeAfterShiftStartButtonPressed",
  ),

  onProW2InformationModalPress: onEvent("proW2InformationModalPressed"),
};
