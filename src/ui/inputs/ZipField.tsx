import type { ComponentProps } from "react";
import { FloatingLabelTextInput } from "./FloatingLabelTextInput";

const LENGTH = 5;

type Props = ComponentProps<typeof FloatingLabelTextInput> & {
  /** The last digit was typed. */
  onComplete: () => void;
};

export const ZipField = ({ onComplete, onChangeText, ...rest }: Props) => (
  <FloatingLabelTextInput
    keyboardType="number-pad"
    maxLength={LENGTH}
    {...rest}
    onChangeText={(text) => {
      onChangeText?.(text);
      if (text.length === LENGTH) onComplete();
    }}
  />
);
