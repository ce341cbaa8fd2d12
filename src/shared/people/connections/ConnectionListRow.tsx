import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Member } from "#/domain/records/network";
import { strings } from "#/strings/tableB";
import { ChatIconSmall } from "#/ui/icons/actions";
import { BodyText1 } from "#/ui/typography/Typography";
import { AvatarPhoto } from "../AvatarPhoto";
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
export function ConnectionListRow({ connectionProfile, onPress, onStartChat, query = "" }: Props) {
  const { id, firstName, lastName, photoUrl, headline } = connectionProfile;
  const name = `${firstName} ${lastName}`;
  const start = query ? name.toLowerCase().indexOf(query.toLowerCase()) : -1;
  const end = start + query.length;
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={() => onPress(connectionProfile)}
        style={({ pressed }) => [styles.person, pressed && { opacity: 0.2 }]}
      >
        <AvatarPhoto photoUrl={photoUrl} />
        <View style={{ flex: 1 }}>
          <BodyText1 bold>
            {start < 0 ? (
              name
            ) : (
              <>
                {name.slice(0, start)}
                <BodyText1 bold style={styles.found}>
                  {name.slice(start, end)}
                </BodyText1>
                {name.slice(end)}
              </>
            )}
          </BodyText1>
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

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", backgroundColor: colors.white },
  person: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12, padding: 15 },
  found: { backgroundColor: colors.mint },
  chat: { minWidth: 48, minHeight: 48, alignItems: "center", justifyContent: "center" },
});
