import { type ComponentProps, useRef, useState } from "react";
import { FloatingLabelTextInput } from "./FloatingLabelTextInput";

type Props = ComponentProps<typeof FloatingLabelTextInput> & { isValid: (text: string) => boolean };

/** A field that warns when it is left with something that can't be right. */
export function CheckedField({ isValid, value = "", onFocus, onBlur, ...rest }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  /** Whether somebody has emptied it. A field that was never filled needs no warning. */
  const [isEmptied, setIsEmptied] = useState(false);
  const textBefore = useRef("");
  return (
    <FloatingLabelTextInput
      {...rest}
      value={value}
      showWarningText={!isFocused && (value !== "" || isEmptied) && !isValid(value)}
      onFocus={(event) => {
        setIsFocused(true);
        textBefore.current = value;
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        setIsEmptied(value === "" && (isEmptied || textBefore.current !== ""));
        onBlur?.(event);
      }}
    />
  );
}
