/*
 * Offers two ways on: write to the on-site contact, or go on without the code. Each press is
 * reported with the kind of code before the parent's callback runs, and the parent decides what
 * comes next.
 */
import { gigAnalytics } from "#/analytics/gigAnalytics";
import { strings } from "#/strings/tableA";
import { WideButton } from "../WideButton";
import { CodeModal } from "./CodeModal";
import type { CodeKind } from "./codeKind";

type Props = {
  kind: CodeKind;
  onMessageContact: () => void;
  onGoOnWithoutCode: () => void;
  onRequestClose: () => void;
};

/** For a worker who can't find the person with the code. */
export function ShiftCodesDeferredModal({
  kind,
  onMessageContact,
  onGoOnWithoutCode,
  onRequestClose,
}: Props) {
  // Report and label are picked as a pair, so they can't disagree. `report` is later called
  // without its object, so these two methods must not rely on `this`.
  const [report, label] =
    kind === "start"
      ? [gigAnalytics.onProStartGigWithoutCodeButtonPress, strings.start_gig_without_checkin]
      : [gigAnalytics.onProEndGigWithoutCodeButtonPress, strings.end_gig_without_checkin];
  function messageContact() {
    gigAnalytics.onProMessageOnsiteContactButtonPress(kind);
    onMessageContact();
  }
  function goOnWithoutCode() {
    report(kind);
    onGoOnWithoutCode();
  }
  return (
    <CodeModal title={strings.help_with_my_checkin} onRequestClose={onRequestClose}>
      <WideButton type="borderedDarkText" onPress={messageContact}>
        {strings.message_onsite_contact}
      </WideButton>
      <WideButton type="borderedDarkText" onPress={goOnWithoutCode}>
        {label}
      </WideButton>
    </CodeModal>
  );
}
