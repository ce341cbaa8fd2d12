/*
 * Lists people as rows with photo and full name, and hands the pressed one to the caller. It
 * neither searches nor filters: the caller decides who is in the list, where it is placed and when
 * it goes away.
 */
import { Pressable, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import { fullNameOf } from "#/domain/feed/mentions";
import type { FeedMention } from "#/domain/records/feed";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { BodyText1 } from "#/ui/typography/Typography";

/**
 * The photo may be absent or null; either way it is passed on to AvatarPhoto as it is.
 */
type Candidate = FeedMention & { photoUrl?: string | null };

/**
 * Generic so that the callback receives the caller's own type of user, with whatever fields it has
 * beyond those needed here. The ids serve as React keys, so a user must not appear twice.
 */
type Props<User> = {
  mentions: readonly User[];
  onPressDropdownRow: (user: User) => void;
  style?: StyleProp<ViewStyle>;
};

/** Whom the user may want to mention. The keyboard stays up while they choose. */
export const FeedMentionsPopup = <User extends Candidate>({
  mentions,
  onPressDropdownRow,
  style,
}: Props<User>) => (
  <ScrollView keyboardShouldPersistTaps="always" style={[styles.list, style]}>
    {mentions.map((user) => (
      <Pressable
        key={user.id}
        accessibilityRole="button"
        onPress={() => onPressDropdownRow(user)}
        style={({ pressed }) => [styles.row, pressed && { opacity: 0.2 }]}
      >
        <AvatarPhoto photoUrl={user.photoUrl} size={25} />
        <BodyText1 dark style={{ flexShrink: 1 }}>
          {fullNameOf(user)}
        </BodyText1>
      </Pressable>
    ))}
  </ScrollView>
);

/**
 * The list sets no height of its own; the style from the caller comes after it and can limit or
 * place it.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: colors.salt },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 5,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.porcelain,
  },
});
