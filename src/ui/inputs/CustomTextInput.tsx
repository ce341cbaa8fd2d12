import type { Ref } from "react";
import type { StyleProp, TextInputProps, TextStyle } from "react-native";
import { TextInput } from "#/platform/inputs/TextInput";

type Props = TextInputProps & {
  ref?: Ref<TextInput>;
  /** The whole look while the field is empty. */
  placeholderStyle?: StyleProp<TextStyle>;
};

/** Looks different while it is empty. */
export function CustomTextInput({ value = "", style, placeholderStyle, ...rest }: Props) {
  return <TextInput {...rest} value={value} style={value === "" ? placeholderStyle : style} />;
}
