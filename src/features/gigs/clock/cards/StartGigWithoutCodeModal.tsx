/*
 * Fills the checked-in modal with a line that names the on-site contact and a button for entering
 * the code. Mounting reports the dialog as started without a code. Both ways on, the code and the
 * message to the contact, report the press before they call the parent.
 */
import { type ComponentProps, useEffect } from "react";
import { gigAnalytics } from "#/analytics/gigAnalytics";
import { getContactName } from "#/domain/shifts/contact";
import { strings } from "#/strings/tableA";
import { BodyText1 } from "#/ui/typography/Typography";
import { WideButton } from "../WideButton";
import { CheckedInModal } from "./CheckedInModal";

type Props = ComponentProps<typeof CheckedInModal> & { onEnterCode: () => void };

/** Reminds a worker of the start code that they still owe. */
export function StartGigWithoutCodeModal({ onEnterCode, onMessageContact, ...modal }: Props) {
  useEffect(() => gigAnalytics.onProPresentedHandshakesShiftStartModal("started_without_code"), []);

  function enterCode() {
    gigAnalytics.onProEnterStartCodeAfterShiftStartButtonPress();
    onEnterCode();
  }
  // The parent's handler is taken out of the props and this one goes to the modal instead; left in
  // the spread, it would run without the report.
  function messageContact() {
    gigAnalytics.onProCantFindOnsiteContactButtonPress("start");
    onMessageContact();
  }
  return (
    <CheckedInModal {...modal} onMessageContact={messageContact}>
      <BodyText1>
        {`${strings.check_in_with_your_onsite_contact}, `}
        <BodyText1 bold>{getContactName(modal.gig)}</BodyText1>
        {`, ${strings.to_receive_your_start_code}.`}
      </BodyText1>
      <WideButton onPress={enterCode}>{strings.enter_gig_start_code}</WideButton>
    </CheckedInModal>
  );
}
