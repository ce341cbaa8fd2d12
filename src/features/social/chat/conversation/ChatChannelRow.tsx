/*
 * Draws one message of a conversation, with its author's photo and name, the time and a selectable
 * text, and a date line above it where a day is given. The message comes in through the props,
 * while the author is looked up in the store by id.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { ChatMessageRow } from "#/domain/records/chat";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { useSharedState } from "#/state/hooks";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";

type Props = {
  /**
   * The row is memoized and compares its props by identity, so a changed message has to arrive as
   * a new object to be drawn again.
   */
  row: ChatMessageRow;
  /** Above the first message of each day. */
  day?: string;
};

export const ChatChannelRow = memo(function ChatChannelRow({ row, day }: Props) {
  // The author can be missing until the profile is in the store. As the row subscribes to it here,
  // it draws itself again when the profile arrives, although its props stay the same.
  const author = useSharedState(({ user }) => user.users[row.authorId]);
  return (
    <View>
      {day ? <ChatChannelDate body={day} /> : null}
      <View style={styles.row}>
        <AvatarPhoto photoUrl={author?.photoUrl} size={35} />
        <View style={{ flex: 1 }}>
          <View style={styles.head}>
            <BodyText2 bold style={{ flex: 1 }}>
              {getFullName(author)}
            </BodyText2>
            <BodyText2 style={{ fontSize: 12 }}>{row.formattedTimestampInMinutes}</BodyText2>
          </View>
          <BodyText1 dark selectable>
            {row.body}
          </BodyText1>
        </View>
      </View>
    </View>
  );
});

/**
 * Spans the whole width, as it stands outside the padded row of photo and text.
 */
const ChatChannelDate = ({ body }: { body: string }) => (
  <View style={styles.date}>
    <Caption color={colors.steel}>{body}</Caption>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingVertical: 10, paddingHorizontal: 15 },
  head: { flexDirection: "row", alignItems: "center", gap: 8 },
  date: { alignItems: "center", paddingVertical: 6, backgroundColor: colors.porcelain },
});
