/*
 * Wraps CheckedField for a code of five characters, with an empty text counting as valid too.
 */
import type { ComponentProps } from "react";
import { strings } from "#/strings/tableA";
import { CheckedField } from "./CheckedField";

const LENGTH = 5;

type Props = Omit<ComponentProps<typeof CheckedField>, "isValid"> & {
  /** The last digit was typed. */
  onComplete: () => void;
};

export const ZipField = ({ onComplete, onChangeText, ...rest }: Props) => (
  <CheckedField
    warningText={strings.invalid_zip}
    keyboardType="number-pad"
    maxLength={LENGTH}
    {...rest}
    isValid={(text) => text === "" || text.length === LENGTH}
    onChangeText={(text) => {
      onChangeText?.(text);
      // Comes after `onChangeText`, so that the caller has been given the fifth digit before it
      // moves on.
      if (text.length === LENGTH) onComplete();
    }}
  />
);
