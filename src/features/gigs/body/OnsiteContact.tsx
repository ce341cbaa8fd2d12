/*
 * Shows the person to ask for at the gig, with a picture, name and title, and up to two ways to
 * reach them. A press on the row opens their profile, one button starts a chat, and another opens
 * a modal. Each depends on its own condition, so a contact may appear with none of them.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import type { Shift } from "#/domain/records/shift";
import { getContactName, shouldRenderOnsiteContactModal } from "#/domain/shifts/contact";
import { navigate } from "#/navigation/navigation";
import { OnsiteContactModal } from "#/shared/shifts/OnsiteContactModal";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { ButtonStyles } from "#/ui/buttons/ButtonStyles";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { SendMessageButton } from "#/ui/buttons/SendMessageButton";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { useNow } from "#/ui/hooks/useNow";
import { DetailSection } from "#/ui/lists/DetailSection";
import { BodyText2 } from "#/ui/typography/Typography";

/** Whom the worker asks for on arrival, and how to reach them. */
export function OnsiteContact({ gig, isReadOnly }: { gig: Shift; isReadOnly: boolean }) {
  // The time goes into the check for the contact button, so that button can come or go while the
  // screen stays open.
  const now = useNow("minute");
  const [isOpen, setIsOpen] = useState(false);
  // Compared with true, so an experiment that has no answer yet keeps the chat button away.
  const canChat = useWorkerState(
    ({ me }) => me.experiments.ProChat?.chatInitiationEnabled === true,
  );
  // Without a user id the row still shows the picture and name, but it is disabled and loses its
  // link role. The chat button needs the id too.
  const { onsiteContactUserId: userId, onsiteContactTitle: title } = gig;

  // Each press is reported before the modal opens. The modal is mounted only while open, so it
  // starts afresh every time.
  function contact() {
    workAnalytics.onOnsiteContactModalView(gig.id);
    setIsOpen(true);
  }

  return (
    <DetailSection title={strings.onsite_contact}>
      <Pressable
        accessibilityRole={userId ? "link" : undefined}
        disabled={!userId}
        onPress={() => userId && navigate("OrgUserProfile", { userId, gig })}
        style={styles.row}
      >
        <AsyncImage source={{ uri: gig.onsiteContactPhotoUrl }} size={42} />
        <View style={styles.facts}>
          <BodyText2 bold>{getContactName(gig)}</BodyText2>
          {title ? <BodyText2>{title}</BodyText2> : null}
          {canChat && userId && !isReadOnly ? (
            <SendMessageButton
              sendMessage={() => navigate("ChatChannel", { receiverUserId: userId })}
            />
          ) : null}
          {shouldRenderOnsiteContactModal(gig, now) ? (
            <View style={styles.contact}>
              <KelvoButton type="bordered" onPress={contact} {...ButtonStyles.smallButtonStyles}>
                {strings.contact_verb.toUpperCase()}
              </KelvoButton>
            </View>
          ) : null}
        </View>
      </Pressable>
      {isOpen ? <OnsiteContactModal gig={gig} onClose={() => setIsOpen(false)} /> : null}
    </DetailSection>
  );
}

/**
 * The facts take the width left beside the picture, so long names wrap within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  facts: { flex: 1, gap: 6, marginLeft: 12 },
  contact: { flexDirection: "row", width: 144, marginHorizontal: -2 },
});
