import type { ComponentProps, Ref } from "react";
import { type StyleProp, Text, TextInput, type TextStyle } from "react-native";
import { device } from "../device/device";

/** A stretch of the text, with a look of its own. */
export type Piece = { text: string; style?: StyleProp<TextStyle> };

export type StyledTextInputProps = Omit<ComponentProps<typeof TextInput>, "value" | "children"> & {
  ref?: Ref<TextInput>;
  pieces: readonly Piece[];
};

/** A field that shows parts of its text in another look. */
export const StyledTextInput = ({ pieces, ...rest }: StyledTextInputProps) => (
  <TextInput {...rest}>
    {pieces.map(({ text, style }, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is nothing but its place and its text.
      <Text key={i} style={style}>
        {text}
      </Text>
    ))}
  </TextInput>
);

/**
 * For a text that changed by itself. Android keeps the caret's distance from the end, which is right, and
 * would count it from here.
 */
export function placeCaret(field: TextInput | null, at: number) {
  if (device.os === "ios") field?.setSelection(at, at);
}
