import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { TextInput as BrowserTextInput, type TextStyle } from "react-native";

/** A phone's field has no frame when it is typed into, and one of several lines is as high as its text. */
const plain = { outlineStyle: "none", fieldSizing: "content" } as unknown as TextStyle;

/** A browser's field doesn't say by itself that its editing has ended. */
export function TextInput({
  ref,
  autoFocus = false,
  onBlur,
  onEndEditing,
  textAlign,
  style,
  ...rest
}: ComponentProps<typeof BrowserTextInput> & { ref?: Ref<BrowserTextInput> }) {
  const input = useRef<BrowserTextInput>(null);
  useImperativeHandle(ref, () => input.current as BrowserTextInput);
  // A moment later, since what has just closed may still keep the focus away.
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => input.current?.focus());
    return () => clearTimeout(timer);
  }, [autoFocus]);
  return (
    <BrowserTextInput
      {...rest}
      ref={input}
      style={[plain, { textAlign }, style]}
      onBlur={(event) => {
        onBlur?.(event);
        onEndEditing?.(event as unknown as Parameters<typeof onEndEditing>[0]);
      }}
    />
  );
}
