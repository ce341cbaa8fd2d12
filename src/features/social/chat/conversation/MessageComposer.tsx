/*
 * Lets the user write and send a message in one channel. Each typed letter goes into the store as
 * the channel's draft and comes back from there as the value of the input, so the component holds
 * no text of its own. Sending names only the channel, and sendDraft works from the stored draft.
 */
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { TextInput } from "#/platform/inputs/TextInput";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useSharedState } from "#/state/hooks";
import { ChatActions } from "#/state/social/chat/actions";
import { sendDraft } from "#/state/social/chat/sending";
import { strings as workerStrings } from "#/strings/tableA";
import { strings } from "#/strings/tableB";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useAct } from "#/ui/hooks/useAct";
import { ChatPencilIcon } from "#/ui/icons/actions";
import { KeyboardPlaceholder } from "#/ui/keyboard/KeyboardPlaceholder";

type Props = { channelSid: string; receiverId: string };

/** The store keeps what stands in it, so it is still there when the user comes back. */
export function MessageComposer({ channelSid, receiverId }: Props) {
  const dispatch = useAppDispatch();
  // A channel without a draft reads as empty text, which keeps the input controlled from the first
  // render on.
  const text = useSharedState(({ chat }) => chat.drafts[channelSid]?.text ?? "");
  // Who has left meanwhile would miss it, and write it again.
  const isSending = useSharedState(({ chat }) => chat.drafts[channelSid]?.isSending ?? false);
  // The button shows its spinner for two reasons: this action is busy, or the store says that the
  // draft is being sent. The second also holds when the sending was started before this composer
  // was mounted.
  const send = useAct(
    async () => {
      const result = await dispatch(sendDraft(channelSid));
      // Tracked only once the message went out; a failed attempt leaves no event and its result is
      // handed on to useAct.
      if (isSuccess(result)) KelvoAnalytics.track("chatMessageSent", { channelSid, receiverId });
      return result;
    },
    () => {},
  );
  // Blank text counts as empty for the button, so a draft of two spaces can't be sent. The style
  // of the input asks for text === "" instead: its other font is meant for the placeholder, which
  // is gone as soon as one space is typed.
  const isEmpty = text.trim() === "";

  return (
    <KeyboardPlaceholder>
      <View style={styles.row}>
        <View style={styles.pencil}>
          <ChatPencilIcon tintColor={colors.steel} />
        </View>
        <TextInput
          multiline
          accessibilityLabel={strings.write_a_message}
          placeholder={strings.write_a_message}
          placeholderTextColor={colors.steel}
          maxFontSizeMultiplier={1.5}
          value={text}
          onChangeText={(typed) => dispatch(ChatActions.setDraft({ sid: channelSid, text: typed }))}
          style={[styles.input, text === "" && styles.empty]}
        />
        <KelvoButton
          type="bordered"
          labelSize={14}
          isDisabled={isEmpty}
          isLoading={send.isBusy || isSending}
          activityIndicatorColor={colors.basil}
          onPress={send.run}
          style={styles.send}
          textStyle={isEmpty && { color: colors.steel }}
        >
          {workerStrings.send}
        </KelvoButton>
      </View>
    </KeyboardPlaceholder>
  );
}

/**
 * The input grows with its lines from 48 to 80 and then scrolls. As the row aligns its children at
 * the bottom, the pencil and the button stay beside the last line while it grows.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "flex-end",
    paddingLeft: 15,
    borderTopWidth: 1,
    borderTopColor: colors.ash,
    backgroundColor: colors.white,
  },
  pencil: { paddingBottom: 13 },
  input: {
    flex: 1,
    minHeight: 48,
    maxHeight: 80,
    paddingTop: 14,
    paddingBottom: 12,
    paddingHorizontal: 8,
    fontFamily: "ProximaNova-Regular",
    fontSize: 16,
    color: colors.chalkboard,
  },
  empty: { fontFamily: "ProximaNova-Semibold", fontSize: 14 },
  send: { minWidth: 70, minHeight: 48, borderWidth: 0 },
});
