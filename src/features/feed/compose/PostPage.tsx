/*
 * Lets a member write a post with a group, mentions and a photo or link preview, and publishes it.
 * The state lives in hooks called by `PostPage`: the displayed text feeds the link previews, and
 * `submit` hands the group, finished text and photo to `usePublish`. A post left in `unsentPosts`
 * for this user is picked up on mount, each part going to its own hook. Since the text isn't kept
 * in the field, it outlasts the spinner or the retry view taking the field's place.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import {
  POST_CHARACTER_WARNING_LIMIT,
  POST_MAX_CHARACTER_LIMIT,
  STREAM_CHARACTER_LIMIT,
} from "#/domain/constants/feed";
import { isPhoneX } from "#/domain/constants/sizes";
import type { FeedId } from "#/domain/records/feed";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { ButtonNarrow } from "#/ui/buttons/ButtonNarrow";
import { CLOSE_BUTTON_SIZE, CloseButton } from "#/ui/buttons/CloseButton";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { MentionIcon } from "#/ui/icons/feed";
import { CameraIcon, LibraryIcon } from "#/ui/icons/photos";
import { FieldScrollView } from "#/ui/keyboard/FieldScrollView";
import { Divider } from "#/ui/typography/Divider";
import { useRoom } from "#/ui/windows/AppArea";
import { CharacterCountWarning } from "../kit/CharacterCountWarning";
import { FeedMentionsPopup } from "../kit/FeedMentionsPopup";
import { useFeedExperiments } from "../useFeedExperiments";
import { GroupChooser } from "./GroupChooser";
import { MentionField } from "./text/MentionField";
import { useMentionText } from "./text/useMentionText";
import { LinkThumb, PhotoThumb } from "./thumbs";
import { useGroups } from "./useGroups";
import { useLinkPreviews } from "./useLinkPreviews";
import { usePostPhoto } from "./usePostPhoto";
import { unsentPosts, usePublish } from "./usePublish";

type Props = {
  group?: FeedId;
  onExit: () => void;
  onPosted: (target: FeedId) => void;
};

export function PostPage({ group, onExit, onPosted }: Props) {
  const { feedMentionsEnabled } = useFeedExperiments();
  // Also the key under which an unsent post is looked up, with 0 when there is no id.
  const userId = useWorkerState(({ me }) => me.id) ?? 0;
  const photoUrl = useWorkerState(({ entities }) => entities.user?.[userId]?.photoUrl);
  // Read once, through the initial state, because the effect below deletes the entry. A plain read
  // on each render would lose the post after the first one.
  const [unsent] = useState(() => unsentPosts.get(userId));
  // The group of an unsent post goes before that of the page that opened the form.
  const groups = useGroups(unsent?.group.feedId ?? group);
  const text = useMentionText(feedMentionsEnabled);
  const { preview, ...links } = useLinkPreviews(text.displayed);
  const { photo, ...photos } = usePostPhoto(unsent?.photo);
  // The measured height of the editor, 0 until its first layout. At 300 the field grows to 300 at
  // most; with neither photo nor preview it is also at least 300, so a tap anywhere in the empty
  // space reaches it.
  const [room, setRoom] = useState(0);

  // Both spreads carry a `remove`, and the one from `links` wins because it comes last.
  const publish = usePublish({ ...photos, ...links }, () => onPosted(groups.chosen?.feedId ?? ""));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it begins with what was left.
  useEffect(() => {
    // Deleted at once, so the next form doesn't begin with the same post. Group and photo were
    // handed to their hooks above; the text has to be put in by `start`.
    unsentPosts.delete(userId);
    if (unsent) text.start(unsent.text.richText, unsent.text.mentions);
  }, []);
  const written = text.finish();
  // A photo or a preview is enough without any text. The length is that of the stored text, where
  // ids stand in place of names, so it can differ from what the member sees. While names are still
  // proposed, the post has to wait.
  const isReady =
    groups.chosen !== undefined &&
    Boolean(written.text || photo || preview) &&
    text.stored.length <= POST_MAX_CHARACTER_LIMIT &&
    text.suggestions.length === 0 &&
    !publish.isBusy;

  // The check narrows the type; `isReady` already asks for a group. The preview isn't passed here,
  // as `usePublish` gets what `links` offers.
  function submit() {
    if (groups.chosen) publish.run({ group: groups.chosen, text: written, photo });
  }

  // `useRoom` is a hook called inside this JSX, so no early return may come before it. Below, a
  // photo hides the link preview when there are both.
  return (
    <View
      role="dialog"
      aria-label={strings.post}
      accessibilityViewIsModal
      style={[styles.page, useRoom()]}
    >
      <View style={styles.head}>
        <CloseButton align="left" onPress={onExit} />
        <ButtonNarrow
          title={strings.post}
          type={isReady ? "outlined" : "disabled"}
          isDisabled={!isReady}
          onPress={submit}
        />
      </View>
      <View style={styles.group}>
        <AvatarPhoto photoUrl={photoUrl} size={36} />
        <GroupChooser groups={groups} />
      </View>
      <View
        style={styles.editor}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      >
        {publish.isBusy || groups.load.isFirst ? (
          activityIndicator("large")
        ) : groups.load.error ? (
          <TryAgain {...groups.load} />
        ) : (
          <FieldScrollView keyboardShouldPersistTaps="always">
            <MentionField
              text={text}
              autoFocus
              accessibilityLabel={strings.whats_on_your_mind}
              placeholder={`${strings.whats_on_your_mind}?`}
              maxLength={STREAM_CHARACTER_LIMIT}
              // A long text scrolls inside the field, which keeps the caret in sight.
              style={[styles.input, { maxHeight: room }, !photo && !preview && { minHeight: room }]}
            />
            {photo ? (
              <PhotoThumb photo={photo} onRemove={photos.remove} />
            ) : preview ? (
              <LinkThumb preview={preview} onRemove={links.remove} />
            ) : null}
          </FieldScrollView>
        )}
      </View>
      {text.suggestions.length > 0 ? (
        <FeedMentionsPopup
          mentions={text.suggestions}
          onPressDropdownRow={text.mention}
          style={styles.popup}
        />
      ) : null}
      <Divider />
      <View style={styles.foot}>
        <Tool name={strings.take_photo} onPress={() => photos.pick("camera")}>
          <CameraIcon />
        </Tool>
        <Tool name={strings.photo_library} onPress={() => photos.pick("library")}>
          <LibraryIcon />
        </Tool>
        {feedMentionsEnabled ? (
          <Tool name={strings.mention_somebody} onPress={text.ask}>
            <MentionIcon />
          </Tool>
        ) : null}
        <View style={styles.count}>
          <CharacterCountWarning
            characterCount={text.stored.length}
            characterCountApproachingLimitValue={POST_CHARACTER_WARNING_LIMIT}
            characterCountExceedingLimitValue={POST_MAX_CHARACTER_LIMIT}
            hideOverLimitText
          />
        </View>
      </View>
    </View>
  );
}

type ToolProps = React.PropsWithChildren<{ name: string; onPress: () => void }>;

/**
 * The name is for screen readers only, as the children are what shows. A `hitSlop` of 10 on each
 * side just fills the gap of 20 in the foot, so neighboring tools don't overlap.
 */
