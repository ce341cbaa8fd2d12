/*
 * Shows who wrote something: photo, name and, if known, work, all in one button whose action the
 * caller sets. FeedHeadline is also used alone, as in the list of likes. Both cope with a missing
 * user.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { USER_NAME_DISPLAY_LIMIT } from "#/domain/constants/feed";
import { beginningOf } from "#/domain/feed/characters";
import { fullNameOf } from "#/domain/feed/mentions";
import type { FeedUser } from "#/domain/records/feed";
import { HeadlineLabel } from "#/shared/people/HeadlineLabel";
import { BorderedAvatar } from "#/ui/display/BorderedAvatar";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = {
  user?: FeedUser | null;
  onPress: () => void;
  /** Behind the name. */
  children?: ReactNode;
};

/** Who wrote a post or a comment. */
export function FeedAuthor({ user, onPress, children }: Props) {
  // Cut to the limit before it is drawn, so the screen reader hears the same shortened name.
  // Without a user it is empty, but the row can still be pressed.
  const name = user ? beginningOf(fullNameOf(user), USER_NAME_DISPLAY_LIMIT) : "";
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.2 }]}
    >
      <BorderedAvatar photoUrl={user?.data?.photoUrl} scale={35 / 48} />
      <View style={styles.texts}>
        <BodyText1 bold>
          {name}
          {children}
        </BodyText1>
        <FeedHeadline user={user} />
      </View>
    </Pressable>
  );
}

/** What the member does, if it is known where. */
export function FeedHeadline({ user }: Pick<Props, "user">) {
  // Falls back to an empty object, so a missing user, missing data or an empty headlineParts gives
  // two undefined values instead of throwing. Only the first part counts. "Cook" and "Cafe" give
  // "Cook at Cafe"; either one alone gives nothing.
  const { title, businessName } = user?.data?.headlineParts?.[0] ?? {};
  return title && businessName ? <HeadlineLabel headline={`${title} at ${businessName}`} /> : null;
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  texts: { flex: 1 },
});
