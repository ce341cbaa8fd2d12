/*
 * Puts the code field under a summary of the gig and ties it to the check of the start code. A
 * correct code closes the modal through `onPass`, as does one that couldn't be checked, while an
 * incorrect one leaves it open. The results have analytics events of their own.
 */
import { gigAnalytics } from "#/analytics/gigAnalytics";
import type { Shift } from "#/domain/records/shift";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { CodeEntry } from "./CodeEntry";
import { CodeModal } from "./CodeModal";

/** Takes the start code of a gig that was started without it. */
export const ShiftCodesEntryAfterDeferralModal = ({
  gig,
  onClose,
}: {
  gig: Shift;
  onClose: () => void;
}) => (
  <CodeModal title={strings.enter_gig_start_code} onRequestClose={onClose}>
    <KelvoModalGigInfo gig={gig} />
    <CodeEntry
      placeholder={strings.gig_start_code}
      validate={(entered) => WorkerActions.validateStartCode(gig.id, entered)}
      onCorrect={gigAnalytics.onProCorrectDeferralCodeEntered}
      onIncorrect={gigAnalytics.onProIncorrectDeferralCodeEntered}
      onPass={onClose}
    />
  </CodeModal>
);
