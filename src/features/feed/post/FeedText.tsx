/*
 * Turns the parts of a text into inline pieces: plain strings, bold names and coloured links. A
 * name opens the profile by itself, while an address goes back to the caller. The result is a bare
 * list, so it has to be placed inside a text component.
 */
import { Text } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CONTENT_TYPE } from "#/domain/constants/feed";
import type { ShownPart } from "#/domain/feed/content";
import { BodyText1 } from "#/ui/typography/Typography";
import { openMentioned } from "./openFromPost";

type Props = { parts: readonly ShownPart[]; onPressUrl: (url: string) => void };

/** What somebody wrote. The names in it lead to profiles, and the addresses to pages. */
export const FeedText = ({ parts, onPressUrl }: Props) =>
  parts.map((part, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces keep nothing.
    <Piece key={index} part={part} onPressUrl={onPressUrl} />
  ));

function Piece({ part, onPressUrl }: { part: ShownPart } & Pick<Props, "onPressUrl">) {
  const { type, displayedText } = part;
  // A plain string is returned without a wrapper and takes its style from the surrounding text.
  if (type === CONTENT_TYPE.TEXT) return displayedText;
  // The check narrows the type, so the spread supplies the userId that the tag needs.
  if (type === CONTENT_TYPE.TAG) return <FeedMentionTag text={displayedText} {...part} />;
  return (
    <Text role="link" onPress={() => onPressUrl(part.url)} style={{ color: colors.plum }}>
      {displayedText}
    </Text>
  );
}

const FeedMentionTag = ({ text, userId }: { text: string; userId: string }) => (
  <BodyText1 bold role="link" onPress={() => openMentioned(userId)} style={{ color: colors.plum }}>
    {text}
  </BodyText1>
);
