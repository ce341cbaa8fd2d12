/*
 * Builds the head of a profile: a picture that can be enlarged, the name, the headline and
 * whatever the caller puts below it. The connection and the edit handler are optional, and each
 * brings its own controls only when given. On a wide enough screen the label and the edit button
 * sit in the top right corner.
 */
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { Member } from "#/domain/records/network";
import { HeadlineLabel } from "#/shared/people/HeadlineLabel";
import { ProfilePictureWidget } from "#/shared/people/ProfilePictureWidget";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { Header2 } from "#/ui/typography/Typography";
import { ConnectionControls } from "./ConnectionControls";
import { ConnectionStatusLabel } from "./ConnectionStatusLabel";
import { isCornerFree } from "./isCornerFree";
import type { Connection } from "./useConnection";

/**
 * Asks for just the fields that are drawn, so other records that have them fit as well.
 */
type Props = {
  member: Pick<Member, "id" | "firstName" | "lastName" | "photoUrl" | "headline">;
  /** Absent on one's own profile. */
  connection?: Connection;
  /**
   * Its presence alone makes the edit button appear.
   */
  onEdit?: () => void;
  /** Below the headline. */
  children?: ReactNode;
};

/** The top of a profile: who it is, and what the user can do about it. */
export function ProfileAvatarNetwork({
  member: { id, firstName, lastName, photoUrl, headline },
  connection,
  onEdit,
  children,
}: Props) {
  const [isPhotoLarge, setIsPhotoLarge] = useState(false);
  const name = getFullName({ firstName, lastName });

  // The enlarged picture is reported as a screen of its own, with the id of the member shown.
  function enlarge() {
    KelvoAnalytics.screen("profileImageExpandedView", { profileUserId: id });
    setIsPhotoLarge(true);
  }

  // The corner depends on the width divided by the font scale, which must exceed 280. 375 at scale
  // 1 passes, and the label is laid over the panel; at scale 1.5 it is 250, so the label takes its
  // place in the column below the controls instead of covering the picture or running into it.
  return (
    <View style={styles.panel}>
      <Pressable accessibilityRole="button" accessibilityLabel={name} onPress={enlarge}>
        <AsyncImage source={{ uri: photoUrl }} size={68} />
      </Pressable>
      <Header2 role="heading" style={styles.name}>
        {name}
      </Header2>
      {headline ? <HeadlineLabel headline={headline} style={{ textAlign: "center" }} /> : null}
      {children}
      {connection ? <ConnectionControls connection={connection} /> : null}
      <View style={isCornerFree() && styles.corner}>
        {connection ? <ConnectionStatusLabel name={name} connection={connection} /> : null}
        {onEdit ? <EditComponent onPress={onEdit} /> : null}
      </View>
      <ProfilePictureWidget
        visible={isPhotoLarge}
        photoUrl={photoUrl}
        onRequestClose={() => setIsPhotoLarge(false)}
      />
    </View>
  );
}

/**
 * The corner is positioned absolutely, so it takes no room in the centred column. Its top and
 * right offsets match the padding of the panel.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: "center",
    gap: 10,
    paddingTop: 15,
    paddingHorizontal: 20,
    paddingBottom: 20,
    backgroundColor: colors.white,
  },
  name: { fontSize: 28, textAlign: "center" },
  corner: { position: "absolute", top: 15, right: 20 },
});
