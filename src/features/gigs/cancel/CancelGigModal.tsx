/*
 * Asks whether a gig should really be given back, with the gig's details, the instructions and a
 * link to the policy. It keeps no state: the parent decides through visible whether it is open,
 * and must close it after either answer. The cancel button goes through cancel, which tells the
 * parent and then analytics.
 */
import { gigAnalytics } from "#/analytics/gigAnalytics";
import { colors } from "#/domain/constants/colors";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { strings } from "#/strings/tableA";
import { KelvoModalDash } from "#/ui/modals/KelvoModalDash";
import { BodyText1 } from "#/ui/typography/Typography";
import { ButtonRow, GigModal, RowButton } from "../modals/GigModal";
import { PageLink } from "../modals/PageLink";
import { OnlyThisDay } from "./OnlyThisDay";

type Props = {
  visible: boolean;
  gig: Shift;
  /**
   * The place and the role name are only passed on to the gig's details, and may be left out.
   */
  location?: Location;
  roleName?: string;
  /**
   * Serves both the modal's own closing and the "never mind" button, so the parent can't tell the
   * two apart.
   */
  onRequestClose: () => void;
  /**
   * Called by the cancel button alone. The modal doesn't call onRequestClose after it, so whoever
   * passes this also has to hide the modal.
   */
  onCancel: () => void;
  /** The worker has read the policy, and is asked again. */
  onReturnFromPolicy?: () => void;
};

/** The last question before a gig is given back. */
export function CancelGigModal({
  visible,
  gig,
  location,
  roleName,
  onRequestClose,
  onCancel,
  onReturnFromPolicy,
}: Props) {
  function cancel() {
    // Nothing is awaited here: the parent's handler returns no result, and the event is sent right
    // after it within the same press.
    onCancel();
    gigAnalytics.onGigCancel(gig.shiftExclusivityType);
  }
  return (
    <GigModal
      visible={visible}
      headerTitle={strings.are_you_sure_cancel_gig.toUpperCase()}
      headerTheme="tertiary"
      onRequestClose={onRequestClose}
      button={
        <ButtonRow>
          <RowButton style={{ backgroundColor: colors.chalkboard }} onPress={onRequestClose}>
            {strings.never_mind}
          </RowButton>
          <RowButton
            type="borderedDarkText"
            style={{ borderWidth: 1, borderColor: "rgb(150, 150, 150)" }}
            onPress={cancel}
          >
            {strings.cancel_gig}
          </RowButton>
        </ButtonRow>
      }
    >
      <KelvoModalGigInfo gig={gig} location={location} roleName={roleName} theme="tertiary" />
      <BodyText1>
        <BodyText1 bold>{strings.cancel_instructions_1}</BodyText1>
        {` ${strings.cancel_instructions_2} `}
        <BodyText1 bold>{strings.cancel_instructions_3}</BodyText1>{" "}
        <PageLink url={strings.deactivation_policy_link} onReturn={onReturnFromPolicy}>
          {strings.see_policy}
        </PageLink>
      </BodyText1>
      <KelvoModalDash />
      <BodyText1 dark>
        <OnlyThisDay gigId={gig.id} />
        {strings.are_you_sure_you_want_to_cancel}
      </BodyText1>
    </GigModal>
  );
}
