import type { Ref } from "react";
import type { StyleProp, TextInputProps, TextStyle } from "react-native";
import { TextInput } from "#/platform/inputs/TextInput";

type Props = TextInputProps & {
  ref?: Ref<TextInput>;
  /** The whole look while the field is empty. */
  placeholderStyle?: StyleProp<TextStyle>;
};

/** Looks different while it is empty. No email address has the space that a paste or a keyboard adds. */
export function CustomTextInput({
  value = "",
  style,
  placeholderStyle,
  onChangeText,
  ...rest
}: Props) {
  const isEmail = rest.keyboardType === "email-address";
  return (
    <TextInput
      {...rest}
      value={value}
      onChangeText={isEmail ? (text) => onChangeText?.(text.trim()) : onChangeText}
      style={value === "" ? placeholderStyle : style}
    />
  );
}
