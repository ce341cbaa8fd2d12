/*
 * Reports on mount that the dialog was presented as started with a code, then hands its props
 * unchanged to the checked-in modal.
 */
import { type ComponentProps, useEffect } from "react";
import { gigAnalytics } from "#/analytics/gigAnalytics";
import { CheckedInModal } from "./CheckedInModal";

type Props = ComponentProps<typeof CheckedInModal>;

/** For a gig that owes no start code. */
export function ShiftCodesSuccessModal(props: Props) {
  useEffect(() => gigAnalytics.onProPresentedHandshakesShiftStartModal("started_with_code"), []);
  return <CheckedInModal {...props} />;
}
