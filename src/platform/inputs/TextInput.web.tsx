import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { TextInput as BrowserTextInput, type TextStyle } from "react-native";
import { isWithin } from "./KeepFocus.web";

/**
 * A phone's field has no frame when it is typed into, one of several lines is as high as its text, and a
 * long text needs no more room than a short one.
 */
const plain = {
  outlineStyle: "none",
  fieldSizing: "content",
  minWidth: 0,
} as unknown as TextStyle;

const ignore = () => {};

/** A browser's field doesn't say by itself that its editing has ended. */
export function TextInput({
  ref,
  autoFocus = false,
  onBlur,
  onEndEditing,
  submitBehavior,
  onSubmitEditing,
  textAlign,
  style,
  ...rest
}: ComponentProps<typeof BrowserTextInput> & { ref?: Ref<BrowserTextInput> }) {
  const input = useRef<BrowserTextInput>(null);
  useImperativeHandle(ref, () => input.current as BrowserTextInput);
  // A moment later, since what has just closed may still keep the focus away.
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => {
      input.current?.focus();
      // Who goes on with a text does so at its end.
      const field = input.current as unknown as HTMLInputElement | HTMLTextAreaElement | null;
      if (field?.tagName === "TEXTAREA") field.selectionStart = field.value.length;
    });
    return () => clearTimeout(timer);
  }, [autoFocus]);
  return (
    <BrowserTextInput
      {...rest}
      ref={input}
      style={[plain, { textAlign }, style]}
      // A browser's field knows the older name only, and without a listener it would begin a new line.
      blurOnSubmit={submitBehavior && submitBehavior === "blurAndSubmit"}
      onSubmitEditing={onSubmitEditing ?? (submitBehavior && ignore)}
      onBlur={(event) => {
        onBlur?.(event);
        if (isWithin(event.nativeEvent as unknown as FocusEvent)) return;
        onEndEditing?.(event as unknown as Parameters<typeof onEndEditing>[0]);
      }}
    />
  );
}
