import type { ComponentProps } from "react";
import { TextInput as BrowserTextInput, type TextStyle } from "react-native";

/** A phone's field has no frame when it is typed into, and one of several lines is as high as its text. */
const plain = { outlineStyle: "none", fieldSizing: "content" } as unknown as TextStyle;

/** A browser's field doesn't say by itself that its editing has ended. */
export function TextInput({
  onBlur,
  onEndEditing,
  textAlign,
  style,
  ...rest
}: ComponentProps<typeof BrowserTextInput>) {
  return (
    <BrowserTextInput
      {...rest}
      style={[plain, { textAlign }, style]}
      onBlur={(event) => {
        onBlur?.(event);
        onEndEditing?.(event as unknown as Parameters<typeof onEndEditing>[0]);
      }}
    />
  );
}
