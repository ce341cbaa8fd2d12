import { type Ref, useEffect, useImperativeHandle } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { isPhoneX } from "#/domain/constants/sizes";
import type { FeedComment } from "#/domain/records/feed";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { isSuccess } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import type { HeldPost } from "#/state/social/feed/FeedState";
import { changeComment, sendComment, type Written } from "#/state/social/feed/sending";
import { strings } from "#/strings/tableB";
import { ButtonNarrow } from "#/ui/buttons/ButtonNarrow";
import { CloseButton } from "#/ui/buttons/CloseButton";
import { notifyFailure } from "#/ui/dialogs/notify";
import { useAct } from "#/ui/hooks/useAct";
import { useIsOpen } from "#/ui/hooks/useIsOpen";
import { Divider } from "#/ui/typography/Divider";
import { MentionField } from "../compose/text/MentionField";
import { useMentionText } from "../compose/text/useMentionText";
import { CharacterCountWarning } from "../kit/CharacterCountWarning";
import { FeedMentionsPopup } from "../kit/FeedMentionsPopup";
import { useFeedExperiments } from "../useFeedExperiments";
import { reportComment, reportFocus } from "./reports";

const MAX_LENGTH = 500;

/** What was typed and not sent, or failed after its page was closed. It is there again when the page is. */
const unsent = new Map<string, Written>();

type Props = {
  post: HeldPost;
  /** The comment to change. Without one a new comment is written. */
  edited?: FeedComment;
  /** Those who take part in the talk are proposed first. */
  nearby: readonly string[];
  field?: Ref<{ focus: () => void }>;
  /** After the comment was sent, or when the member gives up a change. */
  onDone: () => void;
};

export function FeedCommentComposer({ post, edited, nearby, field, onDone }: Props) {
  const dispatch = useAppDispatch();
  const { feedMentionsEnabled } = useFeedExperiments();
  const userId = useWorkerState(({ me }) => me.id) ?? 0;
  const me = useWorkerState(({ entities }) => entities.user?.[userId]);
  const text = useMentionText(feedMentionsEnabled, nearby);
  const isOpen = useIsOpen();
  const draftKey = [userId, post.id, edited?.id].join();
  useImperativeHandle(field, () => ({ focus: () => text.field.current?.focus() }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: it begins with what stands there now.
  useEffect(() => {
    const begun = unsent.get(draftKey) ?? edited?.data;
    unsent.delete(draftKey);
    if (begun) text.start(begun.richText || begun.text || "", begun.mentions ?? []);
  }, []);

  const written = text.finish();
  const send = useAct(
    async () => {
      const result = await dispatch(
        edited
          ? changeComment(edited, written)
          : sendComment({ ...written, postId: post.id, userId }),
      );
      if (isSuccess(result)) reportComment(post, me, written.richText, edited !== undefined);
      else if (!isOpen.current) unsent.set(draftKey, written);
      return result;
    },
    () => finish(),
    (error, { errorCode }) => {
      const reason = errorCode === 404 && !edited ? strings.post_not_found : error;
      // Who has left the page may think of something else by now.
      notifyFailure(isOpen.current ? reason : `${strings.comment_not_sent} ${reason}`);
    },
  );
  // At once, and not when the page closes: news of the post opens it anew before the old one has gone.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what an earlier page couldn't send stays.
  useEffect(() => {
    const isBegun = written.richText && written.richText !== edited?.data.richText;
    if (isBegun && !send.isBusy) unsent.set(draftKey, written);
    else unsent.delete(draftKey);
  }, [written.richText, send.isBusy]);

  function finish() {
    // A change closes with its page, before the effect above could see that it was given up.
    unsent.delete(draftKey);
    text.start("", []);
    hideKeyboard();
    onDone();
  }

  // A `maxLength` would keep an iPhone's user from shortening what a name has made too long.
  const isTooLong = text.displayed.length > MAX_LENGTH;
  const isReady =
    text.displayed !== "" && !isTooLong && text.suggestions.length === 0 && !send.isBusy;
  return (
    <View style={styles.composer}>
      {edited ? (
        <>
          <Divider />
          <View style={styles.head}>
            <CloseButton align="left" onPress={finish} style={styles.close} />
          </View>
        </>
      ) : null}
      {text.suggestions.length > 0 ? (
        <FeedMentionsPopup
          mentions={text.suggestions}
          onPressDropdownRow={text.mention}
          style={styles.popup}
        />
      ) : null}
      <Divider />
      <View style={styles.row}>
        <AvatarPhoto photoUrl={me?.photoUrl} size={25} />
        <MentionField
          text={text}
          autoFocus={edited !== undefined}
          editable={!send.isBusy}
          accessibilityLabel={strings.leave_a_thought}
          placeholder={strings.leave_a_thought}
          onFocus={() => reportFocus(post, userId)}
          style={[styles.input, text.displayed === "" && styles.empty]}
        />
        <ButtonNarrow
          title={edited ? strings.update : strings.post}
          type={isReady ? "contained" : "disabled"}
          isDisabled={!isReady}
          // Blanks alone are no comment.
          onPress={written.richText ? send.run : finish}
        />
      </View>
      {isTooLong ? (
        <View style={styles.count}>
          <CharacterCountWarning
            characterCount={text.displayed.length}
            characterCountApproachingLimitValue={MAX_LENGTH}
            characterCountExceedingLimitValue={MAX_LENGTH}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  composer: { backgroundColor: colors.salt },
  head: { height: 30 },
  close: { height: 30 },
  popup: {
    flexGrow: 0,
    maxHeight: isPhoneX ? 240 : 192,
    boxShadow: "0 -2px 7.5px rgba(0, 0, 0, 0.15)",
  },
  row: { flexDirection: "row", alignItems: "center", gap: 10, padding: 10 },
  count: { paddingHorizontal: 10 },
  input: {
    flex: 1,
    minHeight: 35,
    maxHeight: 100,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.smoke,
    borderRadius: 3,
    fontFamily: "ProximaNova-Regular",
    fontSize: 14,
    color: colors.chalkboard,
  },
  empty: { fontFamily: "ProximaNova-Semibold", fontSize: 12 },
});
