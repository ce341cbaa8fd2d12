/*
 * Shows the photo and name of the Pro on a shift inside a row that can be pressed. The data comes
 * from two places: `proOf` reads the user inside the accepted offer, while the id and name come
 * from flat fields of the shift. Either can be missing without the other, so each action checks
 * the one it uses.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { getFullName } from "#/domain/getFullName";
import { navigate, push } from "#/navigation/navigation";
import { ProfilePictureWidget } from "#/shared/people/ProfilePictureWidget";
import type { AnyShift } from "#/state/business/shifts/days";
import { SendMessageButton } from "#/ui/buttons/SendMessageButton";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { BodyText1 } from "#/ui/typography/Typography";
import { proOf } from "./pro";

type Props = {
  gig: AnyShift;
  chatInitiationEnabled?: boolean;
  /** Told when the profile is opened. */
  onPress?: () => void;
};

/** The Pro who holds a shift. It leads to their profile, their photo and a chat with them. */
export function ProCellNetwork({ gig, chatInitiationEnabled = true, onPress }: Props) {
  // The list uses the same cell again for another shift.
  const [openPhotoOf, setOpenPhotoOf] = useState<AnyShift["id"] | null>(null);
  // An open shift has no Pro to show. Hooks must stay above this line, since the same cell may
  // later get a shift that is taken.
  if (gig.status === "OPEN") return null;
  const pro = proOf(gig);
  const userId = gig.acceptedShiftOfferUserId;
  const name = getFullName({
    firstName: gig.acceptedShiftOfferUserFirstName,
    lastName: gig.acceptedShiftOfferUserLastName,
  });

  // Both the row and the name call this, but a touch goes to the innermost button, so it runs
  // once. `onPress` is told first, even when `pro` is null and no profile opens.
  function openProfile() {
    onPress?.();
    const { isProFavorited, isProReturning } = gig;
    if (pro) push("KelvoProfile", { userId: pro.id, isProFavorited, isProReturning });
  }
  // Remembers the shift and not just "open": if the cell passes from shift 7 to shift 8, the ids
  // differ and the photo closes. The report needs a user id, the photo doesn't.
  function openPhoto() {
    setOpenPhotoOf(gig.id);
    if (userId) bookAnalytics.onViewProfileImageExpanded(userId);
  }

  return (
    // The name is the button for those who don't see the row.
    <Pressable
      accessible={false}
      focusable={false}
      onPress={openProfile}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
    >
      <Pressable role="button" accessibilityLabel="Photo" onPress={openPhoto} style={styles.photo}>
        <AsyncImage source={{ uri: pro?.photoUrl }} size={42} />
      </Pressable>
      <View style={styles.texts}>
        {gig.acceptedShiftOffer ? (
          <Pressable role="button" onPress={openProfile}>
            <BodyText1 bold>{name}</BodyText1>
          </Pressable>
        ) : null}
        {chatInitiationEnabled && userId ? (
          <SendMessageButton
            sendMessage={() => navigate("ChatChannel", { receiverUserId: userId })}
          />
        ) : null}
      </View>
      <ProfilePictureWidget
        visible={openPhotoOf === gig.id}
        onRequestClose={() => setOpenPhotoOf(null)}
        photoUrl={pro?.photoUrl}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 10 },
  photo: { width: 42, height: 42, borderRadius: 21, overflow: "hidden" },
  texts: { flex: 1, gap: 6 },
});
