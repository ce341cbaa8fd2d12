/*
 * Draws a bordered strip of faces, and hands `Faces` a single entry with nothing but an id when
 * the count is 0, whatever `profiles` holds.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Member } from "#/domain/records/network";
import { Faces } from "#/shared/people/Faces";

type Props = { profilesCount: number; profiles: readonly Member[]; profileIconSize?: number };

/**
 * Kept outside the component, so that each render passes the same array.
 */
const NOBODY = [{ id: 0 }];

/** The people whom the worker may know. */
export const OverlappedProfilePhotos = ({
  profilesCount,
  profiles,
  profileIconSize = 25,
}: Props) => (
  <View style={styles.strip}>
    <Faces
      people={profilesCount ? profiles : NOBODY}
      count={profilesCount}
      size={profileIconSize}
    />
  </View>
);

const styles = StyleSheet.create({
  strip: {
    padding: 2,
    borderWidth: 1,
    borderColor: colors.porcelain,
    borderRadius: 20,
    backgroundColor: colors.salt,
  },
});
