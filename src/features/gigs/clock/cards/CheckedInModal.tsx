/*
 * Tells the worker that they are checked in, shows the gig with the time elapsed, and offers two
 * ways to send a message. A W2 gig with at least one break also lists its breaks; other gigs, and
 * those with none, leave that box out. The modal is open as long as it is rendered, so the parent
 * closes it by no longer drawing it.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Shift } from "#/domain/records/shift";
import { getBreakTextFromBreak } from "#/domain/shifts/workRules";
import { textKelvo } from "#/shared/session/textKelvo";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { strings } from "#/strings/tableA";
import { BulletedInstructionTextBox } from "#/ui/tooltips/BulletedInstructionTextBox";
import { Caption } from "#/ui/typography/Typography";
import { ButtonRow, GigModal, RowButton } from "../../modals/GigModal";

/**
 * The children are optional and stand below the breaks, which lets each kind of success card add
 * its own part.
 */
type Props = PropsWithChildren<{
  gig: Shift;
  /**
   * In GigCards this swaps the card for the onsite contact, so the modal needn't close itself
   * first.
   */
  onMessageContact: () => void;
  onRequestClose: () => void;
}>;

/** Wishes a good service, and says whom to write to. */
export const CheckedInModal = ({ gig, onMessageContact, onRequestClose, children }: Props) => (
  <GigModal
    visible
    headerTitle={strings.youre_checked_in.toUpperCase()}
    headerTheme="primary"
    onRequestClose={onRequestClose}
    button={
      <View style={styles.messages}>
        <Caption color={colors.blackTitle} style={styles.caption}>
          {strings.send_a_message}
        </Caption>
        <ButtonRow>
          <RowButton
            type="bordered"
            style={[styles.button, { flex: 60 }]}
            onPress={onMessageContact}
          >
            {strings.onsite_contact.toUpperCase()}
          </RowButton>
          <RowButton
            type="bordered"
            style={[styles.button, { flex: 37 }]}
            onPress={() => textKelvo()}
          >
            KELVO
          </RowButton>
        </ButtonRow>
      </View>
    }
  >
    <KelvoModalGigInfo gig={gig} shouldShowTimeElapsed />
    {gig.employmentType === EMPLOYMENT_TYPE.W2 && gig.breaks?.length ? (
      <BulletedInstructionTextBox
        title={strings.this_w2_gig_includes}
        bulletTexts={gig.breaks.map(getBreakTextFromBreak)}
        bottomText={strings.breaks_are_not_tracked_with_your_app}
      />
    ) : null}
    {children}
  </GigModal>
);

/**
 * The widths of the two buttons are set where they are drawn: flex 60 and 37 make 97 shares, so
 * the contact button gets about 62 percent of the space they divide, and the other about 38.
 */
const styles = StyleSheet.create({
  messages: { backgroundColor: colors.greyA },
  caption: { marginTop: 17, marginLeft: 17 },
  button: { backgroundColor: colors.white },
});
