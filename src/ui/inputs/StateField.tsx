import type { ComponentProps } from "react";
import { FloatingLabelTextInput } from "./FloatingLabelTextInput";

/** For the two letters of a state. */
export const StateField = ({
  onChangeText,
  ...rest
}: ComponentProps<typeof FloatingLabelTextInput>) => (
  <FloatingLabelTextInput
    autoCapitalize="characters"
    autoCorrect={false}
    maxLength={2}
    {...rest}
    onChangeText={(text) => onChangeText?.(text.toUpperCase())}
  />
);
