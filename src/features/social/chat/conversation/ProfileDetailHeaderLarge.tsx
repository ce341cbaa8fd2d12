/*
 * Shows the partner's photo, name and headline as one large link, which the chat scene hands to
 * the message list as its header. It therefore scrolls with the messages and stands above the
 * oldest one loaded.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { HeadlineLabel } from "#/shared/people/HeadlineLabel";
import { useSharedState } from "#/state/hooks";
import { SmallGreenArrow } from "#/ui/icons/arrows";
import { Header2 } from "#/ui/typography/Typography";

type Props = { partnerId: string; onPress: () => void };

/** The partner, above what the two have written. */
export function ProfileDetailHeaderLarge({ partnerId, onPress }: Props) {
  // Undefined until the profile is in the store; photo and headline are read with that in mind,
  // and the block fills in when it arrives.
  const partner = useSharedState(({ user }) => user.users[partnerId]);
  return (
    <Pressable accessibilityRole="link" onPress={onPress} style={styles.block}>
      <AvatarPhoto photoUrl={partner?.photoUrl} size={60} />
      <View style={{ flex: 1, gap: 3 }}>
        <Header2>{getFullName(partner)}</Header2>
        <HeadlineLabel headline={partner?.headline} />
      </View>
      <SmallGreenArrow />
    </Pressable>
  );
}

/**
 * The thick top border is a colored band that sets the block off from the navigation bar.
 */
const styles = StyleSheet.create({
  block: {
    flexDirection: "row",
    alignItems: "center",
    gap: 15,
    padding: 15,
    borderTopWidth: 20,
    borderTopColor: colors.porcelain,
  },
});