const Tool = ({ name, onPress, children }: ToolProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    hitSlop={10}
    onPress={onPress}
    style={({ pressed }) => pressed && { opacity: 0.2 }}
  >
    {children}
  </Pressable>
);

/**
 * When space is short the popup gives way before the editor: with 180 for the two, the editor
 * keeps its 60 and a popup of 144 shrinks to 120.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.salt },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    minHeight: CLOSE_BUTTON_SIZE,
    paddingHorizontal: 15,
  },
  group: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 15,
  },
  // What is typed stays in sight while names are proposed, also on a small phone.
  editor: { flex: 1, minHeight: 60 },
  input: {
    paddingVertical: 10,
    paddingHorizontal: 15,
    fontFamily: "ProximaNova-Regular",
    fontSize: 16,
    color: colors.chalkboard,
    textAlignVertical: "top",
  },
  popup: {
    flexGrow: 0,
    maxHeight: 144,
    flexShrink: 1,
    boxShadow: "0 -2px 7.5px rgba(0, 0, 0, 0.15)",
  },
  foot: {
    flexDirection: "row",
    alignItems: "center",
    gap: 20,
    paddingTop: 10,
    paddingBottom: isPhoneX ? 20 : 10,
    paddingHorizontal: 15,
    backgroundColor: colors.salt,
  },
  count: { flex: 1 },
});
