/*
 * Connects a `MentionText` to the platform's input: its parts go in as styled pieces, and typing
 * and caret moves go back to it. The end of a selection counts as the caret.
 */
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { CONTENT_TYPE } from "#/domain/constants/feed";
import { StyledTextInput } from "#/platform/inputs/StyledTextInput";
import type { MentionText } from "./useMentionText";

/**
 * The left-out props are those the field sets itself. `rest` comes before them but after the
 * defaults, so a caller can change the colors or `multiline`.
 */
type Props = Omit<
  ComponentProps<typeof StyledTextInput>,
  "ref" | "pieces" | "onChangeText" | "onSelectionChange"
> & { text: MentionText };

/** The field for a post or a comment. The names of mentioned members stand out in it. */
export const MentionField = ({ text, ...rest }: Props) => (
  <StyledTextInput
    multiline
    selectionColor={colors.basil}
    placeholderTextColor={colors.steel}
    {...rest}
    ref={text.field}
    pieces={text.parts.map(({ type, displayedText }) => ({
      text: displayedText,
      style: type === CONTENT_TYPE.TAG && styles.name,
    }))}
    onChangeText={text.type}
    onSelectionChange={({ nativeEvent }) => text.onCaret(nativeEvent.selection.end)}
  />
);

const styles = StyleSheet.create({
  name: { fontFamily: "ProximaNova-Semibold", color: colors.plum },
});
