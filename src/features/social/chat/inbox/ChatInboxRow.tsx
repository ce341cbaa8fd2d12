/*
 * Draws one conversation of the inbox with the partner's photo and name, the last message, its
 * time and a badge for unread messages. The summary comes in through the props and the partner
 * from the store. A press hands the whole summary to the chat screen, which takes the channel and
 * the partner from it and so needn't ask for the channel's id.
 */
import { memo } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { countUnread } from "#/domain/chat/channels";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { ChatChannelSummary } from "#/domain/records/chat";
import { navigate } from "#/navigation/navigation";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { FoundName } from "#/shared/people/FoundName";
import { useSharedState } from "#/state/hooks";
import { BodyText2, Caption } from "#/ui/typography/Typography";

/**
 * The query is what the user searches for, passed on to FoundName together with the name; without
 * a search it is absent.
 */
type Props = { summary: ChatChannelSummary; query?: string };

/** A conversation: with whom, what was written last, and how much of it is new. */
export const ChatInboxRow = memo(function ChatInboxRow({ summary, query }: Props) {
  // The partner's profile can arrive later than the summary. This subscription redraws the
  // memoized row then, even though its props haven't changed.
  const partner = useSharedState(({ user }) => user.users[summary.receiverId]);
  // With a count of 0 the badge is left out altogether, so the message text moves to the left
  // edge.
  const unread = countUnread(summary);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigate("ChatChannel", { channel: summary })}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.2 }]}
    >
      <AvatarPhoto photoUrl={partner?.photoUrl} size={35} />
      <View style={styles.texts}>
        <FoundName name={getFullName(partner)} query={query} />
        <View style={styles.message}>
          {unread > 0 ? (
            <View style={styles.badge}>
              <Text maxFontSizeMultiplier={1.3} style={styles.count}>
                {unread}
              </Text>
            </View>
          ) : null}
          <BodyText2 numberOfLines={2} style={{ flex: 1 }}>
            {summary.body}
          </BodyText2>
          <Caption color={colors.steel}>{summary.formattedTimestamp}</Caption>
        </View>
      </View>
    </Pressable>
  );
});

/**
 * The badge is at least 20 wide and high with a radius of 10, so a single digit stands in a
 * circle, and a wider number stretches it into a pill with 5 of padding on each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, padding: 15, backgroundColor: colors.white },
  texts: { flex: 1, gap: 4 },
  message: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  badge: {
    minWidth: 20,
    minHeight: 20,
    // It is higher than the line in which it stands.
    marginVertical: -1.5,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: colors.pomodoro,
  },
  count: { fontFamily: "ProximaNova-Semibold", fontSize: 12, color: colors.white },
});
