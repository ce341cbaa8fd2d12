import { type ComponentProps, type Ref, useLayoutEffect, useState } from "react";
import { TextInput as PhoneInput } from "react-native";

export type TextInput = PhoneInput;

type Props = ComponentProps<typeof PhoneInput> & { ref?: Ref<PhoneInput> };

/**
 * A field in a window is drawn before the window has its owner's new text. It keeps what was typed until then:
 * given its old text, a phone would put the caret at another place.
 */
export function TextInput({ value, onChangeText, ...rest }: Props) {
  const [typed, setTyped] = useState<string>();
  // The window's new content is drawn together with this.
  useLayoutEffect(() => setTyped(undefined));
  return (
    <PhoneInput
      {...rest}
      value={value === undefined ? undefined : (typed ?? value)}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(text);
      }}
    />
  );
}
