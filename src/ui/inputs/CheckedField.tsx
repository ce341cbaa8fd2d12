import { type ComponentProps, useState } from "react";
import { FloatingLabelTextInput } from "./FloatingLabelTextInput";

type Props = ComponentProps<typeof FloatingLabelTextInput> & { isValid: (text: string) => boolean };

/** A field that warns when it is left with something that can't be right. */
export function CheckedField({ isValid, value = "", onFocus, onBlur, ...rest }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FloatingLabelTextInput
      {...rest}
      value={value}
      showWarningText={!isFocused && value !== "" && !isValid(value)}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
    />
  );
}
