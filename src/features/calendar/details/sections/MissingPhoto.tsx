/*
 * Warns that the on-site contact has no photo and offers one button to do something about it.
 * useMissingPhoto decides which way fits the contact and does the work; this component turns that
 * way into texts and passes the state of the action to the button. The picker opens when the hook
 * says so and hands the chosen source back to it.
 */
import { StyleSheet, View } from "react-native";
import { getInviteLabel } from "#/domain/booking/contacts";
import { colors } from "#/domain/constants/colors";
import { PhotoPickerModal } from "#/shared/people/PhotoPickerModal";
import type { AnyShift } from "#/state/business/shifts/days";
import { WarningInfoIcon } from "#/ui/icons/marks";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText2, Caption } from "#/ui/typography/Typography";
import { useMissingPhoto } from "./useMissingPhoto";

/**
 * OnsiteContact decides isMe and passes it on, so both agree on who the contact is.
 */
type Props = { gig: AnyShift; isMe: boolean };

const reason =
  "Profile photos are important to help Pros find the on-site contact when they get to your location.";

/** Without a photo the Pro doesn't know whom to look for. Each kind of contact gets one in another way. */
export function MissingPhoto({ gig, isMe }: Props) {
  const photo = useMissingPhoto(gig, isMe);
  const invite = getInviteLabel(gig.onsiteContactFirstName);
  // The table is indexed by the way, so a new way needs an entry here as well as in the hook's
  // tables. The done text of addEmail doesn't come up, since that way is never done: once the
  // invitation is out, the way turns into invite and its texts apply.
  const texts = {
    own: {
      title: "YOU'RE MISSING A PHOTO",
      text: "Profile photos are important to help Pros find you when they get to your location",
      button: "UPLOAD PROFILE PHOTO",
      done: "UPLOADED PHOTO",
    },
    remind: {
      title: "MISSING PHOTO",
      text: reason,
      button: "SEND REMINDER FOR PHOTO",
      done: "REMINDER SENT",
    },
    invite: { title: "MISSING PHOTO", text: reason, button: invite, done: "INVITATION SENT" },
    addEmail: {
      title: "MISSING PHOTO",
      text: `${reason} Add their email to invite them to join Kelvo.`,
      button: invite,
      done: "INVITATION SENT",
    },
  }[photo.way];
  // A finished action disables the button, which keeps the same reminder or invitation from being
  // sent again from here.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <WarningInfoIcon />
        <View style={{ flex: 1, gap: 4 }}>
          <Caption color={colors.mango}>{texts.title}</Caption>
          <BodyText2 style={{ color: "#B07719" }}>{texts.text}</BodyText2>
        </View>
      </View>
      <ActionButtonView
        usePhoneXStyling
        title={photo.isDone ? texts.done : texts.button}
        isLoading={photo.isBusy}
        isDisabled={photo.isDone}
        onPress={photo.run}
      />
      <PhotoPickerModal
        shouldShowCancelButton
        visible={photo.isPicking}
        onPick={photo.upload}
        onRequestClose={photo.closePicker}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingTop: 15, backgroundColor: colors.flan },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 12, paddingHorizontal: 17 },
});
