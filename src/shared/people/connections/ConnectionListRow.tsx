/*
 * Draws one connection as a row with two separate touch areas: the person, which hands the whole
 * member to `onPress`, and an optional chat button, which hands over only the id. The two are
 * siblings rather than nested, so a press on the chat button does not also open the person.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { Member } from "#/domain/records/network";
import { strings } from "#/strings/tableB";
import { ChatIconSmall } from "#/ui/icons/actions";
import { AvatarPhoto } from "../AvatarPhoto";
import { FoundName } from "../FoundName";
import { HeadlineLabel } from "../HeadlineLabel";

type Props = {
  connectionProfile: Member;
  onPress: (member: Member) => void;
  /** Without it there is no way into a chat. */
  onStartChat?: (userId: number) => void;
  /** What was searched for. It stands out in the name. */
  query?: string;
};

/** A connection of somebody. */
export function ConnectionListRow({ connectionProfile, onPress, onStartChat, query }: Props) {
  const { id, photoUrl, headline } = connectionProfile;
  // Serves twice: as the visible name, and in the label of the chat button, where a screen reader
  // needs it to tell the buttons of different rows apart.
  const name = getFullName(connectionProfile);
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={() => onPress(connectionProfile)}
        style={({ pressed }) => [styles.person, pressed && { opacity: 0.2 }]}
      >
        <AvatarPhoto photoUrl={photoUrl} />
        <View style={{ flex: 1 }}>
          <FoundName name={name} query={query} />
          {headline ? <HeadlineLabel headline={headline} /> : null}
        </View>
      </Pressable>
      {onStartChat ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${strings.send_message} ${name}`}
          hitSlop={20}
          onPress={() => onStartChat(id)}
          style={styles.chat}
        >
          <ChatIconSmall color={colors.basil} />
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * `person` takes all the width that the chat button leaves, so without the button it fills the
 * row. The button is at least 48 by 48, and its `hitSlop` widens the touch area further.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", backgroundColor: colors.white },
  person: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12, padding: 15 },
  chat: { minWidth: 48, minHeight: 48, alignItems: "center", justifyContent: "center" },
});
